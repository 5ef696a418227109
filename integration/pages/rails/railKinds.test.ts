import { describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { CategoryStore } from '../../catalogue/categories/CategoryStore'
import { categoryNode } from '../../testing/categoryNode'
import {
  film,
  idsOf,
  pendingFailure,
  range,
  setFlags,
  setUpRailTests,
  startRailService,
  wireMetas,
} from '../../testing/railService'
import { refuse } from '../../testing/scriptedService'
import { AppsRailStoreV2 } from './AppsRailStoreV2'
import { ChannelApiRailStoreV2 } from './ChannelApiRailStoreV2'
import { CollectionRailStoreV2 } from './CollectionRailStoreV2'
import { ContinueRailStoreV2 } from './ContinueRailStoreV2'
import { createGridRail, type GridPresentation } from './createGridRail'
import { ManualCollectionRailStoreV2 } from './ManualCollectionRailStoreV2'
import { RentalsRailStoreV2 } from './RentalsRailStoreV2'
import { SearchRailStore } from './SearchRailStore'
import { SeriesRailStoreV2 } from './SeriesRailStoreV2'

setUpRailTests()

const loadFilms = async (count: number) => {
  startRailService({ 'asset/list': range(1, count).map(id => film(id)) })
  return (await new CollectionRailStoreV2(categoryNode()).loadData(1, count)) ?? []
}

describe('rails without requests', () => {
  it('shows all items of a manual collection once, also after a reset', async () => {
    const items = await loadFilms(45)
    const service = startRailService()
    const rail = new ManualCollectionRailStoreV2(categoryNode(), undefined, items)
    await rail.init()
    rail.resetStore()
    await rail.init()
    rail.setVisibleIndex(44)
    expect(idsOf(rail)).toEqual(range(1, 45))
    expect(service.actions()).not.toContain('asset/list')
  })

  it('shows what the launcher finds, at a fixed size', async () => {
    const items = await loadFilms(3)
    const rail = new ChannelApiRailStoreV2(categoryNode({ asset_image_height: 400, search_channel_phrase: 'Lantern' }))
    await rail.init()
    expect(rail).toMatchObject({ isRailEmpty: true, railHeight: 159, itemDefaultWidth: 272 })
    rail.setItems(items)
    expect([idsOf(rail), rail.totalItemsCount]).toEqual([[1, 2, 3], 3])
  })
})

it('reports a failed search to its handler, and fills the rail at a retry', async () => {
  const replies = [refuse('500'), [film(1)]]
  startRailService({ 'asset/list': () => replies.shift() ?? [] })
  const onError = vi.fn()
  const rail = new SearchRailStore(categoryNode(), undefined, [], true, onError)
  const init = rail.init()
  const entry = await pendingFailure()
  expect(onError.mock.calls).toMatchObject([[{ code: '500' }]])
  expect([rail.isReady, rail.isLoadingState]).toEqual([true, false])
  await entry.onRetry()
  await init
  expect([idsOf(rail), rail.totalItemsCount]).toEqual([[1], 1])
})

describe('continue watching', () => {
  const entry = (assetId: number, assetType: string) =>
    wireObject('RevudaAssetHistory', { assetId, assetType, position: 60, duration: 100 })

  it('filters only the assets by entitlement, and keeps a recording’s position on its record', async () => {
    const service = startRailService({
      'assethistory/list': [entry(1, 'media'), entry(90, 'recording')],
      'asset/list': [film(1), wireObject('RevudaRecordingAsset', { id: 2, recordingId: '90', type: 0, name: 'News' })],
    })
    const aggregatedWSQL = "(and entitled_assets='entitledSubscriptions' Genre='x')"
    const rail = new ContinueRailStoreV2(categoryNode({ enable_filter_by_entitlement: true }, {}, { aggregatedWSQL }))
    await rail.init()
    expect(service.filters('assethistory/list')).toMatchObject([{ wSql: "(and  Genre='x')" }])
    expect(service.filters()[0]?.wSql).toContain("entitled_assets='entitledSubscriptions'")
    expect(rail.items).toMatchObject([
      { bookmark: { position: 60 }, isPurchasable: false },
      { bookmark: undefined, record: { bookmark: { position: 60 } } },
    ])
  })

  it('gives a restored film its bookmark back', async () => {
    await setFlags({ NUMBER_OF_SAVED_PAGES_IN_RAIL: 1 })
    startRailService({
      'assethistory/list': [entry(1, 'media')],
      'asset/list': [film(1)],
      'bookmark/list': ({ filter }) =>
        filter.assetTypeEqual === 'media' ? [wireObject('RevudaBookmark', { id: '1', position: 70 })] : [],
    })
    const rail = new ContinueRailStoreV2(categoryNode())
    await rail.init()
    rail.createPlaceHolders([1])
    await rail.restoreData(1)
    expect(rail.items).toMatchObject([{ bookmark: { position: 70 } }])
  })
})

it('shows at most 20 rentals, marked as rented', async () => {
  startRailService({
    'entitlement/list': range(1, 25).map(mediaId => wireObject('RevudaPpvEntitlement', { mediaId })),
    'asset/list': range(1, 25).map(id => film(id)),
  })
  const rail = new RentalsRailStoreV2(categoryNode())
  await rail.init()
  expect(rail.fullyLoaded).toBe(true)
  expect(rail.items).toMatchObject(range(1, 20).map(id => ({ id, isRented: true, isPurchasable: false })))
})

describe('a grid’s rail', () => {
  const grid: GridPresentation = {
    referenceId: 'grouped_grid',
    ratioForAllItems: '2x3',
    imageHeight: 300,
    parentalPinProtected: true,
    uiDesignElements: { textColor: 'red' },
  }
  const dms = { GridCharacteristics: { GRID_TYPES: ['grouped_grid'], GROUP_BY_VALUE: 'name' } }
  const pageWith = (rail: CategoryStore) => [Object.assign(new CategoryStore(categoryNode()), { children: [rail] })]

  it.each([
    { Rail: CollectionRailStoreV2, referenceId: 'grouped_grid', groupBy: 'name' },
    { Rail: CollectionRailStoreV2, referenceId: 'default_grid', groupBy: '' },
    { Rail: SeriesRailStoreV2, referenceId: 'grouped_grid', groupBy: 'SeriesID' },
  ])('over $Rail.name in $referenceId groups by "$groupBy"', async ({ Rail, referenceId, groupBy }) => {
    startRailService({ 'asset/list': range(1, 15).map(id => film(id)) })
    const source = new Rail(categoryNode({ rail_items_limit: 10 }))
    const rail = await createGridRail({ ...grid, referenceId }, pageWith(source), 7, dms)
    await rail.init()
    expect(rail).toBeInstanceOf(Rail)
    expect(rail).toMatchObject({ groupBy, railHeight: 300, itemDefaultWidth: 200, parentalPinProtected: true })
    expect([rail.items.length, source.items.length, source.opcItemsLimit]).toEqual([15, 0, 10])
  })

  it('is built from a collection that no page shows', async () => {
    const metaData = wireMetas({ FilterByEntitlementRequired: 'TRUE' })
    startRailService({ 'channel/get': wireObject('RevudaChannel', { id: 55, name: 'Included', metaData }) })
    expect(await createGridRail(grid, [], '55', dms)).toMatchObject({
      name: 'Included',
      channels: [55],
      groupBy: 'name',
      aggregatedWSQL: "entitled_assets='entitledSubscriptions'",
    })
  })

  it('fails when the collection can’t be loaded or the rail has no grid', async () => {
    startRailService({ 'channel/get': refuse('500') })
    await expect(createGridRail(grid, [], 55, dms)).rejects.toMatchObject({ code: '500' })
    const pages = pageWith(new AppsRailStoreV2(categoryNode()))
    await expect(createGridRail(grid, pages, 7, dms)).rejects.toThrow('apps - wrong rail')
  })
})
