/*
 * Lets a household record programmes, singly or by series, within its quota. Both ways go through
 * record, which checks the space and then stores recordings in the household's map. Cancelled or
 * deleted recordings stay in that map; they get an end, and their status is worked out from the
 * recording and the current time whenever it is needed. A series recording is a separate entry
 * that is removed for good, while its episodes are found again through their series id.
 */
import { searchAssets } from '../query/searchAssets'
import { splitList } from '../server/params'
import type { ServiceActions, SessionContext } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { type Pager, UNPAGED, wireList, wireObject } from '../server/wireObject'
import type { Recording, SeriesRecording } from '../state/DemoState'
import {
  availableQuota,
  durationOf,
  episodesToRecord,
  keptRecordings,
  recordingStatus,
  seriesIdOf,
  toRecordingAsset,
  viewableUntil,
} from '../state/recordings'
import type { WireAsset } from '../wire'
import { toSearchContext } from './searchContext'

export const householdquota: ServiceActions = {
  get: (_params, { user: { household }, now }) => {
    // A quota of zero is treated like a missing one.
    if (!household?.recordingQuota) throw new ServiceError('3003', 'The household has no recorder')
    return wireObject('RevudaHouseholdQuota', {
      householdId: household.id,
      totalQuota: household.recordingQuota,
      availableQuota: availableQuota(household, now),
    })
  },
}

export const recording: ServiceActions = {
  add: ({ recording }: { recording?: { assetId?: number } }, context) => {
    const programme = findRecordable(recording?.assetId, context)
    // Adding a programme twice returns the kept recording, with no second entry and no more space
    // used.
    const existing = keptRecordings(context.household, context.now).find(kept => kept.programme.id === programme.id)
    const [added] = existing ? [existing] : record([programme], 'SINGLE', context)
    return toRecording(added as Recording, context.now)
  },

  get: ({ id }: { id?: number }, context) => toRecording(findRecording(id, context), context.now),

  list: (
    { filter = {}, pager }: { filter?: { statusIn?: string; wSql?: string; orderBy?: string }; pager?: Pager },
    context,
  ) => {
    const { household, now } = context
    const statuses = splitList(filter.statusIn)
    // With statuses, the search covers the full map, so ended recordings can be asked for too;
    // without them, just the kept ones.
    const recordings = statuses.length
      ? [...household.recordings.values()].filter(recording => statuses.includes(recordingStatus(recording, now)))
      : keptRecordings(household, now)
    // The search works on assets, so the Map leads back to the recordings. Its keys are compared
    // by identity: the lookup below needs the very objects passed in among, and copies would find
    // nothing.
    const byAsset = new Map(recordings.map(recording => [toRecordingAsset(recording), recording]))
    const found = searchAssets(
      { wsql: [filter.wSql], orderBy: filter.orderBy ?? 'START_DATE_DESC', among: [...byAsset.keys()] },
      toSearchContext(context),
    )
    return wireList('RevudaRecordingListResponse', found, pager, asset =>
      toRecording(byAsset.get(asset) as Recording, now),
    )
  },

  // A recording in progress can be cancelled but not deleted; for a finished one it is the
  // reverse.
  cancel: ({ id }: { id?: number }, context) => endRecording(id, ['SCHEDULED', 'RECORDING'], 'CANCELED', context),

  delete: ({ id }: { id?: number }, context) => endRecording(id, ['RECORDED'], 'DELETED', context),
}

export const seriesrecording: ServiceActions = {
  /** Schedules the series' remaining episodes on that channel. */
  add: ({ recording = {} }: { recording?: { epgId?: number; seriesId?: string } }, context) => {
    const { household, catalogue, state, now } = context
    const first = findRecordable(recording.epgId, context)
    const channelId = Number(first.linearAssetId)
    const seriesId = seriesIdOf(first)
    if (!seriesId) throw new ServiceError('3044', `Programme ${first.id} belongs to no series`)
    const existing = [...household.seriesRecordings.values()].find(series => series.seriesId === seriesId)
    // A series that is already being recorded is returned as it is, and no episodes are added.
    if (existing) return toSeriesRecording(existing)

    // This comes before the series is stored, because record throws if space is short; the
    // household is then left without a series entry that has no episodes.
    record(episodesToRecord(first, now, household, catalogue), 'SERIES', context)
    const series = { id: state.nextId(), epgId: first.id, channelId, seriesId, createDate: now, updateDate: now }
    household.seriesRecordings.set(series.id, series)
    return toSeriesRecording(series)
  },

  list: (_params, { household: { seriesRecordings } }) =>
    wireList('RevudaSeriesRecordingListResponse', [...seriesRecordings.values()], UNPAGED, toSeriesRecording),

  /** Finished recordings are kept. */
  cancel: ({ id }: { id?: number }, context) => {
    // The removed entry is still needed for its series id, by which the episodes are found.
    const series = removeSeries(id, context)
    endEpisodes(series, ['SCHEDULED', 'RECORDING'], 'CANCELED', context)
    return toSeriesRecording(series)
  },

  delete: ({ id }: { id?: number }, context) => {
    const series = removeSeries(id, context)
    // Unlike cancel, this also takes episodes that are already recorded.
    endEpisodes(series, ['SCHEDULED', 'RECORDING', 'RECORDED'], 'DELETED', context)
    return toSeriesRecording(series)
  },

  cancelByEpgId: ({ id, epgId }: { id?: number; epgId?: number }, context) => {
    // The series has to exist but stays in place; just the recording of the one programme is
    // ended.
    const series = findSeries(id, context)
    for (const recording of keptRecordings(context.household, context.now))
      if (recording.programme.id === Number(epgId)) recording.end = 'CANCELED'
    return toSeriesRecording(series)
  },
}

const findRecordable = (id: number | undefined, { catalogue }: SessionContext) => {
  const programme = catalogue.programme(Number(id))
  if (!programme) throw new ServiceError('4039', `There is no programme ${id} to record`)
  if (!programme.enableCdvr) throw new ServiceError('3034', `"${programme.name}" can't be recorded`)
  return programme
}

const record = (programmes: WireAsset[], type: Recording['type'], { household, state, now }: SessionContext) => {
  // Space is checked for the whole batch before anything is stored, so it is all or nothing: with
  // 5000 available, two episodes of 3000 need 6000 and neither is recorded. An exact fit passes.
  const needed = programmes.reduce((sum, programme) => sum + durationOf(programme), 0)
  if (needed > availableQuota(household, now)) throw new ServiceError('3042', 'There is no space left for recordings')
  return programmes.map(programme => {
    const recording = { id: state.nextId(), programme, type, createDate: now, updateDate: now }
    household.recordings.set(recording.id, recording)
    return recording
  })
}

const findRecording = (id: number | undefined, { household }: SessionContext) => {
  const recording = household.recordings.get(Number(id))
  if (!recording) throw new ServiceError('3039', `There is no recording ${id}`)
  return recording
}

const endRecording = (id: number | undefined, from: string[], end: 'CANCELED' | 'DELETED', context: SessionContext) => {
  const recording = findRecording(id, context)
  // The status is taken before the change and must be among those in from, so deleting a recording
  // twice fails with 3043.
  const status = recordingStatus(recording, context.now)
  if (!from.includes(status)) throw new ServiceError('3043', `Recording ${id} is ${status}, not ${from.join(' or ')}`)
  Object.assign(recording, { end, updateDate: context.now })
  return toRecording(recording, context.now)
}

const findSeries = (id: number | undefined, { household }: SessionContext) => {
  const series = household.seriesRecordings.get(Number(id))
  if (!series) throw new ServiceError('3048', `There is no series recording ${id}`)
  return series
}

const removeSeries = (id: number | undefined, context: SessionContext) => {
  const series = findSeries(id, context)
  context.household.seriesRecordings.delete(series.id)
  return series
}

const endEpisodes = (
  { seriesId }: SeriesRecording,
  from: string[],
  end: 'CANCELED' | 'DELETED',
  { household, now }: SessionContext,
) => {
  for (const recording of household.recordings.values()) {
    // Recordings made singly are left alone even if they belong to the series.
    const isMeant = recording.type === 'SERIES' && seriesIdOf(recording.programme) === seriesId
    // Episodes in another status are skipped, not refused as in endRecording.
    if (isMeant && from.includes(recordingStatus(recording, now))) Object.assign(recording, { end, updateDate: now })
  }
}

const toRecording = (recording: Recording, now: number) =>
  wireObject('RevudaRecording', {
    id: recording.id,
    assetId: recording.programme.id,
    type: recording.type,
    status: recordingStatus(recording, now),
    createDate: recording.createDate,
    viewableUntilDate: viewableUntil(recording),
  })

const toSeriesRecording = (series: SeriesRecording) =>
  wireObject('RevudaSeriesRecording', { ...series, type: 'SERIES', excludedSeasons: [] })
