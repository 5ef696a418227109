/*
 * Reduces the service's recording to a fixed set of fields and adds the number of days until it
 * expires.
 */
import type { RevudaRecording } from '../../../service-client/types/recordings'
import type { NormalizedRecord } from '../../catalogue/assets/recordings'
import { getDaysBetweenTwoDate } from '../../foundation/utils/getDaysBetweenTwoDate'
import { pick } from '../../foundation/utils/pick'

/**
 * The date is in seconds while `Date` takes milliseconds, hence the factor 1000. Without a date,
 * `expiredInDays` stays undefined.
 */
export const normalizingRecord = (recording: RevudaRecording): NormalizedRecord => {
  const { viewableUntilDate } = recording
  return {
    ...pick(recording, 'id', 'type', 'status', 'assetId', 'createDate', 'viewableUntilDate'),
    expiredInDays: viewableUntilDate && getDaysBetweenTwoDate(new Date(viewableUntilDate * 1000)),
  }
}

export const assetToRecord = (recording?: RevudaRecording) => recording && normalizingRecord(recording)
