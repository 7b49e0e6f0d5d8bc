import { useStore as useValues } from 'jotai';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { useStore } from 'zustand';
import { baseComponentDataAtom } from '../../app/screenValues';
import type { FeedCategory } from '../types';
import { getExploreBaseData } from '../visit';
import {
  createLiveExploreStore,
  type LiveExploreStore,
  type LiveExploreStoreApi,
} from './createLiveExploreStore';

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
