import type { KeyValueStorage } from '@integration'
import { storage } from './storage'

let isInitialised = false
let isFrozen = false

const opened = (): KeyValueStorage => {
  if (!isInitialised) throw new Error('localStorage is not initialised')
  return storage
}

const writable = (): KeyValueStorage | undefined => (isFrozen ? undefined : opened())

/** Everything that the application keeps between two starts. */
export const localStorage = {
  /** The first step of a start: every other call throws before it. */
  init: (): void => {
    isInitialised = true
  },
  getItem: (key: string): string | undefined => opened().getItem(key),
  setItem: (key: string, value: string): void => writable()?.setItem(key, value),
  removeItem: (key: string): void => writable()?.removeItem(key),
  clear: (): void => writable()?.clear(),
  getAllKeys: (): string[] => opened().getAllKeys(),

  /** Replaces the whole content, and ignores all other writes until the application restarts. */
  replaceAndFreeze(entries: Record<string, string>): void {
    opened().clear()
    for (const [key, value] of Object.entries(entries)) opened().setItem(key, value)
    isFrozen = true
  },
}
