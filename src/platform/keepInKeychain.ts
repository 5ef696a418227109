import type { KeyValueStorage } from '@integration'
import * as SecureStore from 'expo-secure-store'
import { logger } from '@/logging/logger'

const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

const write = (name: string, text: string): void => {
  try {
    SecureStore.setItem(name, text, OPTIONS)
  } catch (error) {
    logger.error(error)
  }
}

const restore = (storage: KeyValueStorage, names: readonly string[]): void => {
  try {
    for (const name of names) {
      const text = SecureStore.getItem(name, OPTIONS)
      if (text) storage.setItem(name, text)
    }
  } catch (error) {
    logger.error(error)
  }
}

/** Keeps a copy of some texts in the keychain, and brings them back into a storage that has been emptied. */
export const keepInKeychain = (storage: KeyValueStorage, names: readonly string[]): KeyValueStorage => {
  if (storage.getAllKeys().length === 0) restore(storage, names)
  return {
    ...storage,
    setItem(name, text) {
      storage.setItem(name, text)
      if (names.includes(name)) write(name, text)
    },
    removeItem(name) {
      storage.removeItem(name)
      // It can be emptied at once, but deleted only later.
      if (names.includes(name)) write(name, '')
    },
    clear() {
      storage.clear()
      for (const name of names) write(name, '')
    },
  }
}
