interface StorageFile {
  encryptionKey: string | undefined
  texts: Map<string, string>
}

const files = new Map<string, StorageFile>()
let isFull = false

/** Stands in for react-native-mmkv. Its files outlive a restart of the application within a test file. */
export const disk = {
  reset(): void {
    files.clear()
    isFull = false
  },
  fill(): void {
    isFull = true
  },
  existsMMKV: (id: string): boolean => files.has(id),
  deleteMMKV: (id: string): boolean => files.delete(id),

  createMMKV({ id, encryptionKey }: { id: string; encryptionKey?: string }) {
    const file = files.get(id) ?? { encryptionKey, texts: new Map<string, string>() }
    if (file.encryptionKey !== encryptionKey) throw new Error(`${id} was encrypted with another key`)
    files.set(id, file)
    const { texts } = file
    return {
      getString: (name: string) => texts.get(name),
      set(name: string, value: string) {
        if (isFull) throw new Error(`Failed to set value for key "${name}"!`)
        texts.set(name, value)
      },
      remove: (name: string) => texts.delete(name),
      clearAll: () => texts.clear(),
      getAllKeys: () => [...texts.keys()],
    }
  },
}
