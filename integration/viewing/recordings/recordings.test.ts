/*
 * Checks the recording functions against a scripted service: each test scripts answers by request
 * path, runs a call to its end and compares both the result and the requests that were sent. The
 * service is held in one variable that `start` replaces, so a script has to be started before the
 * call it is meant for. Expected filters are written out in their wire form, which makes a change
 * to a query visible here.
 */
import { lastValueFrom, type Observable } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { getSelfServiceLinks } from '../../catalogue/assets/getSelfServiceLinks'
import { refuse, type Script, startScriptedService } from '../../testing/scriptedService'
import { addRecordingV2, addSeriesRecordingV2 } from './addRecording'
import { assetToRecord } from './assetToRecord'
import { getRecordHistory } from './getRecordHistory'
import { getRecordingById, getRecordingsRecursively, getSingleAndSeriesRecordListV2 } from './getRecordings'
import {
  getAssetRecordingList,
  getRecordingProgram,
  getScheduledRecordingAssetsList,
  getScheduledRecordingProgram,
  getSingleRecordsAssetsV2,
} from './recordingAssets'
import { deleteRecordsList } from './removeRecordings'

/**
 * Takes the last value of a stream. The default lets a stream that completes without a value
 * resolve to 'nothing' instead of rejecting, which the deletion of an empty list relies on.
 */
const ask = <T>(stream: Observable<T>) => lastValueFrom(stream, { defaultValue: 'nothing' as const })
const recording = (id: number, fields: object = {}) => wireObject('RevudaRecording', { id, ...fields })

let service: ReturnType<typeof startScriptedService>
/**
 * Replaces `service`, so expectations made afterwards see the requests of the newest one only.
 */
const start = (script?: Script) => {
  service = startScriptedService(script)
}

beforeEach(() => {
  // Gives tests without a script of their own a fresh service, so no requests are left over from
  // the test before.
  start()
  vi.spyOn(console, 'error').mockReturnValue()
})
// Undoes the silenced console and the fixed clock, which would otherwise reach into the tests that
// follow.
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
  vi.useRealTimers()
})

describe('requests', () => {
  // Spelt out again instead of shared with the code under test, so that an accidental change to
  // the condition fails here.
  const RECORDED = "(and asset_type='recording' start_date <'0' end_date < '-900')"
  const search = { objectType: 'RevudaSearchAssetFilter' }
  const grouped = {
    groupBy: [{ objectType: 'RevudaAssetMetaOrTagGroupBy', value: 'SeriesID' }],
    groupingOptionEqual: 'Include',
  }
  const scheduled = { objectType: 'RevudaScheduledRecordingProgramFilter' }
  // What is sent when the caller names no page: loading everything starts at page 1 with 25 to a
  // page.
  const allPages = { pageIndex: 1, pageSize: 25 }

  // Each row holds a title, the call, the expected filter and the expected pager. The id 4'2 shows
  // the quoting: its apostrophe becomes %27, which gives 4%272.
  it.each<[string, () => Observable<unknown>, object, object]>([
    ['all recordings', () => getAssetRecordingList(), { ...search, wSql: RECORDED }, allPages],
    [
      'a page of them',
      () => getSingleRecordsAssetsV2({ wSql: '(and x)', pageSize: 20, pageIndex: 2 }),
      { ...search, wSql: `(and x ${RECORDED})`, orderBy: 'START_DATE_DESC' },
      { pageIndex: 2, pageSize: 20 },
    ],
    [
      'the recording of a programme',
      () => getRecordingProgram([123], 'epg', false),
      { ...search, wSql: `(and epg_id='123' ${RECORDED})` },
      { pageIndex: 1, pageSize: 1 },
    ],
    [
      'the recordings of a series as one',
      () => getRecordingProgram(["4'2"], 'epg', true, true),
      { ...search, ...grouped, wSql: `(and SeriesID='4%272' ${RECORDED})` },
      { pageIndex: 1, pageSize: 1 },
    ],
    [
      'single programmes to come',
      () => getScheduledRecordingAssetsList(),
      { ...scheduled, recordingTypeEqual: 'single', orderBy: 'START_DATE_ASC' },
      allPages,
    ],
    [
      'programmes of series to come',
      () => getScheduledRecordingAssetsList(undefined, 5, 's'),
      { ...scheduled, recordingTypeEqual: 'series', seriesIdsIn: 's', orderBy: 'START_DATE_ASC' },
      { pageSize: 5 },
    ],
    ['all single programmes', getScheduledRecordingProgram, { ...scheduled, recordingTypeEqual: 'single' }, allPages],
  ])('ask for %s', async (_, call, filter, pager) => {
    await ask(call())
    expect(service.requests).toMatchObject([['asset/list', {}]])
    expect(service.requests[0]?.[1]).toMatchObject({ filter, pager: { objectType: 'RevudaFilterPager', ...pager } })
    // `toMatchObject` overlooks surplus fields, so the names are compared as well. The first row,
    // for example, must send only `objectType` and `wSql`, although its call leaves `orderBy`
    // undefined in the filter. Sorting makes the order of fields irrelevant.
    expect(Object.keys(service.requests[0]?.[1].filter as object).sort()).toEqual(Object.keys(filter).sort())
  })
})

// The page size is 25, so these are the edges: 25 fill one page exactly and must not cause a
// second request, 26 need a second one for a single recording, and 251 need ten full pages and an
// eleventh.
it.each([
  [25, 1],
  [26, 2],
  [251, 11],
])('%i recordings take %i requests', async (total, requests) => {
  start({ 'recording/list': Array.from({ length: total }, (_, id) => recording(id)) })
  const { objects } = await lastValueFrom(getRecordingsRecursively({ statusIn: 'RECORDED' }, 25))
  // Comparing the whole list of ids shows that no recording is lost or repeated and that the pages
  // are joined in order.
  expect(objects.map(({ id }) => id)).toEqual(Array.from({ length: total }, (_, id) => id))
  expect(service.requests).toHaveLength(requests)
})

it('lists series and single recordings, or fails with either', async () => {
  const script: Script = {
    'recording/list': [recording(1, { status: 'RECORDED' })],
    'seriesrecording/list': [wireObject('RevudaSeriesRecording', { id: 2, seriesId: 's' })],
  }
  start(script)
  // A function, so that the second use makes a new call to the service started in between.
  const lists = () => ask(getSingleAndSeriesRecordListV2({ statusIn: 'RECORDED, SCHEDULED' }, 5))
  expect(await lists()).toMatchObject({ series: [{ id: 2, seriesId: 's' }], singles: [{ id: 1, status: 'RECORDED' }] })
  // Only the series list is refused; the single recordings still have their answer, yet the joined
  // result must fail.
  start({ ...script, 'seriesrecording/list': refuse('500') })
  await expect(lists()).rejects.toMatchObject({ code: '500' })
})

describe('recording', () => {
  it('a series gives the episodes that are there already', async () => {
    start({
      'seriesrecording/add': wireObject('RevudaSeriesRecording', { id: 2, seriesId: "s'" }),
      'recording/list': [recording(1)],
    })
    const added = await ask(addSeriesRecordingV2({ type: 'SERIES', epgId: 5, seriesId: "s'" }, 25))
    expect(added).toMatchObject({ series: { id: 2 }, singles: [{ id: 1 }] })
    // The order matters: the series is added first, then its episodes are looked up, with the
    // apostrophe of the id encoded in the condition.
    expect(service.requests).toMatchObject([
      ['seriesrecording/add', { recording: { type: 'SERIES', epgId: 5, seriesId: "s'" } }],
      ['recording/list', { filter: { wSql: "(and SeriesId='s%27')", statusIn: 'RECORDED' } }],
    ])
  })

  it('fails with the service’s code, while a lookup gives the failure as its value', async () => {
    // Both requests are refused, so the two ways of reporting can be compared: adding rejects, the
    // lookup resolves to an error that carries the code.
    start({ 'recording/add': refuse('3042'), 'recording/get': refuse('3039') })
    await expect(ask(addRecordingV2({ assetId: 5 }))).rejects.toMatchObject({ code: '3042' })
    await expect(ask(getRecordingById(5))).resolves.toMatchObject({ code: '3039' })
  })
})

it('deletes what is recorded, stops series, and leaves single recordings to come', async () => {
  start({ 'recording/delete': recording(1), 'seriesrecording/cancel': wireObject('RevudaSeriesRecording', { id: 2 }) })
  // One entry for each case: 3 is single and still to come, so it causes no request and is missing
  // from the result; 2 is a series and is cancelled; 1 is recorded and is deleted.
  const removed = deleteRecordsList([
    { id: 3, status: 'SCHEDULED', type: 'SINGLE' },
    { id: 2, status: 'SCHEDULED', type: 'SERIES' },
    { id: 1, status: 'RECORDED', type: 'SINGLE' },
  ])
  expect(await ask(removed)).toMatchObject([{ id: 2 }, { id: 1 }])
  expect(service.requests).toEqual([
    ['seriesrecording/cancel', { id: 2 }],
    ['recording/delete', { id: 1 }],
  ])
  // With nothing to remove, the stream completes without emitting, hence the default of `ask`.
  expect(await ask(deleteRecordsList([]))).toBe('nothing')
})

it('finds how far recordings were watched', async () => {
  start({ 'assethistory/list': [wireObject('RevudaAssetHistory', { assetId: 4, position: 9 })] })
  expect(await ask(getRecordHistory([4, 5]))).toMatchObject({ position: 9 })
  // The ids travel as one string joined by commas, not as a list.
  expect(service.requests[0]?.[1]).toMatchObject({ filter: { assetIdIn: '4,5', typeIn: '1' } })
})

// Calendar days count, not spans of 24 hours. From 23:50, an end at 0:10 the next day is 20
// minutes away but gives 1, and an end at 0:10 the same day is almost a day past but gives 0.
it.each([
  [0, 0],
  [1, 1],
  [-1, -1],
  [20, 20],
])('a recording that ends %i days from now expires in %i days', (offset, days) => {
  // The clocks change two weeks later, and it is almost midnight.
  vi.useFakeTimers({ now: new Date(2026, 2, 15, 23, 50), toFake: ['Date'] })
  // Months count from 0, so 2 is March, and an offset of 20 runs on into 4 April. The division
  // turns milliseconds into the seconds that the field holds.
  const viewableUntilDate = new Date(2026, 2, 15 + offset, 0, 10).getTime() / 1000
  expect(assetToRecord({ viewableUntilDate } as never)?.expiredInDays).toBe(days)
})

it('reads links that help viewers themselves', async () => {
  const asset = (id: number, fields: object) =>
    wireObject('RevudaMediaAsset', {
      id,
      metas: { in_app_link: wireObject('RevudaStringValue', { value: 'x' }) },
      ...fields,
    })
  // The second asset has no description, which must come out as an empty text and not as
  // undefined.
  start({ 'asset/list': [asset(1, { name: 'Bills', description: 'All of them' }), asset(2, { name: 'Help' })] })
  expect(await ask(getSelfServiceLinks(4))).toEqual([
    { id: 1, name: 'Bills', inAppLink: 'x', link: 'x', description: 'All of them' },
    { id: 2, name: 'Help', inAppLink: 'x', link: 'x', description: '' },
  ])
})
