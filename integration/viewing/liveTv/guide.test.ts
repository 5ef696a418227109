/*
 * Checks the live guide by running the loaders against a scripted service and comparing the
 * listings, the queries sent and what the day cache holds. Each test scripts its answers with
 * start, loads through load or ask, and often moves the clock and loads again to see whether
 * another request goes out. The cache, its limit, the clock and the current service are shared by
 * the tests, so beforeEach resets them. Later tests cover mosaics, gaps around a moment and the
 * limit on cached days.
 */
import { lastValueFrom, NEVER, type Observable, of, Subject } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { cacheToPersist } from '../../catalogue/caches/cacheToPersist'
import {
  checkEpgCacheLimit,
  clearEpgCacheDays,
  EPG_PREFIX,
  getAllCachedPrograms,
  keepEpgCacheDay,
  setEpgCacheDays,
  setEpgLimitCache,
} from '../../catalogue/caches/epgCache'
import { vordalGetLocalCache } from '../../foundation/cache/localCache'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { endOfDay, startOfDay } from '../../foundation/utils/time'
import { refuse, type Script, startScriptedService } from '../../testing/scriptedService'
import { getCurrentProgramByLinearList } from './getCurrentProgramByLinearList'
import { getEpgDataV2, toEpgDayKey } from './getEpgDataV2'
import { findNotFoundForLinearIdList } from './notFoundProgram'

/**
 * Turns a stream that ends without a value into 'nothing'; without the default, lastValueFrom
 * would reject and a cancelled load would look like a failed one.
 */
const ask = <T>(stream: Observable<T>) => lastValueFrom(stream, { defaultValue: 'nothing' as const })
const HOUR = 3_600_000
const MINUTE = 60_000

/**
 * Months count from zero here. The hour is 15, so a programme is on air when it spans hour 15 of
 * the day.
 */
const now = new Date(2026, 2, 10, 15).getTime()
const today = startOfDay(now)
const at = (hours: number) => today + hours * HOUR

/**
 * Takes its times in hours from the start of today, so -1 is 23:00 yesterday and 25 is 1:00
 * tomorrow. The record itself holds seconds, hence the division by 1000. The name is the start
 * hour, which makes listings readable, and the extra fields come last so that a test can override
 * any of the others.
 */
const programme = (linearAssetId: number, from: number, to: number, fields: object = {}) =>
  wireObject('RevudaProgramAsset', {
    id: Math.round(linearAssetId * 1000 + from),
    type: 0,
    name: `${from}`,
    linearAssetId,
    startDate: at(from) / 1000,
    endDate: at(to) / 1000,
    ...fields,
  })

/**
 * Holds the service started last. A test that calls start again therefore counts requests from
 * zero.
 */
let service: ReturnType<typeof startScriptedService>
const start = (script: Script = {}) => {
  service = startScriptedService(script)
}
const queries = () => service.requests.map(([, { filter }]) => (filter as { wSql: string }).wSql)

/**
 * The parameters after the request, so that load can pass them on by position.
 */
type Options = Parameters<typeof getEpgDataV2> extends [unknown, ...infer Rest] ? Rest : never

/**
 * Renders each programme as 'channel: title from-to' in hours of today, rounded to two decimals,
 * with '-' for a gap. A start half a minute after 12 is 12.0083 and shows as 12.01.
 */
const load = async (linearIdList: number[], options: Options = [], fields = {}) => {
  const request = { startTime: today, endTime: endOfDay(now), linearIdList, ...fields }
  const list = await ask(getEpgDataV2(request, ...options))
  if (list === 'nothing') return list
  return list.map(({ title, linearAssetId, startDate, endDate }) => {
    const hours = (time: number) => Math.round(((time - today) / HOUR) * 100) / 100
    return `${linearAssetId}: ${title === 'notFoundProgram' ? '-' : title} ${hours(startDate)}-${hours(endDate)}`
  })
}

beforeEach(() => {
  // Only Date is faked. Real timers keep running, so promises and streams settle as usual while
  // setSystemTime moves the clock.
  vi.useFakeTimers({ now, toFake: ['Date'] })
  vi.spyOn(console, 'error').mockReturnValue()
  start()
  clearEpgCacheDays()
  // The limit outlives a test too, so the one set by the last test here has to be undone.
  setEpgLimitCache()
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

describe('a day of the guide', () => {
  it('has no gaps and no overlaps, and is loaded once', async () => {
    // The answer for channel 1 is out of order and overlaps itself on purpose: sorting and
    // trimming happen after the search.
    start({
      'asset/list': ({ filter }) => [
        ...(filter.wSql.includes("'1") ? [programme(1, 20, 25), programme(1, -1, 10.5), programme(1, 10, 16.5)] : []),
        // Half a minute later than the one before it.
        ...(filter.wSql.includes("2'") ? [programme(2, 0, 12), programme(2, 12 + 30 / 3600, 23.5)] : []),
      ],
    })
    // The first programme ran to 10.5 but is cut where the next one starts, at 10. The hole from
    // 16.5 to 20 becomes a piece of three hours and a rest of half an hour. Programmes that cross
    // midnight keep their own times.
    const first = ['1: -1 -1-10', '1: 10 10-16.5', '1: - 16.5-19.5', '1: - 19.5-20', '1: 20 20-25']
    expect(await load([1])).toEqual(first)
    // Channel 1 comes first although it was asked for last, because cached channels precede loaded
    // ones. The hole of half a minute gets no filler.
    expect(await load([2, 1])).toEqual([...first, '2: 0 0-12', `2: ${12 + 30 / 3600} 12.01-23.5`, '2: - 23.5-23.98'])
    // Both channels are cached by now, so the order is that of the request, and no search is made.
    expect(await load([2, 1], [true])).toEqual([`2: ${12 + 30 / 3600} 12.01-23.5`, '1: 10 10-16.5'])
    const [from, to] = [today / 1000, endOfDay(now) / 1000]
    const window = `(or ( and start_date <= '${from}' end_date  >= '${from}') ( and start_date >= '${from}' start_date  <= '${to}'))`
    expect(queries()).toEqual([
      `(and linear_media_id:'1' ${window} asset_type='epg' auto_fill= true)`,
      `(and linear_media_id:'2' ${window} asset_type='epg' auto_fill= true)`,
    ])
    // Fillers are cached like programmes: five entries for channel 1 and three for channel 2.
    expect(getAllCachedPrograms()).toHaveLength(8)
    // A forced update counts both channels as missing but asks for them in one search, so the
    // total rises from two to three.
    await load([2, 1], [], { forceUpdate: true })
    expect(queries()).toHaveLength(3)
  })

  // A type that isn't a finite number fails canBeShown, and so does an end of 1, which lies long
  // before the start. Only that programme is dropped; its neighbours keep their times.
  it.each([{ type: null }, { type: 'film' }, { startDate: null }, { endDate: null }, { endDate: 1 }])(
    'has a gap in the place of a programme with %j',
    async fields => {
      start({ 'asset/list': [programme(1, 0, 12), programme(1, 12, 14, fields), programme(1, 14, 24)] })
      expect(await load([1])).toEqual(['1: 0 0-12', '1: - 12-14', '1: 14 14-24'])
    },
  )

  it('is made of pieces where nothing is known', async () => {
    // The default script has no programmes, so the day is all filler: pieces of three hours, the
    // last one cut about a minute before midnight.
    const pieces = await load([1])
    expect(pieces).toHaveLength(8)
    expect(pieces.at(-1)).toBe('1: - 21-23.98')
  })

  // Seven days back are included. Today is the first of the seven days forward, so offset 6 is the
  // last that is loaded, and 7 gives an empty list without a request.
  it.each([
    [-7, 1],
    [-8, 0],
    [6, 1],
    [7, 0],
  ])('%i days from today takes %i requests', async (offset, requests) => {
    await load([1], [], { startTime: startOfDay(now, offset), endTime: endOfDay(now, offset) })
    expect(service.requests).toHaveLength(requests)
  })

  it('is not kept when only a part of it was asked for, nor when the load is cancelled or fails', async () => {
    start({ 'asset/list': [programme(1, 14, 16), programme(1, 16, 17)] })
    // Asks only for what is on air, so the query has the moment in place of the window. Such a
    // result must not enter the cache as a whole day.
    const current = getCurrentProgramByLinearList({ linearIdList: [3, 1], liveTimestamp: now, allDayEpg: false })
    expect((await lastValueFrom(current)).map(({ title }) => title)).toEqual(['14'])
    expect(queries()).toEqual([
      `(and linear_media_id:'1,3'  end_date >= '${now / 1000}' start_date <= '${now / 1000}' asset_type='epg' auto_fill= true)`,
    ])
    // This signal fires on subscription, so the stream ends before the cache lookup can lead to a
    // search.
    expect(await load([1], [false, now, true, of(1)])).toBe('nothing')

    start({ 'asset/list': refuse('500') })
    expect(await load([1])).toEqual([])
    // The last option makes the failure reach the caller; the load before it swallowed the same
    // error and gave an empty list.
    await expect(load([1], [false, now, true, NEVER, 7, 7, true])).rejects.toMatchObject({ code: '500' })
    expect(getAllCachedPrograms()).toEqual([])
  })

  it('is loaded again after some hours, and if that fails, the old one still tells what is on air', async () => {
    start({ 'asset/list': [programme(1, 0, 24)] })
    await load([1])
    // Four hours are more than a cached day lives, so the next load has to search again.
    vi.setSystemTime(now + 4 * HOUR)
    start({ 'asset/list': refuse('500') })
    const onAir = [true, now + 4 * HOUR, false, NEVER, 7, 7, true] satisfies Options
    expect(await load([1], onAir)).toEqual(['1: 0 0-24'])
    // Channel 2 was never loaded. The old days help only when they cover all missing channels, so
    // the error comes through although channel 1 is known.
    await expect(load([1, 2], onAir)).rejects.toMatchObject({ code: '500' })
    start({ 'asset/list': [programme(1, 0, 24, { name: 'Corrected' })] })
    expect(await load([1])).toEqual(['1: Corrected 0-24'])
  })

  // An empty answer keeps the known day but gives it only a few more minutes, so an hour later
  // there is a third request. A real answer replaces the day with a fresh one, which is still
  // current after that hour.
  it.each([
    { what: 'nothing', found: [], known: ['1: 0 0-19', '1: 19 19-24'], requests: 3 },
    { what: 'something else', found: [programme(1, 0, 24)], known: ['1: 0 0-24'], requests: 2 },
  ])('is $known, after $requests requests, when a later search finds $what', async ({ found, known, requests }) => {
    // The script reads this variable at each request, so the answer can change while the same
    // service goes on counting.
    let answer = [programme(1, 0, 19), programme(1, 19, 24)]
    start({ 'asset/list': () => answer })
    await load([1])
    vi.setSystemTime(now + 4 * HOUR)
    answer = found
    expect(await load([1])).toEqual(known)
    await load([1])
    // The load just before made no request: even after an empty answer the day counts as current
    // for a few minutes.
    expect(service.requests).toHaveLength(2)
    vi.setSystemTime(now + 5 * HOUR)
    await load([1])
    expect(service.requests).toHaveLength(requests)
  })

  it.each([
    { is: 'complete', to: 24, isLook: false, requests: 1 },
    { is: 'complete, but looked at', to: 24, isLook: true, requests: 2 },
    { is: 'without its evening', to: 21, isLook: false, requests: 2 },
  ])('of the playing channel that is $is takes $requests requests in some hours', async ({ to, isLook, requests }) => {
    start({ 'asset/list': [programme(1, 0, to)] })
    // Marks the day of the playing channel. Such a day outlives the usual age if it is complete,
    // unless the request sets isLook.
    keepEpgCacheDay(toEpgDayKey(1, { startTime: today }))
    await load([1])
    vi.setSystemTime(now + 4 * HOUR)
    await load([1], [], { isLook })
    expect(service.requests).toHaveLength(requests)
  })

  it('can be cancelled while it loads', async () => {
    const cancel = new Subject()
    start({
      'asset/list': () => {
        // Fires when the request is already out but its answer isn't back, so the result is
        // dropped before it reaches the cache.
        cancel.next(1)
        return [programme(1, 14, 16)]
      },
    })
    expect(await load([1], [false, now, true, cancel])).toBe('nothing')
    expect(getAllCachedPrograms()).toEqual([])
  })

  it('keeps a programme that covers the whole day', async () => {
    // The first programme ended 25 hours before today and is filtered out; the second spans the
    // day and isn't trimmed to it.
    start({ 'asset/list': [programme(1, -30, -25), programme(1, -2, 27)] })
    expect(await load([1])).toEqual(['1: -2 -2-27'])
  })

  it.each([
    { what: 'today is persisted', ttl: HOUR, offset: 0, requests: 1 },
    { what: 'a past day is not persisted', ttl: HOUR, offset: -1, requests: 2 },
    { what: 'nothing is persisted without a lifetime', ttl: 0, offset: 0, requests: 2 },
  ])('$what', async ({ ttl, offset, requests }) => {
    // Runs from yesterday's midnight to today's end, so both days under test give the same
    // listing.
    start({ 'asset/list': [programme(1, -24, 24)] })
    qelUpdateConfig({ persistCachingTtl: ttl })
    const day = { startTime: startOfDay(now, offset), endTime: endOfDay(now, offset) }
    await load([1], [], day)
    await cacheToPersist()
    // Memory must be emptied after persisting. The second load then avoids a request only if it
    // finds the persisted day.
    clearEpgCacheDays()
    expect(await load([1], [], day)).toEqual(['1: -24 -24-24'])
    expect(service.requests).toHaveLength(requests)
  })

  it.each([0, HOUR])('removes a past day that an earlier run persisted, with a lifetime of %i', async ttl => {
    const key = `${EPG_PREFIX}${startOfDay(now, -3)}_1`
    vordalGetLocalCache().setItem(key, { id: 1, time: 0, data: [] })
    qelUpdateConfig({ persistCachingTtl: ttl })
    await cacheToPersist()
    expect(vordalGetLocalCache().getItem(key)).toBeNull()
  })
})

it('shows a mosaic in place of each programme of its event', async () => {
  const tags = (...values: string[]) => ({
    MosaicInfo: wireObject('RevudaMultilingualStringValueArray', {
      objects: values.map(value => wireObject('RevudaMultilingualStringValue', { value })),
    }),
  })
  const metas = { IsMosaicEvent: wireObject('RevudaStringValue', { value: '1' }) }
  const picture = { metas, tags: tags('video', 'MosaicProgramExternalId=m1') }
  // Two searches arrive: one for the programmes of the channels, then one for the mosaic, known by
  // the meta name in its query.
  start({
    'asset/list': ({ filter }) =>
      filter.wSql.includes('IsMosaicEvent')
        ? [programme(9, 12, 24, { externalId: 'm1', name: 'All at once', metas, tags: tags('mosaic') })]
        : [programme(1, 12, 24, picture), programme(2, 12, 24, picture), programme(2, 0, 12)],
  })
  expect(await load([1, 2], [true], { loadMosaicPrograms: true })).toEqual([
    '9: All at once 12-24',
    '9: All at once 12-24',
  ])
  // The copies carry channel 9, yet they are cached under channels 1 and 2, because grouping goes
  // by the replaced programme. Entries without one are left out here.
  expect(
    getAllCachedPrograms().flatMap(({ mosaicInfo, permanentProgram }) =>
      permanentProgram ? [[mosaicInfo.sourceLinearAssetId, permanentProgram.linearAssetId]] : [],
    ),
  ).toEqual([
    [1, 1],
    [2, 2],
  ])
})

it('finds the gap around a moment', async () => {
  // Only the search backwards finds something. The gap starts where that programme ends and, with
  // nothing after it, runs to the far future; its id adds 12 * 10,000 to that end.
  start({
    'asset/list': ({ filter }) => (filter.orderBy === 'START_DATE_DESC' ? [programme(1, 2, 3)] : []),
  })
  const [gap] = await lastValueFrom(findNotFoundForLinearIdList([12], now))
  expect(gap).toMatchObject({
    notFound: true,
    linearAssetId: 12,
    startDate: at(3),
    endDate: 10 ** 15,
    id: 10 ** 15 + 120_000,
  })
})

it('finds the gaps of all channels but the one whose lookup fails', async () => {
  start({ 'asset/list': ({ filter }) => (filter.wSql.includes("id:'12'") ? refuse() : []) })
  // The failed lookup ends without a value; it is collected as an empty list, so the join still
  // gives the other two.
  expect(await ask(findNotFoundForLinearIdList([11, 12, 13], now))).toMatchObject([
    { linearAssetId: 11 },
    { linearAssetId: 13 },
  ])
  expect(await ask(findNotFoundForLinearIdList([], now))).toEqual([])
})

// The limit itself is excluded: 3 keeps two days, the ones with the latest times. Zero or no limit
// keeps all, a negative one keeps none.
it.each([
  [3, ['c', 'd']],
  [-1, []],
  [0, ['a', 'b', 'c', 'd']],
  [undefined, ['a', 'b', 'c', 'd']],
])('keeps fewer than %s days, the latest', (limit, kept) => {
  const day = (minutes: number, title: string) => ({ id: 1, time: minutes * MINUTE, data: [{ title }] }) as never
  // Inserted out of order, so that the time decides what is kept and not the position.
  setEpgCacheDays({ d: day(40, 'd'), a: day(10, 'a'), c: day(30, 'c'), b: day(20, 'b') })
  setEpgLimitCache(limit)
  checkEpgCacheLimit()
  expect(
    getAllCachedPrograms()
      .map(({ title }) => title)
      .sort(),
  ).toEqual(kept)
})
