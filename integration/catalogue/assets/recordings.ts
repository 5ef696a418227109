import type { RevudaRecordingStatus, RevudaRecordingType } from '../../../service-client/types/recordings'

/** A recording of one programme. Dates are seconds since 1970. */
export interface NormalizedRecord {
  id?: number
  type?: `${RevudaRecordingType}`
  /** From when it was listed. What it is by now follows from its programme's times. */
  status?: `${RevudaRecordingStatus}`
  /** The programme. */
  assetId?: number
  createDate?: number
  viewableUntilDate?: number
  /** 0 for today, negative once it is over. */
  expiredInDays?: number
  /** How many recordings its series has, when it comes from a list grouped by series. */
  totalRecordedEpisodes?: number
}

/** The order to record a series. Dates are seconds since 1970. */
export interface NormalizedSeriesRecord {
  id?: number
  type?: `${RevudaRecordingType}`
  /** The programme that it was ordered at. */
  epgId?: number
  seriesId?: string
  channelId?: number
  updateDate?: number
  createDate?: number
}
