import type { TextStorage } from './CacheStorage'

/** Forgets everything when the program ends: for tools and tests. */
export const createMemoryStorage = (): TextStorage => {
  const texts = new Map<string, string>()
  return {
    getItem: key => texts.get(key),
    setItem: (key, text) => texts.set(key, text),
    removeItem: key => texts.delete(key),
    clear: () => texts.clear(),
    getAllKeys: () => [...texts.keys()],
  }
}
