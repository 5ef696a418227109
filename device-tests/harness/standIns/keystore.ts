type Failure = 'none' | 'unreadable' | 'dead'

const entries = new Map<string, string>()
let failure: Failure = 'none'

/** Stands in for expo-secure-store. */
export const keystore = {
  /** `unreadable`: stored entries can't be decrypted until they are overwritten. `dead`: every call throws. */
  fail(next: Failure): void {
    failure = next
  },

  reset(): void {
    entries.clear()
    failure = 'none'
  },

  getItem(name: string): string | null {
    if (failure !== 'none') throw new Error('The keystore could not be read')
    return entries.get(name) ?? null
  },

  setItem(name: string, value: string): void {
    if (failure === 'dead') throw new Error('The keystore could not be written')
    failure = 'none'
    entries.set(name, value)
  },
}
