import { CacheStorage } from '../foundation/cache/CacheStorage'
import { createMemoryStorage } from '../foundation/cache/KeyValueStorage'
import { vordalSetCacheService } from '../foundation/cache/localCache'

/** Installs the cache of a device that was never used, and gives the storage underneath. */
export const installEmptyCache = () => {
  const storage = createMemoryStorage()
  vordalSetCacheService(new CacheStorage({ prefix: 'vordal', storage }))
  return storage
}
