import { configurePersistentStore } from './persistentStore';

export interface CacheEntry {
  data: unknown;
  /** Milliseconds since 1970. */
  updatedAt: number;
}

export interface CacheStore {
  cacheMap: Record<string, CacheEntry | undefined>;
  setCache: (key: string, entry: CacheEntry) => void;
}

/** Answers of servers that change rarely. Some of them are about the user. */
export const useCacheStore = configurePersistentStore({
  persistorName: 'cacheStore',
  userProperties: ['cacheMap'],
})<CacheStore>((set) => ({
  cacheMap: {},
  setCache: (key, entry) => set(({ cacheMap }) => ({ cacheMap: { ...cacheMap, [key]: entry } })),
}));
