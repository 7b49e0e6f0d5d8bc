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
export type Cursor = number | string | null;

export interface ListStoreRequest {
  /** None for the first page. */
  offset?: Cursor;
  filter: FilterEntry;
}

export interface ListStorePage<Item = unknown, Extra = unknown> {
  data?: Item[] | null;
  offset?: Cursor;
  /** What the list can be narrowed to, besides "All". */
  filters?: FilterEntry[] | null;
  /** For the screen: whatever else the server sent with the page. */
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
  /** The failure of the last fetch. */
  error?: unknown;
  filters: readonly FilterEntry[];
  currentFilter: FilterEntry;
  /** When the last page arrived, in milliseconds. */
  epochTimestamp?: number;
  extraData?: Extra;

  /** One at a time: while a fetch runs, another does nothing. Never fails; see `error`. */
  fetchData(options: {
    service: ListStoreService<Item, Extra>;
    fetchMode?: FetchMode;
  }): Promise<void>;
  setCurrentFilter(filter: FilterEntry): void;
  getData(): Item[];
  setData(data?: Item[]): void;
}

export type ListStoreApi = StoreApi<ListStore>;

/** Servers end a list with -1, 0, an empty text or nothing. */
export const hasNextPage = ({ offset }: Pick<ListStore, 'offset'>) => !!offset && offset !== -1;

export const createListStore = (): ListStoreApi =>
  createStore((set, get) => {
    async function load(service: ListStoreService, offset?: Cursor): Promise<void> {
      const filter = get().currentFilter;
      const isOutdated = () => get().currentFilter.id !== filter.id;
      try {
        const page = await service({ offset, filter });
        if (isOutdated()) return load(service);
        const items = page.data ?? [];
        set(({ data }) => ({
          data: offset ? [...data, ...items] : items,
          offset: page.offset,
          isRefreshing: false,
          error: undefined,
          filters: [...INITIAL_FILTER_VALUE, ...(page.filters ?? [])],
          epochTimestamp: Date.now(),
          extraData: page.extraData,
        }));
      } catch (error) {
        ErrorHandler.reportStringError(`Error fetching data for ${service.name} params`, error);
        if (isOutdated()) return load(service);
        set({ error, isRefreshing: false });
      }
    }

    return {
      data: [],
      offset: undefined,
      isRefreshing: false,
      error: undefined,
      filters: INITIAL_FILTER_VALUE,
      currentFilter: ALL,
      epochTimestamp: undefined,
      extraData: undefined,

      async fetchData({ service, fetchMode = FetchMode.REPLACE_WHOLE_DATA }) {
        const { isRefreshing, offset } = get();
        if (isRefreshing) return;
        set({ isRefreshing: true });
        await load(service, fetchMode === FetchMode.APPEND_DATA ? offset : undefined);
      },
      setCurrentFilter: (currentFilter) =>
        set((list) => {
          if (currentFilter.id === list.currentFilter.id) return { currentFilter };
          // The next page of the old filter's rows is none of the new one's.
          return { currentFilter, offset: undefined };
        }),
      getData: () => get().data,
      setData: (data = []) => set({ data }),
    };
  });
