/*
 * Checks the cache through the storage beneath it, so the cases cover the stored keys and records
 * as well as the values read back. Each case in the group starts from an initialised, empty
 * storage and a clock fixed at 1,000,000 ms. Keys written directly to the storage stand for data
 * that the cache didn't write itself.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { cacheService } from './cacheService'
import { localStorage } from './localStorage'

// Stands outside the group and ahead of it, because the group's setup initialises the shared
// storage.
it('refuses to read before the storage is initialised', () => {
  expect(() => cacheService.getItem('zs')).toThrow('localStorage is not initialised')
})

describe('cacheService', () => {
  beforeEach(() => {
    localStorage.init()
    localStorage.clear()
    vi.useFakeTimers({ now: 1_000_000 })
  })
  afterEach(() => {
    vi.useRealTimers()
  })

  it('stores a record with value and expiry under its prefix', () => {
    cacheService.setItem('udid', 'box-1', 4000)
    expect(JSON.parse(localStorage.getItem('vordal_udid') ?? '')).toEqual({ value: 'box-1', expiry: 1_004_000 })
  })

  // The expiry is 1,004,000 for a life of 4000 ms: a read at that very moment still succeeds, one
  // a millisecond later doesn't. Zero or no time to live means no expiry.
  it.each([
    { ttlMs: 4000, afterMs: 4000, value: 'x' },
    { ttlMs: 4000, afterMs: 4001, value: null },
    { ttlMs: 0, afterMs: 10 ** 14, value: 'x' },
    { ttlMs: undefined, afterMs: 10 ** 14, value: 'x' },
  ])('with a time to live of $ttlMs reads $value after $afterMs ms', ({ ttlMs, afterMs, value }) => {
    cacheService.setItem('key', 'x', ttlMs)
    vi.setSystemTime(1_000_000 + afterMs)
    expect(cacheService.getItem('key')).toBe(value)
    // Reading an expired entry also removes it from the storage.
    expect(localStorage.getAllKeys()).toHaveLength(value ? 1 : 0)
  })

  it.each([false, 0, '', null, { a: [1] }])('gives %j back as it was', value => {
    cacheService.setItem('key', value)
    expect(cacheService.getItem('key')).toEqual(value)
  })

  // The first text isn't valid JSON; the other two parse, but not to a record.
  it.each(['{"value":', 'null', '5'])('takes the unreadable text %s for missing and removes it', text => {
    localStorage.setItem('vordal_key', text)
    expect(cacheService.getItem('key')).toBeNull()
    expect(localStorage.getAllKeys()).toEqual([])
  })

  it('keeps only the mark of a silent login when it is cleared', () => {
    cacheService.setItem('silentLogin', 'first')
    cacheService.setItem('zs', 'token')
    localStorage.setItem('environmentId', 'Norrow')
    cacheService.clear()
    // Clearing goes beyond the prefix, so `environmentId` is gone too.
    expect(localStorage.getAllKeys()).toEqual(['vordal_silentLogin'])
    expect(cacheService.getItem('silentLogin')).toBe('already')

    cacheService.removeItem('silentLogin')
    cacheService.setItem('zs', 'token')
    // Without an earlier mark, clearing doesn't create one.
    cacheService.clear()
    expect(localStorage.getAllKeys()).toEqual([])
  })

  it('removes the entries whose keys begin with a text, and no others', () => {
    for (const key of ['purchase_1', 'purchase_abc', 'cache_purchase_1']) cacheService.setItem(key, 1)
    localStorage.setItem('purchase_2', 'of the application itself')
    cacheService.removeAllBySubPrefix('purchase_')
    // The text is matched right after the prefix: `vordal_cache_purchase_1` merely contains it,
    // and `purchase_2` lacks the prefix.
    expect(localStorage.getAllKeys().sort()).toEqual(['purchase_2', 'vordal_cache_purchase_1'])
  })

  it('leaves empty texts in place of tokens', () => {
    cacheService.setItem('zs', 'token')
    cacheService.removeTokenItems()
    expect(cacheService.getItem('zs')).toBe('')
  })
})
