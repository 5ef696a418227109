import { CacheStorage } from '../cache/CacheStorage'
import { createMemoryStorage } from '../cache/KeyValueStorage'
import { vordalSetCacheService } from '../cache/localCache'

/** Installs the cache of a device that was never used, and gives the storage underneath. */
export const installEmptyCache = () => {
  const storage = createMemoryStorage()
  vordalSetCacheService(new CacheStorage({ prefix: 'vordal', storage }))
  return storage
}
