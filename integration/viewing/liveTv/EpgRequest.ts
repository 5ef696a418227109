/** A time window of the guide for some channels. Times are milliseconds since 1970. */
export interface EpgRequest {
  /** Local midnight; also part of the cache key. */
  startTime: number
  endTime: number
  linearIdList: readonly number[]
  /** Replaces the programmes of a mosaic event by its mosaic programme. */
  loadMosaicPrograms?: boolean
  /** The viewer looks at the guide, which has to be current. */
  isLook?: boolean
  /** Bypasses the day cache. */
  forceUpdate?: boolean
}
