import type { RevudaRecording, RevudaRecordingStatus, RevudaRecordingType } from '../../service-client/types/recordings'
import { getDaysBetweenTwoDate } from '../utils/getDaysBetweenTwoDate'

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

export const normalizingRecord = ({
  id,
  type,
  status,
  assetId,
  createDate,
  viewableUntilDate,
}: RevudaRecording): NormalizedRecord => ({
  id,
  type,
  status,
  assetId,
  createDate,
  viewableUntilDate,
  expiredInDays: viewableUntilDate && getDaysBetweenTwoDate(new Date(viewableUntilDate * 1000)),
})

export const assetToRecord = (recording?: RevudaRecording) => recording && normalizingRecord(recording)
