import { createMemoryStorage, type KeyValueStorage } from '@integration'
import { logger } from '@/logging/logger'

/** On a full disk every write throws. What could not be written is kept for this run, and the log says so once. */
export const surviveFullDisk = (disk: KeyValueStorage): KeyValueStorage => {
  const unwritten = createMemoryStorage()
  let isReported = false
  return {
    getItem: name => unwritten.getItem(name) ?? disk.getItem(name),
    setItem(name, text) {
      unwritten.removeItem(name)
      try {
        disk.setItem(name, text)
      } catch (error) {
        unwritten.setItem(name, text)
        if (!isReported) logger.error(error)
        isReported = true
      }
    },
    removeItem(name) {
      unwritten.removeItem(name)
      disk.removeItem(name)
    },
    clear() {
      unwritten.clear()
      disk.clear()
    },
    getAllKeys: () => [...new Set([...disk.getAllKeys(), ...unwritten.getAllKeys()])],
  }
}
