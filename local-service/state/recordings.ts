import type { WireAsset } from '../wire'
import type { Household, Recording } from './DemoState'

const DAYS_KEPT = 30

export const viewableUntil = ({ programme: { endDate = 0 } }: Recording) => endDate + DAYS_KEPT * 86_400

export const recordingStatus = (recording: Recording, now: number) => {
  const { startDate = 0, endDate = 0 } = recording.programme
  if (recording.end) return recording.end
  if (now < startDate) return 'SCHEDULED'
  if (now < endDate) return 'RECORDING'
  return now < viewableUntil(recording) ? 'RECORDED' : 'DELETED'
}

const KEPT = ['SCHEDULED', 'RECORDING', 'RECORDED']

/** The recordings that take up space. */
export const keptRecordings = ({ recordings }: Household, now: number) =>
  [...recordings.values()].filter(recording => KEPT.includes(recordingStatus(recording, now)))

export const durationOf = ({ startDate = 0, endDate = 0 }: WireAsset) => Math.max(0, endDate - startDate)

/** Seconds of recordings that still fit. */
export const availableQuota = (household: Household, now: number) =>
  keptRecordings(household, now).reduce((free, { programme }) => free - durationOf(programme), household.recordingQuota)

/** A recorded programme as `asset/list` gives it; it keeps the programme's asset id. */
export const toRecordingAsset = (recording: Recording): WireAsset => ({
  ...recording.programme,
  objectType: 'RevudaRecordingAsset',
  recordingId: String(recording.id),
  recordingType: recording.type,
  viewableUntilDate: viewableUntil(recording),
})
