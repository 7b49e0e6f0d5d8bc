// The storage of the phone's one app, which shares the browser's with the panel and the keychain.
const PREFIX = 'app:';

const asyncStorage = {
  getItem: async (key: string) => localStorage.getItem(PREFIX + key),
  setItem: async (key: string, value: string) => localStorage.setItem(PREFIX + key, value),
  removeItem: async (key: string) => localStorage.removeItem(PREFIX + key),
  // The browser's storage holds other keys too, so those without the prefix are dropped and it is
  // cut from the rest: `app:token` comes back as `token`, and a `keychain:` entry not at all.
  getAllKeys: async () =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length)),
  getMany: async (keys: string[]) =>
    Object.fromEntries(keys.map((key) => [key, localStorage.getItem(PREFIX + key)])),
  setMany: async (entries: Record<string, string>) => {
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(PREFIX + key, value);
  },
  removeMany: async (keys: string[]) => {
    for (const key of keys) localStorage.removeItem(PREFIX + key);
  },
  // Removes just the keys listed above, since `localStorage.clear()` would also take the
  // keychain's entries.
  clear: async () => asyncStorage.removeMany(await asyncStorage.getAllKeys()),
};

export default asyncStorage;
