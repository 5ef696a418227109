import { getNow } from '../../../service-client/core/serviceTime'
import { type CacheService, CachingServiceImpl } from './CacheService'
import type { KeyValueStorage } from './KeyValueStorage'
import { readStored } from './storedForm'

interface Entry {
  value: unknown
  /** Milliseconds since the epoch; the entry still counts at that very moment. */
  expiry?: number
}

const NEVER_MS = 10 ** 18

/** The cache service on a persistent key-value storage, one JSON string per entry. Fully synchronous. */
export class CacheStorage extends CachingServiceImpl implements CacheService {
  private readonly storage: KeyValueStorage

  constructor({ prefix, storage }: { prefix: string; storage: KeyValueStorage }) {
    super({ prefix })
    this.storage = storage
  }

  getKey(key: string) {
    return this.prefix + key
  }

  getItem(key: string) {
    const entry = readStored<Entry>(this.storage, this.getKey(key), {})
    if (typeof entry?.expiry === 'number' && getNow() > entry.expiry) {
      this.removeItem(key)
      return null
    }
    return entry?.value ?? null
  }

  setItem(key: string, value: unknown, ttlMs?: number) {
    const entry: Entry = { value, expiry: getNow() + (ttlMs || NEVER_MS) }
    this.storage.setItem(this.getKey(key), JSON.stringify(entry))
  }

  removeItem(key: string) {
    this.storage.removeItem(this.getKey(key))
  }

  removeTokenItems() {
    for (const key of ['zs', 'appTokenId', 'appTokenHash']) this.setItem(key, '')
  }

  /** Empties the whole storage, except for the silent-login marker. */
  clear() {
    const hadSilentLogin = Boolean(this.getItem('silentLogin'))
    this.storage.clear()
    if (hadSilentLogin) this.setItem('silentLogin', 'already')
  }

  removeAllBySubPrefix(subPrefix: string) {
    const beginning = this.getKey(subPrefix)
    for (const key of this.storage.getAllKeys()) if (key.startsWith(beginning)) this.storage.removeItem(key)
  }
}
