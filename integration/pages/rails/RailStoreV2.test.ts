import { autorun } from 'mobx'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { CardPlaceholder } from '../../catalogue/entities/CardPlaceholder'
import { Movie } from '../../catalogue/entities/Movie'
import { stores } from '../../container'
import { categoryNode } from '../../testing/categoryNode'
import { holdReply } from '../../testing/holdReply'
import {
  eventually,
  film,
  idsOf,
  pendingFailure,
  range,
  setFlags,
  setUpRailTests,
  startRailService,
  wireMetas,
} from '../../testing/railService'
import { refuse, type Script } from '../../testing/scriptedService'
import { CollectionRailStoreV2 } from './CollectionRailStoreV2'
import { ContinueRailStoreV2 } from './ContinueRailStoreV2'
import { RecommendationsRailStoreV2 } from './RecommendationsRailStoreV2'
import { RentalsRailStoreV2 } from './RentalsRailStoreV2'

setUpRailTests()

const films = (count: number) => range(1, count).map(id => film(id))
const createRail = (node = categoryNode(), passesFailures = true) =>
  new CollectionRailStoreV2(node, undefined, [], passesFailures)
const hasItems = (rail: CollectionRailStoreV2, count: number) =>
  eventually(() => expect([rail.items.length, rail.isLoadingState]).toEqual([count, false]))

describe('paging', () => {
  it('loads the next page two items from the end, up to the limit, and then offers more', async () => {
    const service = startRailService({ 'asset/list': films(100) })
    const link = { in_app_link: 'poster_grid', present_show_more: true, rail_items_limit: 30 }
    const rail = createRail(categoryNode(link, { type_of_app_link: 'grid' }))
    await Promise.all([rail.init(), rail.init()])
    await rail.init()
    rail.setVisibleIndex(17)
    expect([rail.isReady, rail.isLoadingState, rail.presentShowMore]).toEqual([true, false, false])

    rail.setVisibleIndex(18)
    await hasItems(rail, 30)
    rail.setVisibleIndex(29)
    expect(service.pages()).toEqual([1, 2])
    expect([rail.fullyLoaded, rail.presentShowMore, rail.totalItemsCount]).toEqual([true, true, 100])
    expect(rail.showMoreItem?.link).toBe('/grid/poster_grid/7')
  })

  it('is ready and empty when the service has nothing', async () => {
    startRailService()
    const rail = createRail()
    await rail.init()
    expect([rail.isRailEmpty, rail.fullyLoaded, rail.isOpcItemsLimitReached]).toEqual([true, true, false])
  })

  it('tops up a page with dropped assets, and still reaches the last page', async () => {
    const service = startRailService({ 'asset/list': range(1, 50).map(id => film(id, id <= 5 ? { name: '' } : {})) })
    const rail = createRail()
    expect(await rail.loadData(1)).toHaveLength(35)
    rail.setVisibleIndex(33)
    await hasItems(rail, 45)
    rail.setVisibleIndex(44)
    expect(service.pages()).toEqual([1, 2, 3])
  })

  it('loads the pages that the viewer jumped over, and appends them in order', async () => {
    const service = startRailService({ 'asset/list': films(100) })
    const second = holdReply('"pageIndex":2')
    const rail = createRail()
    await rail.init()
    rail.setVisibleIndex(65)
    await eventually(() => expect(service.pages()).toEqual([1, 2, 3, 4]))
    second.release()
    await hasItems(rail, 80)
    expect(idsOf(rail)).toEqual(range(1, 80))
  })

  it.each([true, false])('leaves no gap after a failed page, and asks for it again', async passesFailures => {
    let isDown = true
    startRailService({ 'asset/list': ({ pager }) => (isDown && pager.pageIndex === 2 ? refuse() : films(60)) })
    const rail = createRail(categoryNode(), passesFailures)
    await rail.init()
    await Promise.all([rail.loadData(2), rail.loadData(3)])
    expect([rail.items.length, rail.isLoadingState, stores.errorStore.apiError]).toEqual([20, false, null])

    isDown = false
    rail.setVisibleIndex(45)
    await hasItems(rail, 60)
    expect(idsOf(rail)).toEqual(range(1, 60))
  })

  it('drops the reply to a request from before a reset', async () => {
    const replies = [[film(1)], [film(2)]]
    startRailService({ 'asset/list': () => replies.shift() ?? [] })
    const first = holdReply('asset/action/list')
    const rail = createRail()
    const cancelled = rail.init()
    await first.isHeld
    rail.resetStore()
    await cancelled
    expect(rail.isReady).toBe(false)
    first.release()
    await rail.init()
    expect(idsOf(rail)).toEqual([2])
  })
})

describe('a first page that fails', () => {
  const FAULTS = ['asset/list', 'assethistory/list', 'entitlement/list']
  let isDown: boolean
  let service: ReturnType<typeof startRailService>

  beforeEach(() => {
    vi.useFakeTimers()
    isDown = true
    const answers: Script = {
      'asset/list': [film(1)],
      'assethistory/list': [wireObject('RevudaAssetHistory', { assetId: 1, assetType: 'media' })],
      'entitlement/list': [wireObject('RevudaPpvEntitlement', { mediaId: 1 })],
    }
    service = startRailService(
      Object.fromEntries(FAULTS.map(action => [action, () => (isDown ? refuse() : answers[action])])) as Script,
    )
  })

  it.each([CollectionRailStoreV2, ContinueRailStoreV2, RecommendationsRailStoreV2, RentalsRailStoreV2])(
    'of %o is asked for until it is there, and holds up no page',
    async Rail => {
      const rail = new Rail(Object.assign(categoryNode(), { partnerListTypeIn: 5 }))
      await rail.init()
      expect([rail.isReady, rail.isRailEmpty]).toEqual([true, true])
      isDown = false
      await vi.advanceTimersByTimeAsync(10_000)
      expect(idsOf(rail)).toEqual([1])
    },
  )

  it('waits for the next look once the service has refused it for an hour', async () => {
    const rail = createRail()
    await rail.init()
    await vi.advanceTimersByTimeAsync(7 * 3_600_000)
    expect(service.pages().length).toBeLessThanOrEqual(20)
    isDown = false
    rail.look()
    await eventually(() => expect(idsOf(rail)).toEqual([1]))
  })

  it('leaves the earlier cards when it was only to be refreshed', async () => {
    isDown = false
    const rail = new ContinueRailStoreV2(categoryNode())
    await rail.init()
    isDown = true
    rail.resetForRefresh()
    expect(idsOf(rail)).toEqual([1])
    await rail.init()
    expect([idsOf(rail), rail.isRailEmpty]).toEqual([[1], false])
    const shown = rail.items[0]
    isDown = false
    await vi.advanceTimersByTimeAsync(10_000)
    expect(idsOf(rail)).toEqual([1])
    expect(rail.items[0]).not.toBe(shown)
  })

  it('is forgotten with its rail', async () => {
    const rail = createRail()
    await rail.init()
    rail.dispose()
    const { length } = service.requests
    await vi.advanceTimersByTimeAsync(600_000)
    expect(service.requests).toHaveLength(length)
  })
})

describe('a look', () => {
  beforeEach(() => {
    vi.useFakeTimers({ toFake: ['Date'] })
  })

  it('reads old items again, as far as the viewer has come, and leaves them on the screen meanwhile', async () => {
    const service = startRailService({ 'asset/list': films(70) })
    const rail = createRail()
    await rail.init()
    rail.setVisibleIndex(45)
    await hasItems(rail, 60)
    rail.look()
    expect(rail.isReady).toBe(true)

    vi.setSystemTime(Date.now() + 9 * 3_600_000)
    const before = service.pages().length
    rail.look()
    expect([rail.isReady, rail.items.length]).toEqual([false, 60])
    const shown: number[] = []
    const stop = autorun(() => shown.push(rail.items.length))
    await rail.init()
    stop()
    expect(new Set(shown)).toEqual(new Set([60]))
    expect(service.pages().slice(before)).toEqual([1, 2, 3])
  })
})

describe('additional data', () => {
  it('is requested once for each page, until the rail leaves the screen', async () => {
    startRailService({ 'asset/list': films(10) })
    const rail = createRail()
    await rail.init()
    const results = [await rail.loadAdditionalData(1), await rail.loadAdditionalData(1)]
    rail.onInvisible()
    expect([...results, await rail.loadAdditionalData(1)]).toEqual([true, false, true])
  })

  it.each([
    { shown: 'with the page', afterMs: 5000, requests: 1 },
    { shown: 'later', afterMs: 60_000, requests: 2 },
  ])('is requested $requests × for cards that come on screen $shown', async ({ afterMs, requests }) => {
    vi.useFakeTimers()
    const service = startRailService({ 'asset/list': films(10) })
    const rail = createRail()
    await rail.init()
    await vi.advanceTimersByTimeAsync(afterMs)
    for (const index of [0, 1, 2]) rail.setVisibleIndex(index)
    await vi.advanceTimersByTimeAsync(1000)
    expect(service.filters('bookmark/list')).toHaveLength(requests)
  })

  it('is requested again when the viewer retries a failure', async () => {
    let attempts = 0
    class FailingRail extends CollectionRailStoreV2 {
      override async getAdditionData() {
        if (++attempts === 1) throw new Error('No prices')
      }
    }
    startRailService({ 'asset/list': films(10) })
    const rail = new FailingRail(categoryNode())
    await rail.loadData(1)
    const load = rail.loadAdditionalData(1)
    const entry = await pendingFailure()
    expect(entry.actionName).toBe('RailStoreV2.loadAdditionalData')
    await entry.onRetry()
    expect([await load, attempts]).toEqual([true, 2])
  })
})

describe('eviction', () => {
  const loadFivePages = async (distance: number) => {
    await setFlags({ NUMBER_OF_SAVED_PAGES_IN_RAIL: distance })
    const service = startRailService({ 'asset/list': films(100) })
    const rail = createRail()
    await rail.loadDataPaginated()
    const evicted = () => range(1, 5).filter(page => rail.items[page * 20 - 1] instanceof CardPlaceholder)
    return { service, rail, evicted }
  }

  it.each([
    { distance: 0, visible: [], pages: [] },
    { distance: 1, visible: [], pages: [2, 4] },
    { distance: 1, visible: [60], pages: [2] },
    { distance: 3, visible: [], pages: [] },
  ])('at distance $distance with $visible on screen takes $pages', async ({ distance, visible, pages }) => {
    const { rail, evicted } = await loadFivePages(distance)
    for (const index of visible) rail.setVisibleIndex(index)
    rail.setInvisibleIndex(45)
    expect(evicted()).toEqual(pages)
  })

  it('can be deferred until nothing is on screen', async () => {
    const { rail, evicted } = await loadFivePages(1)
    rail.setVisibleIndex(0)
    rail.setInvisibleIndex(65, true)
    rail.setInvisibleIndex(0, true)
    expect(evicted()).toEqual([])
    await eventually(() => expect(evicted()).toEqual([2, 3, 5]))
  })

  it('is undone with one request and one change when the page comes back', async () => {
    const { service, rail, evicted } = await loadFivePages(1)
    rail.setInvisibleIndex(45)
    const seen: number[][] = []
    const stop = autorun(() => seen.push(evicted()))
    rail.setVisibleIndex(25)
    rail.setVisibleIndex(26)
    await eventually(() => expect(seen).toEqual([[2, 4], [4]]))
    stop()
    expect(idsOf(rail)).toEqual(range(1, 100))
    expect(rail.items[25]).toBeInstanceOf(Movie)
    expect(service.filters().slice(5)).toMatchObject([{ wSql: expect.stringContaining("(or media_id='21' ") }])
  })
})

describe('cards', () => {
  it('get their size, picture and rating from the node', async () => {
    const images = [{ objectType: 'RevudaMediaImage', ratio: '2x3', url: 'https://pictures.example/1' }]
    startRailService({ 'asset/list': [film(1, { images, metas: wireMetas({ star_rating: '8.1' }) }), film(2)] })
    const metas = { asset_image_height: 300, present_rating: true, rating_provider: 'star' }
    const rail = createRail(categoryNode(metas, { asset_presentation_ratio: '2x3' }))
    const [rated, plain] = (await rail.loadData(1)) ?? []
    expect(rail.itemImage(rated?.data).imageUrl).toBe('https://pictures.example/1/height/600/width/400')
    expect(rail.itemImage({ assetId: 1 })).toEqual({ height: 300, width: 200 })
    expect([rated, plain].map(item => item && rail.getRating(item)?.stars)).toEqual(['8.1', undefined])
  })
})
