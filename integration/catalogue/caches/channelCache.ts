/*
 * Keeps channel lists in memory under a key made from the whole query, each with its own expiry. A
 * read tries memory first and then the local cache, where the same keys are used. Expired entries
 * are removed only when they are read.
 */
import { getNow } from '../../../service-client/core/serviceTime'
import type { RevudaAssetListResponse } from '../../../service-client/types/assets'
import { CACHING_PREFIX } from '../../foundation/cache/cacheKeys'
import { getCacheValue } from '../../foundation/cache/localCache'
import { QeLConfig } from '../../foundation/client/QeLConfig'

interface ChannelListQuery {
  channelId?: number
  wSql?: string
  groupBy?: string
}

interface ChannelListEntry {
  value: RevudaAssetListResponse
  /** Milliseconds since 1970. */
  expiry: number
}

/** Channel lists by query. */
export let channelsCache: Record<string, ChannelListEntry> = {}

/**
 * A missing filter and an empty one share a key.
 */
const toKey = ({ channelId, wSql = '', groupBy = '' }: ChannelListQuery) =>
  `${CACHING_PREFIX}tvchannel_${channelId}_${wSql}_${groupBy}`

const readMemory = (key: string) => {
  const entry = channelsCache[key]
  if (entry && getNow() > entry.expiry) delete channelsCache[key]
  return channelsCache[key]?.value
}

/** From memory, else from the persisted copy. */
export const getChannelCache = async (query: ChannelListQuery): Promise<RevudaAssetListResponse | undefined> => {
  const key = toKey(query)
  return readMemory(key) ?? (await getCacheValue<ChannelListEntry>(key, { value: { objects: [{ id: 0 }] } }))?.value
}

export const setChannelCache = (query: ChannelListQuery, value: RevudaAssetListResponse) => {
  // Without a configured lifetime the entry expires as soon as the clock moves on.
  channelsCache[toKey(query)] = { value, expiry: getNow() + (QeLConfig('persistCachingTtl') ?? 0) }
  return value
}

/**
 * A new object, not an emptied one: `getTvChannels` compares references to keep a late reply out.
 */
export const clearChannelCache = () => {
  channelsCache = {}
}
