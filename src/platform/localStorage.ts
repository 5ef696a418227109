import type { KeyValueStorage } from '../../integration'
import { storage } from './storage'

let isInitialised = false

const opened = (): KeyValueStorage => {
  if (!isInitialised) throw new Error('localStorage is not initialised')
  return storage
}

/** Everything that the application keeps between two starts. */
export const localStorage = {
  /** Comes before all else in a start; whoever reads earlier would decide on nothing. */
  init: (): void => {
    isInitialised = true
  },
  getItem: (key: string): string | undefined => opened().getItem(key),
  setItem: (key: string, value: string): void => opened().setItem(key, value),
  removeItem: (key: string): void => opened().removeItem(key),
  clear: (): void => opened().clear(),
  getAllKeys: (): string[] => opened().getAllKeys(),
}
