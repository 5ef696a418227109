/** A synchronous key-value storage of strings. */
export interface KeyValueStorage {
  getItem(key: string): string | undefined
  setItem(key: string, value: string): void
  removeItem(key: string): void
  /** Removes the keys of this storage only. */
  clear(): void
  getAllKeys(): string[]
}

/** Forgets everything when the program ends: for tests, and for devices that can't store. */
export const createMemoryStorage = (): KeyValueStorage => {
  const texts = new Map<string, string>()
  return {
    getItem: key => texts.get(key),
    setItem: (key, value) => void texts.set(key, value),
    removeItem: key => void texts.delete(key),
    clear: () => texts.clear(),
    getAllKeys: () => [...texts.keys()],
  }
}
