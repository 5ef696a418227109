import { UNCOUNTED } from '../catalogue/describeBroadcast'
import type { Catalogue, WireAsset } from '../wire'
import type { Household, Recording } from './DemoState'

/** Short enough for the demo household's oldest recording to expire soon. */
const DAYS_KEPT = 10

export const viewableUntil = ({ programme: { endDate = 0 } }: Recording) => endDate + DAYS_KEPT * 86_400

export const recordingStatus = (recording: Recording, now: number) => {
  const { startDate = 0, endDate = 0 } = recording.programme
  if (recording.end) return recording.end
  if (now < startDate) return 'SCHEDULED'
  if (now < endDate) return 'RECORDING'
  return now < viewableUntil(recording) ? 'RECORDED' : 'DELETED'
}

const KEPT_STATUSES = ['SCHEDULED', 'RECORDING', 'RECORDED']

/** The recordings that take up space. */
export const keptRecordings = ({ recordings }: Household, now: number) =>
  [...recordings.values()].filter(recording => KEPT_STATUSES.includes(recordingStatus(recording, now)))

export const durationOf = ({ startDate = 0, endDate = 0 }: WireAsset) => Math.max(0, endDate - startDate)

/** Seconds of recordings that still fit. */
export const availableQuota = (household: Household, now: number) =>
  keptRecordings(household, now).reduce((free, { programme }) => free - durationOf(programme), household.recordingQuota)

export const seriesIdOf = ({ metas }: WireAsset) => String(metas.SeriesID?.value ?? '')

/** Repeats of an episode share it. */
const episodeKey = (programme: WireAsset) => {
  const { SeasonNumber, EpisodeNumber } = programme.metas
  const isCounted = EpisodeNumber && EpisodeNumber.value !== UNCOUNTED
  return isCounted ? `${seriesIdOf(programme)} ${SeasonNumber?.value} ${EpisodeNumber.value}` : programme.id
}

/** The broadcasts of a programme's series on its channel that end after `since`, without repeats. */
export const episodesToRecord = (
  programme: WireAsset,
  since: number,
  household: Household,
  catalogue: Catalogue,
): WireAsset[] => {
  const known = new Set(keptRecordings(household, since).map(({ programme }) => episodeKey(programme)))
  return catalogue.programmes(Number(programme.linearAssetId)).filter(candidate => {
    if (Number(candidate.endDate) <= since || seriesIdOf(candidate) !== seriesIdOf(programme)) return false
    const key = episodeKey(candidate)
    const isNew = !known.has(key)
    known.add(key)
    return isNew
  })
}

/** A recorded programme as `asset/list` gives it; it keeps the programme's asset id. */
export const toRecordingAsset = (recording: Recording): WireAsset => ({
  ...recording.programme,
  objectType: 'RevudaRecordingAsset',
  recordingId: String(recording.id),
  recordingType: recording.type,
  viewableUntilDate: viewableUntil(recording),
})
