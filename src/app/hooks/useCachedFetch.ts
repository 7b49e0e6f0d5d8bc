import { useEffect, useState } from 'react';
import { useCacheStore } from '../storage/cacheStore';

interface FetchState<Answer> {
  data?: Answer;
  error?: unknown;
  loading: boolean;
}

/**
 * An answer that may be some time old: kept over restarts, and asked for again once `maxAge`
 * milliseconds have passed. A fresh one is there at the first draw. The key is fixed for the life
 * of the caller; without a key or a service nothing happens.
 */
export function useCachedFetch<Answer>(
  key: string | undefined,
  service: (() => Promise<Answer>) | undefined,
  { maxAge = 0 }: { maxAge?: number } = {},
) {
  const [state, setState] = useState<FetchState<Answer>>(() => {
    if (!key || !service) return { loading: false };
    const entry = useCacheStore.getState().cacheMap[key];
    const isFresh = entry?.updatedAt && entry.updatedAt + maxAge > Date.now();
    return isFresh ? { data: entry.data as Answer, loading: false } : { loading: true };
  });

  async function load() {
    if (!key || !service) return;
    const updatedAt = Date.now();
    // Taken now: the answer is about the user who asks.
    const { setCache } = useCacheStore.getState();
    try {
      const data = await service();
      // Also for a caller that has closed meanwhile: the next one finds the answer.
      setCache(key, { data, updatedAt });
      setState({ data, loading: false });
    } catch (error) {
      setState({ error, loading: false });
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the first draw decides
  useEffect(() => {
    if (state.loading) load();
  }, []);

  function reload() {
    if (!key || !service) return;
    setState({ loading: true });
    load();
  }

  return { ...state, reload };
}
