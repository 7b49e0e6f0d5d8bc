import { createContext, type ReactNode, useContext, useState } from 'react';
import { useStore as useStoreState } from 'zustand';
import type { ListStore, ListStoreApi } from './listStore';

export const ListStoreContext = createContext<ListStoreApi | null>(null);

interface ProviderProps {
  createStore: () => ListStoreApi;
  children: ReactNode;
}

/** Stands around all that belongs to one list: its rows, its header, its filters. */
export function Provider({ createStore, children }: ProviderProps) {
  const [store] = useState(createStore);
  return <ListStoreContext value={store}>{children}</ListStoreContext>;
}

export function useListStore(): ListStoreApi {
  const store = useContext(ListStoreContext);
  if (!store) throw new Error('There is no list store above this component');
  return store;
}

/**
 * Reads the nearest list's store. A selector says what the rows are:
 * `useStore((list: ListStore<Gift>) => list.data)`.
 */
export function useStore(): ListStore;
export function useStore<State extends ListStore, Selected>(
  selector: (state: State) => Selected,
): Selected;
export function useStore(selector = (state: ListStore): unknown => state) {
  return useStoreState(useListStore(), selector);
}
