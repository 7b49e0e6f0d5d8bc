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

/** Answers of servers that change rarely. They belong to the device, whoever is signed in. */
export const useCacheStore = configurePersistentStore({
  persistorName: 'cacheStore',
})<CacheStore>((set) => ({
  cacheMap: {},
  setCache: (key, entry) => set(({ cacheMap }) => ({ cacheMap: { ...cacheMap, [key]: entry } })),
}));
