import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { CacheStorage } from './CacheStorage'
import { FAKE_TTL } from './cacheKeys'
import { createMemoryStorage } from './KeyValueStorage'
import { getCacheValue, setCacheValue, vordalGetLocalCache, vordalSetCacheService } from './localCache'

const storage = createMemoryStorage()
const cache = new CacheStorage({ prefix: 'vordal', storage })

beforeEach(() => vi.useFakeTimers({ now: new Date(2026, 2, 5, 10) }))
afterEach(() => {
  vi.useRealTimers()
  storage.clear()
})

describe('CacheStorage', () => {
  it.each([
    { ttlMs: 4000, afterMs: 4000, value: 'x' },
    { ttlMs: 4000, afterMs: 4001, value: null },
    { ttlMs: 0, afterMs: 100 * 365 * 86_400_000, value: 'x' },
    { ttlMs: undefined, afterMs: 100 * 365 * 86_400_000, value: 'x' },
  ])('gives $value for a life of $ttlMs ms after $afterMs ms', ({ ttlMs, afterMs, value }) => {
    cache.setItem('key', 'x', ttlMs)
    vi.advanceTimersByTime(afterMs)
    expect(cache.getItem('key')).toBe(value)
    expect(storage.getAllKeys()).toEqual(value === null ? [] : ['vordal_key'])
  })

  it('keeps the form in which entries are already stored', () => {
    cache.setItem('key', { a: [1] }, 5)
    expect(storage.getItem('vordal_key')).toBe(`{"value":{"a":[1]},"expiry":${Date.now() + 5}}`)
  })

  it.each(['{"value":', '7', 'null'])('treats the unreadable text %s as absent, for good', text => {
    storage.setItem('vordal_key', text)
    expect(cache.getItem('key')).toBeNull()
    expect(storage.getAllKeys()).toEqual([])
  })

  it.each([false, 0, ''])('gives %j back as it is', value => {
    cache.setItem('key', value)
    expect(cache.getItem('key')).toBe(value)
  })

  it('removes what begins with a text, not what contains it', () => {
    for (const key of ['purchase_1', 'purchase_abc', 'cache_purchase_1']) cache.setItem(key, 1)
    storage.setItem('purchase_2', 'of the application')
    cache.removeAllBySubPrefix('purchase_')
    expect(storage.getAllKeys()).toEqual(['vordal_cache_purchase_1', 'purchase_2'])
  })

  it('remembers only a silent login when it is emptied', () => {
    storage.setItem('environmentId', 'x')
    cache.setItem('zs', 'x')
    cache.setItem('silentLogin', 'done', 5)
    cache.clear()
    expect(storage.getAllKeys()).toEqual(['vordal_silentLogin'])
    expect(cache.getItem('silentLogin')).toBe('already')
  })
})

describe('the installed cache', () => {
  it('is missed until the application has supplied it', async () => {
    const message = 'Cache Service is not defined in VORDAL!!'
    expect(vordalGetLocalCache).toThrow(message)
    expect(() => setCacheValue('key', 1)).toThrow(message)
    await expect(getCacheValue('key')).rejects.toThrow(message)
  })

  it('keeps values that have no lifetime for decades', async () => {
    vordalSetCacheService(cache)
    setCacheValue('key', 'x')
    vi.setSystemTime(new Date(2090, 0))
    await expect(getCacheValue('key')).resolves.toBe('x')
    expect(new Date(FAKE_TTL).getFullYear()).toBe(2040)
  })
})
