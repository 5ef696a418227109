/** Texts under keys, read and written at once. */
export interface KeyValueStorage {
  getItem(key: string): string | undefined
  setItem(key: string, value: string): void
  removeItem(key: string): void
  /** Removes the application's own keys only. */
  clear(): void
  getAllKeys(): string[]
}

export const createMemoryStorage = (texts = new Map<string, string>()): KeyValueStorage => ({
  getItem: key => texts.get(key),
  setItem: (key, value) => {
    texts.set(key, value)
  },
  removeItem: key => {
    texts.delete(key)
  },
  clear: () => texts.clear(),
  getAllKeys: () => [...texts.keys()],
})
