import { createStore, type StoreApi } from 'zustand';
import { ErrorHandler } from '../../app/errors/ErrorHandler';

export enum FetchMode {
  /** Starts again from the first page. */
  REPLACE_WHOLE_DATA = 0,
  APPEND_DATA = 1,
}

export interface FilterEntry {
  id: string;
  name: string;
}

const ALL: FilterEntry = { id: 'ALL', name: 'All' };
export const INITIAL_FILTER_VALUE: readonly FilterEntry[] = [ALL];

/** Where the next page starts, in the server's own terms. */
export type Cursor = number | string;

export interface ListStoreRequest {
  /** None for the first page. */
  offset?: Cursor;
  filter: FilterEntry;
}

export interface ListStorePage<Item = unknown, Extra = unknown> {
  data?: Item[];
  offset?: Cursor;
  /** What the list can be narrowed to, besides "All". */
  filters?: FilterEntry[];
  /** For the screen: whatever else the server sent. A next page without any leaves it as it was. */
  extraData?: Extra;
}

/** Loads one page. Its name goes into the report of a failure. */
export type ListStoreService<Item = unknown, Extra = unknown> = (
  request: ListStoreRequest,
) => Promise<ListStorePage<Item, Extra>>;

export interface ListStore<Item = unknown, Extra = unknown> {
  data: Item[];
  offset?: Cursor;
  isRefreshing: boolean;
  /** The failure of the last fetch, if it was for the first page. */
  error?: unknown;
  /** The failure of the last fetch, if it was for a next page: the rows before it stay good. */
  nextPageError?: unknown;
  filters: readonly FilterEntry[];
  currentFilter: FilterEntry;
  /** When the last page arrived, in milliseconds. */
  epochTimestamp?: number;
  extraData?: Extra;

  /** One at a time: while a fetch runs, another does nothing. Never fails; see the errors. */
  fetchData(options: {
    service: ListStoreService<Item, Extra>;
    fetchMode?: FetchMode;
  }): Promise<void>;
  /** Gives up a running fetch. Whoever shows the rows asks for those of the new filter. */
  setCurrentFilter(filter: FilterEntry): void;
  getData(): Item[];
  setData(data?: Item[]): void;
}

export type ListStoreApi = StoreApi<ListStore>;

/** Servers end a list with -1, 0, an empty text or nothing. */
export const hasNextPage = ({ offset }: Pick<ListStore, 'offset'>) => !!offset && offset !== -1;

/** All rows of a page may have been sorted out. So many such pages in a row mean the end. */
const MOST_EMPTY_PAGES = 10;

export const createListStore = (): ListStoreApi =>
  createStore((set, get) => {
    /** An answer counts only while its request is the newest one. */
    let newest = 0;
    let emptyPages = 0;

    /** Some servers never say that a list ends: they repeat themselves, or go on without rows. */
    function offsetAfter(page: ListStorePage, offset?: Cursor): Cursor | undefined {
      emptyPages = page.data?.length ? 0 : (offset ? emptyPages : 0) + 1;
      const isEndless = page.offset === offset || emptyPages === MOST_EMPTY_PAGES;
      return hasNextPage(page) && isEndless ? -1 : page.offset;
    }

    return {
      data: [],
      offset: undefined,
      isRefreshing: false,
      error: undefined,
      nextPageError: undefined,
      filters: INITIAL_FILTER_VALUE,
      currentFilter: ALL,
      epochTimestamp: undefined,
      extraData: undefined,

      async fetchData({ service, fetchMode = FetchMode.REPLACE_WHOLE_DATA }) {
        const { isRefreshing, currentFilter: filter, offset: next } = get();
        if (isRefreshing) return;
        const offset = fetchMode === FetchMode.APPEND_DATA ? next : undefined;
        newest += 1;
        const request = newest;
        set({ isRefreshing: true, nextPageError: undefined });
        try {
          const page = await service({ offset, filter });
          if (request !== newest) return;
          const items = page.data ?? [];
          set({
            data: offset ? [...get().data, ...items] : items,
            offset: offsetAfter(page, offset),
            isRefreshing: false,
            error: undefined,
            filters: [...INITIAL_FILTER_VALUE, ...(page.filters ?? [])],
            epochTimestamp: Date.now(),
            extraData: page.extraData ?? (offset ? get().extraData : undefined),
          });
        } catch (reason) {
          // A failure without a reason is one, too.
          const error = reason || new Error('Unknown failure');
          ErrorHandler.reportStringError(`Error fetching data for ${service.name} params`, error);
          if (request !== newest) return;
          set({ isRefreshing: false, ...(offset ? { nextPageError: error } : { error }) });
        }
      },
      setCurrentFilter: (currentFilter) =>
        set((list) => {
          if (currentFilter.id === list.currentFilter.id) return { currentFilter };
          newest += 1;
          // The next page of the old filter's rows is none of the new one's.
          return { currentFilter, offset: undefined, isRefreshing: false };
        }),
      getData: () => get().data,
      setData: (data = []) => set({ data }),
    };
  });
