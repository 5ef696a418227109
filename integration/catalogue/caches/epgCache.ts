import { getNow } from '../../../service-client/core/serviceTime'
import { CACHING_PREFIX } from '../../foundation/cache/cacheKeys'
import { HOUR_MS } from '../../foundation/constants/durations'
import type { NormalizedProgram } from '../assets/assetToProgram'

/** One channel's programmes of one day, with the gaps filled. */
export interface EpgDay {
  data: NormalizedProgram[]
  /** When it was loaded, in milliseconds since 1970. */
  time: number
  /** The channel's id. */
  id: number
}

/** The operator fills the coming days bit by bit, and corrects titles and times. An older day is asked for again. */
export const EPG_DAY_LIFE_MS = 3 * HOUR_MS

export const EPG_PREFIX = `${CACHING_PREFIX}channel_`

/** The local midnight that a key of the day cache names. */
export const dayOfEpgKey = (key: string) => Number.parseInt(key.slice(EPG_PREFIX.length), 10)

export let epgCache: Record<string, EpgDay> = {}

let limit: number | undefined
let keptKey: string | undefined
let hoursPartial = 24

/** The number of entries at which the oldest are evicted. Undefined or 0 keeps all; a negative limit keeps none. */
export const setEpgLimitCache = (days?: number) => {
  limit = days
  return days
}

/** The flag "EPG_HOURS_DOWNLOAD". It has no effect on loading: the guide always loads whole local days. */
export const setEpgHoursPartial = (hours: number) => {
  hoursPartial = hours
}

export const getEpgHoursPartial = () => hoursPartial

/**
 * Keeps one entry whatever the limit: the day that the playing channel will need at its programme's end. The one kept
 * before falls under the limit again.
 */
export const keepEpgCacheDay = (key?: string) => {
  if (key === keptKey) return
  keptKey = key
  checkEpgCacheLimit()
}

/** Whether other days than the kept one stay in the cache. */
export const isEpgCacheOn = () => (limit ?? 0) >= 0

const isComplete = ({ data }: EpgDay) => !data.some(({ notFound, endDate }) => notFound && endDate > getNow())

/**
 * Whether the cache's day will do. That of the playing channel does for longer when nobody looks at the guide: a
 * television that was left on mustn't ask all day for what it knows.
 */
export const isEpgDayCurrent = (key: string, isLook = false) => {
  const day = epgCache[key]
  if (!day) return false
  return Math.abs(getNow() - day.time) <= EPG_DAY_LIFE_MS || (key === keptKey && !isLook && isComplete(day))
}

export const checkEpgCacheLimit = () => {
  const days = Object.entries(epgCache).filter(([key]) => key !== keptKey)
  if (!limit || days.length < limit) return
  days.sort(([, a], [, b]) => a.time - b.time)
  for (const [key] of days.slice(0, days.length - Math.max(limit - 1, 0))) delete epgCache[key]
}

export const clearEpgCacheDays = () => {
  epgCache = {}
}

export const setEpgCacheDays = (days: Record<string, EpgDay>) => {
  Object.assign(epgCache, days)
  checkEpgCacheLimit()
}

/** The programmes of every channel and day that were loaded so far. */
export const getAllCachedPrograms = () => Object.values(epgCache).flatMap(({ data }) => data)
