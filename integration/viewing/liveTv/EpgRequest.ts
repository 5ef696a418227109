/** A stretch of the guide. Times are milliseconds since 1970. */
export interface EpgRequest {
  /** The start of a local day, or of a part of it. */
  startTime: number
  endTime: number
  /** The channels. */
  linearIdList: readonly number[]
  /** Shows the mosaic of an event in place of its pictures. */
  loadMosaicPrograms?: boolean
  /** Asks for days anew that are known already. */
  forceUpdate?: boolean
}
