import { useStore } from 'jotai';
import { useMemo } from 'react';
import type { MemoryHistory } from './history';
import { useHistory } from './Router';

/** What one root view is made of: the values its screens share, and where it has been. */
export interface RootView {
  store: ReturnType<typeof useStore>;
  history: MemoryHistory;
}

export function useRootView(): RootView {
  const store = useStore();
  const history = useHistory();
  return useMemo(() => ({ store, history }), [store, history]);
}
