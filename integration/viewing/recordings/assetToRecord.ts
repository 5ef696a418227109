import type {
  RevudaRecording,
  RevudaRecordingStatus,
  RevudaRecordingType,
} from '../../../service-client/types/recordings'
import { getDaysBetweenTwoDate } from '../../foundation/utils/getDaysBetweenTwoDate'
import { pick } from '../../foundation/utils/pick'

/** A recording of one programme. Dates are seconds since 1970. */
export interface NormalizedRecord {
  id?: number
  type?: `${RevudaRecordingType}`
  status?: `${RevudaRecordingStatus}`
  /** The programme. */
  assetId?: number
  createDate?: number
  viewableUntilDate?: number
  /** 0 for today, negative once it is over. */
  expiredInDays?: number
}

export const normalizingRecord = (recording: RevudaRecording): NormalizedRecord => {
  const { viewableUntilDate } = recording
  return {
    ...pick(recording, 'id', 'type', 'status', 'assetId', 'createDate', 'viewableUntilDate'),
    expiredInDays: viewableUntilDate && getDaysBetweenTwoDate(new Date(viewableUntilDate * 1000)),
  }
}

export const assetToRecord = (recording?: RevudaRecording) => recording && normalizingRecord(recording)
