import { useStore as useValues } from 'jotai';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import type { ReminderStatus } from '../../app/host/LivestreamModule';
import { baseComponentDataAtom } from '../../app/screenValues';
import type { ExploreCard, FeedCategory } from '../types';
import { type ExploreBaseData, getExploreBaseData } from '../visit';

/** The feed of one category. */
export interface LiveExploreStore {
  readonly category: FeedCategory;
  data: ExploreCard[];
  /** A first load or a rebuild is running. */
  loading: boolean;
  /** The last of them, or a refresh, has failed. */
  error: boolean;
  fetchMoreLoading: boolean;
  isRefreshing: boolean;

  setUserLangInStore: (language: string) => void;
  fetchLiveExplore: () => Promise<void>;
  fetchMoreLiveExplore: () => Promise<void>;
  refreshLiveExplore: () => Promise<void>;
  /** Begins the list anew with the live streams that the host's feed has handed back. */
  createExploreListFromExisting: (itemIds: string[]) => Promise<void>;
  /** Counts the first item of each of these cards as seen, once per list. */
  markLiveStreamsSeen: (positions: Iterable<number>) => void;
  markBannerScheduleSeen: (cardIndex: number, itemIndex: number) => void;
  /** Brings what the viewer has seen up to date. */
  syncSeenLives: () => Promise<void>;
  /** Sets the viewer's reminder, or takes it back. */
  setReminderAction: (cardId: string, itemId: string) => Promise<void>;
  /** The schedule's own page has changed it. */
  setReminderActionFromSchedule: (status: ReminderStatus, cardId: string, itemId: string) => void;
}

export type LiveExploreStoreApi = StoreApi<LiveExploreStore>;

/** `readVisit`: the host changes the visit while the page is open. */
export const createLiveExploreStore = (category: FeedCategory, _readVisit: () => ExploreBaseData) =>
  createStore<LiveExploreStore>(() => ({
    category,
    data: [],
    loading: true,
    error: false,
    fetchMoreLoading: false,
    isRefreshing: false,

    setUserLangInStore() {},
    async fetchLiveExplore() {},
    async fetchMoreLiveExplore() {},
    async refreshLiveExplore() {},
    async createExploreListFromExisting() {},
    markLiveStreamsSeen() {},
    markBannerScheduleSeen() {},
    async syncSeenLives() {},
    async setReminderAction() {},
    setReminderActionFromSchedule() {},
  }));

const StoreContext = createContext<LiveExploreStoreApi | null>(null);

interface ProviderProps {
  category: FeedCategory;
  children: ReactNode;
}

/** Stands around one category's page. */
export function LiveExploreStoreProvider({ category, children }: ProviderProps) {
  const values = useValues();
  const [store] = useState(() =>
    createLiveExploreStore(category, () => getExploreBaseData(values.get(baseComponentDataAtom))),
  );
  return <StoreContext value={store}>{children}</StoreContext>;
}

/** For actions, and for what is only read at a press. */
export function useLiveExploreStoreApi(): LiveExploreStoreApi {
  const store = useContext(StoreContext);
  if (!store) throw new Error('There is no feed above this component');
  return store;
}

/** Reads one field, and draws again only when that changes. */
export const useLiveExploreStore = <Value,>(read: (state: LiveExploreStore) => Value) =>
  useStore(useLiveExploreStoreApi(), read);
