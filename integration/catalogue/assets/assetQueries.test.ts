/*
 * Runs the asset queries against a scripted service and checks the requests they send and the
 * values they give back. Before each test the service starts without a script and the channel and
 * favourite caches are emptied. A test that needs certain answers calls `start` again, which
 * replaces the shared `service` that `filters` and `pages` read from. Tables of cases cover query
 * texts, request parameters and calls that need no request; the tests after them cover paging,
 * failures, caching and the shaping of counts.
 */
import { lastValueFrom, type Observable, toArray } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { refuse, type Script, startScriptedService } from '../../testing/scriptedService'
import { clearChannelCache } from '../caches/channelCache'
import { clearFavoriteCache } from '../caches/favoriteCache'
import { addChannelStats } from './addChannelStats'
import { addBookmark, getBookmarks } from './bookmarks'
import { addFavorite, getAssetFavoriteList } from './favorites'
import { getAssetById, getAssetByIdOrExternalId } from './getAssetById'
import { getAssetHistory, getAssetHistoryList, getAssetHistoryListRecursively } from './getAssetHistory'
import { getAssetHistoryNextEpisode } from './getAssetHistoryNextEpisode'
import { getAssetListByAssetType } from './getAssetListByAssetType'
import { getAssetByCategoryId, getAssetsByCategoryIds } from './getAssetsByCategoryIds'
import { getAssetsByChannelId } from './getAssetsByChannelId'
import { getAssetsByExternalIds } from './getAssetsByExternalIds'
import { getAssetsByMediaType, getAssetsIdBySearchFilter } from './getAssetsByFilter'
import { getAssetListByEpgIds, getAssetsByIdList } from './getAssetsByIdList'
import { getAssetsRecursively } from './getAssetsRecursively'
import { getLogoAsset } from './getLogoAsset'
import { getMediaAssetsByAssetHistory } from './getMediaAssetsByAssetHistory'
import { getLinearById, getMediaAssetsByIdList } from './getMediaAssetsByIdList'
import { getMosaicProgramAssetByExternalId } from './getMosaicProgramAssetByExternalId'
import { getSeriesAsset } from './getSeriesAsset'
import { getTvChannels } from './getTvChannels'
import { getChannelLogoList, getSeasonsList } from './seriesGroups'

/**
 * `lastValueFrom` rejects when a stream ends without a value. The default turns that into
 * 'nothing', so a test can tell an empty stream from a failed one.
 */
const ask = <T>(stream: Observable<T>) => lastValueFrom(stream, { defaultValue: 'nothing' as const })

const asset = (id: number, type = 601, kind: 'RevudaMediaAsset' | 'RevudaLiveAsset' = 'RevudaMediaAsset') =>
  wireObject(kind, { id, type, name: `Asset ${id}` })
/**
 * Ids count up from 1, so the order of a joined list can be checked by its ids alone.
 */
const films = (count: number) => Array.from({ length: count }, (_, index) => asset(index + 1))

/**
 * Assigned anew by each `start`, so the helpers below see only the requests made since the latest
 * one.
 */
let service: ReturnType<typeof startScriptedService>
const start = (script?: Script) => {
  service = startScriptedService(script)
}
const filters = () => service.requests.map(([, { filter }]) => filter as Record<string, unknown>)
/**
 * Gives undefined for a request that has no pager.
 */
const pages = () => service.requests.map(([, { pager }]) => (pager as { pageIndex: number } | undefined)?.pageIndex)

// Answers remembered by one test would otherwise spare requests that the next one counts.
beforeEach(async () => {
  start()
  clearChannelCache()
  await clearFavoriteCache()
  // Keeps the failures provoked here out of the test output; `afterEach` puts the real methods
  // back.
  for (const level of ['error', 'warn'] as const) vi.spyOn(console, level).mockReturnValue()
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

describe('query texts', () => {
  // A query handed in by the caller. The expected texts show that a function's own clause goes
  // inside its closing bracket: `(and a='1')` becomes `(and a='1' (and asset_type=600))`. They
  // also show how values are treated: in a list of programme ids, `2' or x='1` shrinks to `2orx1`,
  // while the series id `s"1` is escaped to `s%221`.
  const BASE = "(and a='1')"
  it.each<[string, () => Observable<unknown>, string]>([
    ['assets by id', () => getAssetsByIdList([1, 2], BASE), "(and a='1' (or media_id='1' media_id='2' ))"],
    [
      'assets of a history',
      () =>
        getMediaAssetsByAssetHistory(
          [
            { assetId: 1, assetType: 'epg' },
            { assetId: 2, assetType: 'media' },
          ],
          BASE,
        ),
      "(and a='1' (or epg_id='1' media_id='2' ))",
    ],
    ['assets of no history', () => getMediaAssetsByAssetHistory([]), '(or  )'],
    ['the asset of a category', () => getAssetByCategoryId(5), "CategoryId='5'"],
    [
      'the assets of categories',
      () => getAssetsByCategoryIds([5, 6]),
      "(and (or CategoryId = '5' CategoryId = '6' )(or ))",
    ],
    ['channels', () => getTvChannels(1, BASE), "(and a='1' (and asset_type=600))"],
    ['programmes by id', () => getAssetListByEpgIds([1, "2' or x='1"], BASE), "(and a='1' (and epg_id: 1,2orx1))"],
    ['what was shown', () => getAssetListByAssetType(603), "(and asset_type='603' start_date <'0' end_date < '0')"],
    ['one media type', () => getAssetsByMediaType('600'), "(and asset_type='600')"],
    ['assets by external id', () => getAssetsByExternalIds(['a', "b'"]), "(or externalId='a' externalId='b%27')"],
    ['assets by no external id', () => getAssetsByExternalIds([]), '(or )'],
    ['a series', () => getSeriesAsset('s"1'), "(and SeriesID = 's%221' asset_type = '602')"],
    [
      'a mosaic',
      () => getMosaicProgramAssetByExternalId('x'),
      "(and IsMosaicEvent='1' MosaicInfo='mosaic' externalId='x')",
    ],
    ['the logo', () => getLogoAsset(), "(and asset_type='607' ExternalProvider='appMainLogo')"],
    [
      'seasons of programmes',
      () => getSeasonsList('s'),
      "(and SeriesID = 's' asset_type = 'epg' (or start_date>'-604800' Popular='1'))",
    ],
    ['seasons of episodes', () => getSeasonsList('s', 603), "(and SeriesID = 's' asset_type = '603')"],
    ['channels of a series', () => getChannelLogoList('s'), "(and SeriesID = 's')"],
  ])('find %s', async (_, call, wSql) => {
    // Rows hold functions rather than streams, because the table is built before `beforeEach` has
    // started a service.
    await ask(call())
    // Comparing the whole list also proves that exactly one request was sent.
    expect(filters().map(filter => filter.wSql)).toEqual([wSql])
  })
})

// The rows also pin down defaults: a history asked for with `pageSize` 0 gets pages of 25, while a
// size of 5 and page 2 are passed on unchanged, and the order 'NAME' is sent as 'NAME_ASC'.
describe('requests', () => {
  // `toMatchObject` compares arrays by length too, so this profile must be the only one in the
  // request.
  const relatedProfile = (name: string, filter: string) => [
    { objectType: 'RevudaDetachedResponseProfile', name, filter: { objectType: filter } },
  ]
  // Expected even where the caller names no `groupBy`, as in the rows that ask only for ids.
  const GROUPED = relatedProfile('group_result', 'RevudaAggregationCountFilter')
  // What the plain string 'SeriesID' has to become in the filter.
  const groupBy = [{ objectType: 'RevudaAssetMetaOrTagGroupBy', value: 'SeriesID' }]

  it.each<[string, () => Observable<unknown>, object]>([
    [
      'a collection by name',
      () => getAssetsByChannelId({ channelId: 3, orderBy: 'NAME' }),
      {
        filter: { objectType: 'RevudaChannelFilter', idEqual: 3, orderBy: 'NAME_ASC' },
        pager: { pageIndex: 1, pageSize: 25 },
      },
    ],
    [
      'a collection by a meta, in groups',
      () => getAssetsByChannelId({ channelId: 3, orderBy: 'Year', orderMeta: 'META_DESC', groupBy: 'SeriesID' }),
      {
        filter: { groupBy, dynamicOrderBy: { name: 'Year', orderBy: 'META_DESC' } },
        responseProfile: { objectType: 'RevudaOnDemandResponseProfile', relatedProfiles: GROUPED },
      },
    ],
    [
      'only ids',
      () => getAssetsIdBySearchFilter('x', 500),
      {
        pager: { pageIndex: 1, pageSize: 500 },
        responseProfile: { retrievedProperties: 'id', relatedProfiles: GROUPED },
      },
    ],
    [
      'the ids of a collection’s channels, in one page',
      () => getTvChannels(3),
      {
        pager: { pageIndex: 1, pageSize: 500 },
        responseProfile: { retrievedProperties: 'id', relatedProfiles: GROUPED },
      },
    ],
    [
      'the whole history',
      () => getAssetHistoryList({ pageSize: 0, groupBy: 'SeriesID' }),
      {
        filter: { statusEqual: 'all', daysLessThanOrEqual: 50, wSql: '' },
        pager: { pageIndex: 1, pageSize: 25 },
        responseProfile: {
          retrievedProperties: expect.stringMatching(/^assetId, .*,startDate$/),
          relatedProfiles: GROUPED,
        },
      },
    ],
    [
      'a history without what is not worth going on with',
      () => getAssetHistoryList({ pageSize: 5, pageIndex: 2, suppress: true }),
      {
        pager: { pageIndex: 2, pageSize: 5 },
        responseProfile: { relatedProfiles: relatedProfile('suppress', 'RevudaAssetHistorySuppressFilter') },
      },
    ],
    [
      'a bookmark',
      () => addBookmark('7', 90, undefined, 'epg'),
      { bookmark: { objectType: 'RevudaBookmark', id: '7', type: 'epg', position: 90 } },
    ],
    [
      'bookmarks',
      () => getBookmarks('7,8'),
      { filter: { assetIdIn: '7,8', assetTypeEqual: 'epg', orderBy: 'POSITION_ASC' } },
    ],
  ])('ask for %s', async (_, call, params) => {
    await ask(call())
    expect(service.requests).toHaveLength(1)
    // A partial match: parameters that a row doesn't list may be present without failing it.
    expect(service.requests[0]?.[1]).toMatchObject(params)
  })

  it.each<[string, () => Observable<unknown>, unknown]>([
    ['no ids', () => getAssetsByIdList([]), { objects: [], totalCount: 0 }],
    ['no channels', () => getLinearById([]), []],
    ['no records', () => getMediaAssetsByIdList([]), []],
    ['no bookmarks', () => getBookmarks(''), { objects: [], totalCount: 0 }],
    ['neither id nor external id', () => getAssetByIdOrExternalId({ id: 7, assetReferenceType: '' }), undefined],
  ])('are spared for %s', async (_, call, answer) => {
    const value = await ask(call())
    // `toMatchObject` needs an object to compare with, so undefined has its own check. That check
    // also rules out a stream without a value, which `ask` would turn into 'nothing'.
    if (answer === undefined) expect(value).toBeUndefined()
    else expect(value).toMatchObject(answer as object)
    expect(service.requests).toEqual([])
  })
})

describe('whole lists', () => {
  // The scripts below look only at the pager, so the filter can stay undefined; the cast just
  // satisfies the types.
  const filter = undefined as never

  // A page holds 25 assets, so 25 fit into the first request, and 60 need 60 / 25 = 2.4, rounded
  // up to 3. Even an empty list costs one request, as the total is known only from the first
  // answer.
  it.each([
    { total: 0, asked: [1] },
    { total: 25, asked: [1] },
    { total: 60, asked: [1, 2, 3] },
  ])('of $total assets take the pages $asked, whatever order they come in', async ({ total, asked }) => {
    start({
      'asset/list': async ({ pager }) => {
        // Later pages answer sooner: page 1 waits 15 ms, page 2 10 ms and page 3 5 ms. Pages
        // joined in order of arrival would fail the comparison of ids below.
        await new Promise(resolve => setTimeout(resolve, 20 - 5 * pager.pageIndex))
        return films(total)
      },
    })
    // Without a default value this rejects on an empty stream, so a total of 0 must still give a
    // list.
    const list = await lastValueFrom(getAssetsRecursively({ filter }, 'SeriesID'))
    expect(pages()).toEqual(asked)
    expect(list.totalCount).toBe(total)
    expect(list.objects.map(({ id }) => id)).toEqual(films(total).map(({ id }) => id))
    // Only the first page requests group sizes.
    expect(service.requests.map(([, params]) => 'responseProfile' in params)).toEqual(asked.map(page => page === 1))
  })

  it('fail as a whole with one of their pages', async () => {
    // Builds a script that refuses page 2 only, so the first page succeeds and reveals that more
    // pages are needed.
    const answer =
      (list: Script[string]): Script[string] =>
      ({ pager }) =>
        pager.pageIndex === 2 ? refuse('500') : (list as never)
    // With 60 records a second page is needed, and so the refusal is reached.
    const history = Array.from({ length: 60 }, (_, assetId) => wireObject('RevudaAssetHistory', { assetId }))
    start({ 'asset/list': answer(films(60)), 'assethistory/list': answer(history) })
    await expect(ask(getAssetsRecursively({ filter }))).rejects.toMatchObject({ code: '500' })
    await expect(ask(getAssetHistoryListRecursively({ filter }))).rejects.toMatchObject({ code: '500' })
    // Page 1 is answered, so the code 500 can only come from page 2: without a page size the whole
    // history is read. Unlike the two calls above, this one gives the failure as a value.
    await expect(ask(getAssetHistoryList({}))).resolves.toMatchObject({ code: '500' })
  })
})

it('gives some failures as values, some as nothing, and passes on the others', async () => {
  const refused = refuse('500')
  start({
    'asset/get': refused,
    'asset/list': refused,
    'asset/count': refused,
    'assethistory/list': refused,
    'bookmark/add': refused,
    'bookmark/list': refused,
  })
  // The failure arrives as an ordinary value, so callers of these two have to look at what they
  // got before using it.
  await expect(ask(getAssetById(1))).resolves.toMatchObject({ code: '500' })
  await expect(ask(getAssetHistory({ filter: undefined as never }))).resolves.toMatchObject({ code: '500' })
  await expect(ask(getAssetByIdOrExternalId({ id: 1 }))).rejects.toMatchObject({ code: '500' })
  await expect(ask(getAssetsByMediaType(1))).rejects.toMatchObject({ code: '500' })
  // The stream ends without a value here, so `ask` falls back to its default.
  await expect(ask(addBookmark('1', 1))).resolves.toBe('nothing')
  // For these two a failure looks just like an empty result.
  await expect(ask(getBookmarks('1'))).resolves.toMatchObject({ objects: [], totalCount: 0 })
  await expect(ask(getSeasonsList('1'))).resolves.toEqual([])
})

describe('what is known already', () => {
  it('is not asked for again, when it is a channel', async () => {
    const channels = [1, 2, 3].map(id => asset(id, 600, 'RevudaLiveAsset'))
    // Answers with the assets whose ids stand after the colon: from `media_id:'2,9'` it searches
    // `'2,9'`. The word boundaries keep id 1 from being found inside a number such as 12.
    start({
      'asset/list': ({ filter: { wSql } }) =>
        [...channels, asset(9)].filter(({ id }) => RegExp(`\\b${id}\\b`).test(wSql.split(':')[1])),
    })
    const ids = async (...list: number[]) => {
      const records = await ask(getMediaAssetsByIdList(list))
      return (records as { id: number }[]).map(({ id }) => id)
    }
    expect(await ids(2, 9)).toEqual([2, 9])
    // Channel 2 is known from the call before, so only 1 and 9 are requested. Known channels come
    // first, which gives 2, 1, 9 instead of the order asked for. Asset 9 is no channel and is
    // therefore requested again.
    expect(await ids(1, 2, 9)).toEqual([2, 1, 9])
    // Both are known by now, so nothing is requested and the order asked for is kept.
    expect(await ids(2, 1)).toEqual([2, 1])
    expect(filters().map(({ wSql }) => wSql)).toEqual(["media_id:'2,9'", "media_id:'1,9'"])
  })

  it('is not asked for again, when it is a list of channels', async () => {
    // With `Date` frozen, no time passes between the calls, so the age of an answer can't affect
    // the count. Other timers stay real.
    vi.useFakeTimers({ toFake: ['Date'] })
    await ask(getTvChannels(1, 'x', 'g'))
    await ask(getTvChannels(1, 'x', 'g'))
    expect(service.requests).toHaveLength(1)
    // Leaving out the third argument makes this a different question, which the remembered answer
    // must not serve.
    await ask(getTvChannels(1, 'x'))
    expect(service.requests).toHaveLength(2)
    vi.useRealTimers()
  })

  it('is not a list of channels that was asked for by the viewer before', async () => {
    vi.useFakeTimers({ toFake: ['Date'] })
    start({
      'asset/list': () => {
        // Empties the cache while the first request is still being answered. That late answer must
        // not be remembered, so the second call has to send a request of its own.
        if (service.requests.length === 1) clearChannelCache()
        return []
      },
    })
    await ask(getTvChannels(1))
    await ask(getTvChannels(1))
    expect(service.requests).toHaveLength(2)
    vi.useRealTimers()
  })

  it('is asked for again once a favourite was added, or the question failed', async () => {
    const favorite = wireObject('RevudaFavorite', { assetId: 4, createDate: 5, extraData: 'x' })
    // Read by the script at each request, so the service can recover in the middle of the test.
    let isDown = true
    start({ 'favorite/list': () => (isDown ? refuse() : [favorite]), 'favorite/add': favorite })
    // The refusal gives an empty list but must not be remembered, or the next call would give an
    // empty list too.
    expect(await ask(getAssetFavoriteList('Linear'))).toEqual([])
    isDown = false
    const known = [{ assetId: 4, createDate: 5, extraData: 'x' }]
    expect(await ask(getAssetFavoriteList('Linear'))).toEqual(known)
    expect(await ask(getAssetFavoriteList('Linear'))).toEqual(known)
    // Drops the remembered list, so the call after it reaches the service again.
    await ask(addFavorite(4))
    await ask(getAssetFavoriteList('Linear'))
    // Four calls for the list make three requests: the refused one, the one that is remembered,
    // and the one after the favourite was added. The third call is answered from the cache.
    expect(service.actions()).toEqual([...Array(2).fill('favorite/list'), 'favorite/add', 'favorite/list'])
    expect(service.requests[0]?.[1]).toMatchObject({ filter: { mediaTypeEqual: 600 } })
  })

  it('is not what was asked for before a favourite was added', async () => {
    const favorite = wireObject('RevudaFavorite', { assetId: 4 })
    start({
      'favorite/add': favorite,
      'favorite/list': async () => {
        // Adds the favourite while the first list is still being answered, which makes that answer
        // out of date before it arrives. The check keeps the second list request from adding
        // another one.
        if (!service.actions().includes('favorite/add')) await ask(addFavorite(4))
        return []
      },
    })
    await ask(getAssetFavoriteList('Movie'))
    await ask(getAssetFavoriteList('Movie'))
    expect(service.actions()).toEqual(['favorite/list', 'favorite/add', 'favorite/list'])
  })
})

describe('the next episode of a series', () => {
  const series = asset(30, 602)
  it.each<{ when: string; script: Script; episode: number }>([
    { when: 'is the service’s answer', script: { 'asset/list': [series] }, episode: 31 },
    { when: 'is none for an unknown series', script: {}, episode: 0 },
    {
      when: 'is none when the service knows none',
      script: { 'asset/list': [series], 'assethistory/getNextEpisode': refuse() },
      episode: 0,
    },
  ])('$when', async ({ script, episode }) => {
    // The case's script is spread last, so it can replace the default answer of episode 31.
    start({ 'assethistory/getNextEpisode': wireObject('RevudaAssetHistory', { assetId: 31 }), ...script })
    expect(await getAssetHistoryNextEpisode('s')).toBe(episode)
  })

  // A refused next episode gives 0, but a failed search for the series has to reject, so that it
  // isn't taken for a series without a next episode.
  it('fails when the series can’t be looked up', async () => {
    start({ 'asset/list': refuse('500') })
    await expect(getAssetHistoryNextEpisode('s')).rejects.toMatchObject({ code: '500' })
  })
})

it('counts seasons and channels of a series', async () => {
  // Counts follow the position: the values '10', '2', '1' get the counts 1, 2, 3. The different
  // counts show whether each stays with its value after sorting.
  const counted = (field: string, ...values: string[]) => {
    const objects = values.map((value, index) => wireObject('RevudaAssetCount', { value, count: index + 1 }))
    return wireObject('RevudaAssetCount', { subs: [wireObject('RevudaAssetsCount', { field, objects })] })
  }
  start({ 'asset/count': counted('SeasonNumber', '10', '2', '1') })
  // Seasons are sorted as numbers; sorted as text, '10' would come before '2'.
  expect(await ask(getSeasonsList('s'))).toEqual([
    { seasonNumber: '1', episodesCount: 3 },
    { seasonNumber: '2', episodesCount: 2 },
    { seasonNumber: '10', episodesCount: 1 },
  ])
  // The answer counts seasons only and has no channel field, so there is no list to give.
  expect(await ask(getChannelLogoList('s'))).toBeUndefined()
  start({ 'asset/count': counted('LINEAR_MEDIA_ID', '5', '', '7') })
  // The empty value is dropped and the others become numbers. `toArray` shows that the stream
  // gives one list, not one value for each channel.
  expect(await ask(getChannelLogoList('s').pipe(toArray()))).toEqual([[5, 7]])
})

it('notes how often a channel was watched', () => {
  const channel = { id: 2 }
  // `toBe` checks identity: the count is written into the channel passed in, not into a copy.
  expect(addChannelStats(channel, [{ id: 2, currentCount: 5 }])).toBe(channel)
  expect(channel).toEqual({ id: 2, watchedCount: 5 })
  // Without statistics the count is 0, not undefined.
  expect(addChannelStats({ id: 3 })).toEqual({ id: 3, watchedCount: 0 })
  expect(addChannelStats(undefined)).toBeUndefined()
})
