import type { CacheService } from './CacheService'
import { FAKE_TTL } from './cacheKeys'

let installed: CacheService | undefined

export const vordalSetCacheService = (service: CacheService) => {
  installed = service
}

export const vordalGetLocalCache = (): CacheService => {
  if (!installed) throw new Error('Cache Service is not defined in VORDAL!!')
  return installed
}

/** Null when absent or expired. */
export const getCacheValue = async <T = unknown>(key: string): Promise<T | null> => vordalGetLocalCache().getItem(key)

/** Doesn't wait: a later read sees the value all the same. */
export const setCacheValue = (key: string, value: unknown, ttlMs = FAKE_TTL) => {
  vordalGetLocalCache().setItem(key, value, ttlMs)
}
