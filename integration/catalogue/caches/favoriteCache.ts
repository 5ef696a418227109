import { CACHING_PREFIX } from '../../foundation/cache/cacheKeys'
import { vordalGetLocalCache } from '../../foundation/cache/localCache'
import type { MediaType } from '../../foundation/dms/vocabulary'

/** A favourite has no id of its own: its asset's id identifies it. */
export interface FavoriteEntry {
  assetId?: number
  /** Seconds since 1970. */
  createDate?: number
  extraData?: string
}

interface FavoriteQuery {
  mediaType: `${MediaType}`
}

const PREFIX = `${CACHING_PREFIX}favorite_`

/** Favourites by media type. Only memory is read: another device may have changed what was persisted. */
export let favoriteCache: Record<string, FavoriteEntry[]> = {}

export const getFavoriteCache = async ({ mediaType }: FavoriteQuery): Promise<FavoriteEntry[] | undefined> =>
  favoriteCache[PREFIX + mediaType]

export const setFavoriteCache = ({ mediaType }: FavoriteQuery, favorites: FavoriteEntry[]) => {
  favoriteCache[PREFIX + mediaType] = favorites
  return favorites
}

export const clearFavoriteCache = async () => {
  favoriteCache = {}
  await vordalGetLocalCache().removeAllBySubPrefix(PREFIX)
}
