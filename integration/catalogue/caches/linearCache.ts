import { CACHING_PREFIX } from '../../foundation/cache/cacheKeys'
import { getCacheValue } from '../../foundation/cache/localCache'
import type { NormalizedLinear } from '../assets/assetToLinear'

interface WithId {
  id: number
}

/** Channels by id. */
export const linearCache: Record<string, NormalizedLinear> = {}

const toKey = ({ id }: WithId) => `${CACHING_PREFIX}linear_${id}`

/** From memory, else from the persisted copy. */
export const getLinearCache = async (channel: WithId): Promise<NormalizedLinear | undefined> => {
  const key = toKey(channel)
  return (
    linearCache[key] ??
    (await getCacheValue<NormalizedLinear>(key, { id: 0, metas: {}, mediaFiles: [{}] })) ??
    undefined
  )
}

/** In the given order; channels that are not cached are left out. */
export const getLinearCacheList = async (channels: readonly WithId[]) =>
  (await Promise.all(channels.map(getLinearCache))).filter(channel => channel !== undefined)

export const clearLinearCache = () => {
  for (const key of Object.keys(linearCache)) delete linearCache[key]
}

export const setLinearCache = (channel: WithId, record: NormalizedLinear) => {
  linearCache[toKey(channel)] = record
  return record
}
