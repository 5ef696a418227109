/*
 * Fills a household's recorder from the catalogue's guide, with times relative to `now`. Single
 * programmes are found by channel index and time or by a test, and go through `record`, which
 * skips what is missing or may not be recorded. The series comes last, because `episodesToRecord`
 * leaves out episodes that the household already keeps.
 */
import { clockTime, startOfDay } from '../catalogue/calendar'
import { firstTag } from '../catalogue/wireValues'
import type { Catalogue, WireAsset } from '../wire'
import type { DemoState, Household, Recording } from './DemoState'
import { episodesToRecord, seriesIdOf } from './recordings'

const DAY = 86_400

/** Evening programmes to record: days from today, and the channel's index. */
const EVENINGS = [
  [-6, 0],
  [-5, 1],
  [-4, 2],
  [-3, 0],
  [-2, 4],
  [-1, 1],
  [1, 2],
  [2, 0],
] as const

/** A daily series of the third channel. */
const SERIES = 'kestrel-hill'

/** Adds demo recordings: one in every state, a series, and a film that needs the parental PIN. */
export const recordSomething = (catalogue: Catalogue, household: Household, now: number, state: DemoState) => {
  const record = (programme: WireAsset | undefined, details: Partial<Recording> = {}) => {
    if (!programme?.enableCdvr) return
    const id = state.nextId()
    // Two days before the start, or before now if the programme is still to come, so the creation
    // date is never in the future.
    const createDate = Math.min(now, programme.startDate ?? now) - 2 * DAY
    household.recordings.set(id, { id, programme, type: 'SINGLE', createDate, updateDate: createDate, ...details })
  }
  const find = (place: number, test: (programme: Required<WireAsset>) => boolean) => {
    const channel = catalogue.channels[place]
    return channel && (catalogue.programmes(channel.id) as Required<WireAsset>[]).find(test)
  }
  const onAir = (place: number, time: number) =>
    find(place, ({ startDate, endDate }) => startDate <= time && endDate > time)
  const evening = (days: number) => clockTime(startOfDay(new Date(now * 1000), days), 21 * 60)

  for (const [days, place] of EVENINGS) record(onAir(place, evening(days)))
  record(onAir(0, now))
  // The final status takes precedence over the time, which would otherwise make this a finished
  // recording.
  record(onAir(5, evening(-3)), { end: 'FAILED' })

  const since = now - 5 * DAY
  // A programme without a rating gives NaN here, which is never at least 16.
  record(find(15, programme => programme.startDate > since && Number(firstTag(programme, 'ParentalRating')) >= 16))
  const first = find(2, programme => programme.startDate > since && seriesIdOf(programme) === SERIES)
  // Without a matching episode, neither the series rule nor its recordings are added.
  if (!first) return
  for (const episode of episodesToRecord(first, since, household, catalogue)) record(episode, { type: 'SERIES' })
  const id = state.nextId()
  const [epgId, channelId] = [first.id, Number(first.linearAssetId)]
  household.seriesRecordings.set(id, { id, epgId, channelId, seriesId: SERIES, createDate: since, updateDate: since })
}
