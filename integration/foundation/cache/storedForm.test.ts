import { expect, it } from 'vitest'
import { CacheStorage } from './CacheStorage'
import { createMemoryStorage } from './KeyValueStorage'
import { getCacheJson, getCacheValue, setCacheValue, vordalSetCacheService } from './localCache'

const CHANNEL = { id: 7, metas: { name: 'One' }, files: [{ id: 1 }] }

it.each<{ stored: unknown; example: unknown; isRead: boolean }>([
  { stored: 'token', example: '', isRead: true },
  { stored: 5, example: '', isRead: false },
  { stored: CHANNEL, example: { id: 0, metas: {}, files: [{ id: 0 }] }, isRead: true },
  { stored: { ...CHANNEL, id: '7' }, example: { id: 0 }, isRead: false },
  { stored: { ...CHANNEL, files: [{ id: 1 }, 'x'] }, example: { files: [{ id: 0 }] }, isRead: false },
  { stored: CHANNEL, example: { logo: '' }, isRead: false },
  { stored: [CHANNEL], example: {}, isRead: false },
  { stored: CHANNEL, example: [{}], isRead: false },
  { stored: [], example: [{ id: 0 }], isRead: true },
  { stored: [[1, { id: 2 }]], example: [[0, { id: 0 }]], isRead: true },
  { stored: [[1]], example: [[0, { id: 0 }]], isRead: false },
])('a stored $stored is read as $example: $isRead, or else removed', async ({ stored, example, isRead }) => {
  const storage = createMemoryStorage()
  vordalSetCacheService(new CacheStorage({ prefix: 'vordal', storage }))
  const expected = isRead ? stored : null

  setCacheValue('key', stored)
  expect(await getCacheValue('key', example as object)).toEqual(expected)
  expect(storage.getAllKeys()).toHaveLength(isRead ? 1 : 0)

  setCacheValue('key', JSON.stringify(stored))
  expect(await getCacheJson('key', example as object)).toEqual(expected)
  expect(storage.getAllKeys()).toHaveLength(isRead ? 1 : 0)
})
