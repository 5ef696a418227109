import { lastValueFrom, type Observable, of } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { clearChannelCache } from '../../catalogue/caches/channelCache'
import { refuse, type Script, startScriptedService } from '../../testing/scriptedService'
import { getChannelRailV2 } from '../../viewing/channels/getChannelRailV2'
import { getCollectionRailV2 } from './getCollectionRailV2'
import { getContinueWatchingRailV2 } from './getContinueWatchingRailV2'
import { getRecommendationRailV2 } from './getRecommendationRailV2'
import { getRentalsRailV2 } from './getRentalsRailV2'
import { getSeriesListV2 } from './getSeriesListV2'

const ask = <T>(stream: Observable<T>) => lastValueFrom(stream, { defaultValue: 'nothing' as const })
const EMPTY_PAGE = { totalCount: 0, items: [] }

const film = (id: number) => wireObject('RevudaMediaAsset', { id, type: 601, name: `Film ${id}` })
const idsOf = (page: 'nothing' | { items: { id?: number }[] }) =>
  page === 'nothing' ? [] : page.items.map(({ id }) => id)

let service: ReturnType<typeof startScriptedService>
const start = (script?: Script) => {
  service = startScriptedService(script)
}
const filters = () => service.requests.map(([, { filter }]) => filter as Record<string, unknown>)

beforeEach(() => {
  start()
  clearChannelCache()
  vi.spyOn(console, 'error').mockReturnValue()
})
afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

describe('a failure', () => {
  beforeEach(() => start({ 'asset/list': refuse('500'), 'assethistory/list': refuse(), 'entitlement/list': refuse() }))

  it.each<[string, () => Observable<unknown>]>([
    ['collections', () => getCollectionRailV2({ channelId: 3 })],
    ['continue watching', () => getContinueWatchingRailV2({})],
    ['recommendations', () => getRecommendationRailV2({ partnerListTypeIn: 3 })],
    ['rentals', () => getRentalsRailV2({})],
  ])('leaves the rail of %s empty', async (_, call) => expect(await ask(call())).toEqual(EMPTY_PAGE))

  it.each<[string, () => Observable<unknown>]>([
    ['a collection with handleError', () => getCollectionRailV2({ channelId: 3, handleError: true })],
    ['channels', () => getChannelRailV2({ channelId: 3 })],
    ['a series', () => getSeriesListV2({ seriesId: 's', assetType: 'Episode' })],
  ])('reaches the caller of %s', async (_, call) => expect(ask(call())).rejects.toMatchObject({ code: '500' }))
})

describe('continue watching', () => {
  it('comes in the order of the history, each with how far it was watched', async () => {
    const entry = (assetId: number, assetType: string) =>
      wireObject('RevudaAssetHistory', { assetId, assetType, position: assetId * 10, duration: 100 })
    const recording = (id: number, recordingId: string) =>
      wireObject('RevudaRecordingAsset', { id, recordingId, type: 0, name: 'News' })
    start({
      'assethistory/list': [
        entry(1, 'media'),
        entry(5, 'recording'),
        entry(8, 'media'),
        entry(6, 'media'),
        entry(2, 'media'),
      ],
      'asset/list': [film(2), film(5), film(1), recording(8, '5'), recording(9, '6')],
    })
    const page = await lastValueFrom(
      getContinueWatchingRailV2({ pageSize: 3, wSql: '(and x)', assetHistoryWSQL: 'y', typeIn: '601,1' }),
    )
    expect(page.totalCount).toBe(5)
    expect(page.items.map(({ id, bookmark }) => [id, bookmark.position])).toEqual([
      [1, 10],
      [8, 50],
      // Entry 8 is a film that is gone, and not the recording of programme 8.
      [9, 60],
      [2, 20],
    ])
    expect(service.requests).toMatchObject([
      ['assethistory/list', { filter: { wSql: 'y', typeIn: '601,1' }, pager: { pageIndex: 1, pageSize: 5 } }],
      [
        'asset/list',
        {
          filter: {
            typeIn: '601,1',
            wSql: "(and x (or media_id='1' recording_id='5' media_id='8' media_id='6' media_id='2' ))",
          },
        },
      ],
    ])
  })

  it('is nothing, and asks for no assets, without a history', async () => {
    expect(await ask(getContinueWatchingRailV2({}))).toEqual(EMPTY_PAGE)
    expect(service.actions()).toEqual(['assethistory/list'])
  })
})

describe('recommendations', () => {
  const bookmark = (id: number) => wireObject('RevudaBookmark', { id: String(id) })
  const script: Script = {
    'asset/list': [1, 2, 3, 4].map(film),
    'bookmark/list': ({ filter }) => [bookmark(filter.assetTypeEqual === 'epg' ? 2 : 3)],
  }

  it('leave out what was begun', async () => {
    start(script)
    const page = await ask(getRecommendationRailV2({ partnerListTypeIn: 5, pageIndex: 1, pageSize: 20 }))
    expect(page).toMatchObject({ totalCount: 4 })
    expect(idsOf(page)).toEqual([1, 4])
    expect(filters()).toMatchObject([
      { objectType: 'RevudaPersonalListSearchFilter', partnerListTypeIn: '5', wSql: '' },
      { assetIdIn: '1,2,3,4', assetTypeEqual: 'epg' },
      { assetIdIn: '1,2,3,4', assetTypeEqual: 'media' },
    ])
  })

  it('can keep it, and need a list', async () => {
    start(script)
    expect(idsOf(await ask(getRecommendationRailV2({ partnerListTypeIn: 5, filterWatched: false })))).toHaveLength(4)
    expect(await ask(getRecommendationRailV2({}))).toEqual(EMPTY_PAGE)
    expect(service.actions()).toEqual(['asset/list'])
  })
})

describe('the episodes of a series', () => {
  const WINDOW = "(or start_date>'-604800' Popular='1')"
  it.each([
    { assetType: 'Program', seasonNumber: 2, wSql: `(and SeriesId='s' SeasonNumber='2' ${WINDOW})`, typeIn: '0' },
    { assetType: 'Program', seasonNumber: 0, wSql: `(and SeriesId='s' ${WINDOW})`, typeIn: '0' },
    {
      assetType: 'recording',
      isRecords: true,
      wSql: "(and SeriesId='s' (and asset_type='recording' start_date <'0' end_date < '0'))",
      typeIn: undefined,
    },
    { assetType: 'Episode', seasonNumber: '3', wSql: "(and SeriesId='s' SeasonNumber='3')", typeIn: '603' },
  ])('are found by $wSql', async ({ wSql, typeIn, ...query }) => {
    await ask(getSeriesListV2({ seriesId: 's', pageIndex: 2, pageSize: 20, ...query }))
    const [, { filter, pager, responseProfile }] = service.requests[0] as [string, Record<string, object>]
    expect(filter).toMatchObject({ wSql, dynamicOrderBy: { name: 'EpisodeNumber', orderBy: 'META_ASC' } })
    expect((filter as { typeIn?: string }).typeIn).toBe(typeIn)
    expect(pager).toMatchObject({ pageIndex: 2, pageSize: 20 })
    expect('retrievedProperties' in (responseProfile as object)).toBe(!query.isRecords)
  })
})

it('shows one page of what is rented, and asks for no assets when nothing is', async () => {
  const rental = (mediaId: number) => wireObject('RevudaPpvEntitlement', { productId: '1', mediaId })
  start({ 'entitlement/list': [rental(1), rental(2), rental(3)], 'asset/list': [film(1), film(2), film(3)] })
  const page = await ask(getRentalsRailV2({ pageIndex: 1, pageSize: 2, wSql: '(and x)' }))
  expect(page).toMatchObject({ totalCount: 2 })
  expect(idsOf(page)).toEqual([1, 2])
  expect(filters()[1]?.wSql).toBe("(and x (and (or asset_type='601' asset_type='603')) media_id:'1,2,3')")
  start()
  expect(await ask(getRentalsRailV2({}))).toEqual(EMPTY_PAGE)
  expect(service.actions()).toEqual(['entitlement/list'])
})

it('lists the channels of a collection unless it is cancelled', async () => {
  start({ 'asset/list': [1, 2].map(id => wireObject('RevudaLiveAsset', { id })) })
  expect(idsOf(await ask(getChannelRailV2({ channelId: 3 })))).toEqual([1, 2])
  expect(await ask(getChannelRailV2({ channelId: 4, cancelSubject: of(1) }))).toBe('nothing')
})
