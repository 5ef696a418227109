import type { CacheService } from './CacheService'
import { FAKE_TTL } from './cacheKeys'
import { type FormOf, hasFormOf, parseStored } from './storedForm'

let installed: CacheService | undefined

export const vordalSetCacheService = (service: CacheService) => {
  installed = service
}

export const vordalGetLocalCache = (): CacheService => {
  if (!installed) throw new Error('Cache Service is not defined in VORDAL!!')
  return installed
}

interface ReadValue {
  (key: string): Promise<unknown>
  <T>(key: string, example: FormOf<T>): Promise<T | null>
}

/** Null when absent or expired. A value that doesn't look like the example is removed, and counts as absent, too. */
export const getCacheValue: ReadValue = async <T>(key: string, example?: FormOf<T>): Promise<T | null> => {
  const value = (await vordalGetLocalCache().getItem(key)) ?? null
  if (value === null || hasFormOf<T>(value, example)) return value
  await vordalGetLocalCache().removeItem(key)
  return null
}

/** For a value that is stored as a JSON text of its own. */
export const getCacheJson = async <T>(key: string, example: FormOf<T>): Promise<T | null> => {
  const text = await getCacheValue<string>(key, '')
  const value = text ? parseStored<T>(text, example) : undefined
  if (text && value === undefined) await vordalGetLocalCache().removeItem(key)
  return value ?? null
}

/** Doesn't wait: a later read sees the value all the same. */
export const setCacheValue = (key: string, value: unknown, ttlMs = FAKE_TTL) => {
  vordalGetLocalCache().setItem(key, value, ttlMs)
}
