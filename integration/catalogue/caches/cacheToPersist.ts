import { CACHING_PREFIX } from '../../foundation/cache/cacheKeys'
import { vordalGetLocalCache } from '../../foundation/cache/localCache'
import { QeLConfig } from '../../foundation/client/QeLConfig'
import { maskSecrets } from '../../foundation/privacy/mask'
import { channelsCache } from './channelCache'
import { epgCache } from './epgCache'
import { favoriteCache } from './favoriteCache'
import { linearCache } from './linearCache'

/** Leaves the guide, the channels and the favourites to the next run. */
export const cacheToPersist = async () => {
  const cache = vordalGetLocalCache()
  try {
    const ttl = QeLConfig('persistCachingTtl')
    const entries = { ...epgCache, ...favoriteCache, ...channelsCache, ...linearCache }
    for (const [key, entry] of Object.entries(entries)) cache.setItem(key, entry, ttl)
  } catch (error) {
    console.error(maskSecrets(error))
    // Half a guide would look like a whole one.
    cache.removeAllBySubPrefix(CACHING_PREFIX)
    throw error
  }
}
