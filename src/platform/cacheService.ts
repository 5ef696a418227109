import { type CacheService, CachingServiceImpl } from '../../integration/cache/CacheService'
import { localStorage } from './localStorage'

interface CacheEntry {
  value: unknown
  /** Milliseconds since the epoch. */
  expiry?: number
}

const DEFAULT_TTL_MS = 10 ** 18
const SILENT_LOGIN = 'silentLogin'

const parseEntry = (text: string): CacheEntry | undefined => {
  try {
    const entry: unknown = JSON.parse(text)
    return typeof entry === 'object' && entry !== null && 'value' in entry ? (entry as CacheEntry) : undefined
  } catch {
    return undefined
  }
}

/** Values with an expiry, among the other texts of the local storage. */
export class CacheStorage extends CachingServiceImpl implements CacheService {
  getKey(key: string): string {
    return this.prefix + key
  }

  // biome-ignore lint/suspicious/noExplicitAny: each reader knows what its writer stored.
  getItem(key: string): any {
    const text = localStorage.getItem(this.getKey(key))
    if (!text) return null
    const entry = parseEntry(text)
    // An unreadable entry would fail at every start again.
    if (!entry || (entry.expiry !== undefined && Date.now() > entry.expiry)) {
      this.removeItem(key)
      return null
    }
    return entry.value
  }

  setItem(key: string, value: unknown, ttlMs?: number): void {
    const entry: CacheEntry = { value, expiry: Date.now() + (ttlMs || DEFAULT_TTL_MS) }
    localStorage.setItem(this.getKey(key), JSON.stringify(entry))
  }

  removeItem(key: string): void {
    localStorage.removeItem(this.getKey(key))
  }

  removeTokenItems(): void {
    for (const key of ['zs', 'appTokenId', 'appTokenHash']) this.setItem(key, '')
  }

  /** Wipes the whole local storage. That this device has signed in by itself before is remembered. */
  clear(): void {
    const hasSilentLogin = Boolean(this.getItem(SILENT_LOGIN))
    localStorage.clear()
    if (hasSilentLogin) this.setItem(SILENT_LOGIN, 'already')
  }

  removeAllBySubPrefix(subPrefix: string): void {
    const beginning = this.getKey(subPrefix)
    for (const key of localStorage.getAllKeys()) if (key.startsWith(beginning)) localStorage.removeItem(key)
  }
}

export const cacheService = new CacheStorage({ prefix: 'vordal' })
