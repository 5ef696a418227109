import type { RevudaRecordingType, RevudaSeriesRecording } from '../../../service-client/types/recordings'
import { pick } from '../../foundation/utils/pick'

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

export const normalizingSeriesRecord = (recording: RevudaSeriesRecording): NormalizedSeriesRecord =>
  pick(recording, 'id', 'type', 'epgId', 'seriesId', 'channelId', 'updateDate', 'createDate')
