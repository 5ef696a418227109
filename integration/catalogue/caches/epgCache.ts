import { CACHING_PREFIX } from '../../foundation/cache/cacheKeys'
import type { NormalizedProgram } from '../assets/assetToProgram'

/** What one channel shows on one day, without gaps. */
export interface EpgDay {
  data: NormalizedProgram[]
  /** When it was loaded, in milliseconds since 1970. */
  time: number
  /** The channel's. */
  id: number
}

export const EPG_PREFIX = `${CACHING_PREFIX}channel_`

export let epgCache: Record<string, EpgDay> = {}

let limit: number | undefined
let hoursPartial = 24

/** At how many days, counting each channel's, the oldest ones go. Without a number all stay, below 0 none does. */
export const setEpgLimitCache = (days?: number) => {
  limit = days
  return days
}

/** How many hours of the guide are loaded at once. */
export const setEpgHoursPartial = (hours: number) => {
  hoursPartial = hours
}

export const getEpgHoursPartial = () => hoursPartial

export const checkEpgCacheLimit = () => {
  const days = Object.entries(epgCache)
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
