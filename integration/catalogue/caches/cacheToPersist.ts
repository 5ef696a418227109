import { CACHING_PREFIX } from '../../foundation/cache/cacheKeys'
import { vordalGetLocalCache } from '../../foundation/cache/localCache'
import { QeLConfig } from '../../foundation/client/QeLConfig'
import { maskSecrets } from '../../foundation/privacy/mask'
import { startOfDay } from '../../foundation/utils/time'
import { channelsCache } from './channelCache'
import { dayOfEpgKey, EPG_PREFIX, epgCache } from './epgCache'
import { favoriteCache } from './favoriteCache'
import { linearCache } from './linearCache'

/** Writes the memory caches to the local cache for the next start, without past days of the guide. */
export const cacheToPersist = async () => {
  const cache = vordalGetLocalCache()
  try {
    const ttl = QeLConfig('persistCachingTtl')
    // The local cache reads a lifetime of 0 as "for ever", where it means "do not cache" here.
    if (!ttl) {
      await cache.removeAllBySubPrefix(CACHING_PREFIX)
      return
    }
    // An expired entry is only removed when it is read, and past days rarely are.
    await cache.removeAllBySubPrefix(EPG_PREFIX)
    const today = startOfDay()
    const days = Object.fromEntries(Object.entries(epgCache).filter(([key]) => dayOfEpgKey(key) >= today))
    const entries = { ...days, ...favoriteCache, ...channelsCache, ...linearCache }
    for (const [key, entry] of Object.entries(entries)) cache.setItem(key, entry, ttl)
  } catch (error) {
    console.error(maskSecrets(error))
    // A partly written cache would pass for a complete one.
    cache.removeAllBySubPrefix(CACHING_PREFIX)
    throw error
  }
}
