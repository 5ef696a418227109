import { autorun } from 'mobx'
import { describe, expect, it } from 'vitest'
import { BookmarkAddAction } from '../../../service-client/actions/bookmark'
import { RevudaBookmark } from '../../../service-client/types/viewer'
import { getAssetsByFilter } from '../../catalogue/assets/getAssetsByFilter'
import { mediaTypeNumber } from '../../catalogue/assets/mediaTypeNumber'
import { Episode } from '../../catalogue/entities/Episode'
import { Movie } from '../../catalogue/entities/Movie'
import { Program } from '../../catalogue/entities/Program'
import { Series } from '../../catalogue/entities/Series'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { revudaClient } from '../../foundation/client/revudaClient'
import { HOUR_MS } from '../../foundation/constants/durations'
import type { MediaType } from '../../foundation/dms/vocabulary'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { withDemoViewer } from '../../testing/demoViewer'
import { holdReply } from '../../testing/holdReply'
import { eventually, pendingFailure } from '../../testing/railService'
import { PlayoutStoreV2Type } from '../../viewing/playout/PlayoutParams'
import type { DetailsRequest } from './DetailsRequest'

const demo = withDemoViewer()

const findAsset = async (wSql: string) => assertPresence((await firstValue(getAssetsByFilter({ wSql })))?.objects[0])

const requestFor = async (type: `${MediaType}`, name: string) => {
  const { id } = await findAsset(`(and name='${name}' asset_type='${mediaTypeNumber(type)}')`)
  return { id, type }
}

const open = async <Asset>(request: DetailsRequest, Class: new (...args: never[]) => Asset) => {
  const store = demo.root.detailsStore
  await store.init(request)
  const { asset } = store
  if (!(asset instanceof Class)) throw new Error(`Expected a ${Class.name}, got ${asset?.constructor.name}`)
  expect([store.isAssetDataReady, store.isAdditionalDataReady]).toEqual([true, true])
  return { store, asset }
}

const firstChannel = () =>
  assertPresence(stores.linearRepository.linears.find(({ channelNumber }) => channelNumber === 1))

describe('films', () => {
  it('shows the asset before its prices, with a poster of the template', async () => {
    const store = demo.root.detailsStore
    const states: boolean[][] = []
    const stop = autorun(() => states.push([store.isAssetDataReady, store.isAdditionalDataReady]))
    await open(await requestFor('Movie', 'Below the Ice'), Movie)
    stop()
    expect(states).toEqual([
      [false, false],
      [true, false],
      [true, true],
    ])
    expect(store.mainImageProperty).toMatchObject({ ratio: '2x3', isLandscape: false })
    expect(store.detailImage(999, 300)).toMatchObject({
      width: 200,
      imageUrl: `${store.mainImageProperty?.originUrl}/height/300/width/200`,
    })
    expect([store.expirationTime, store.externalPortalUrl]).toEqual([undefined, 'https://lumo.example/plan'])
  })

  it('offers the rents of a film that the household does not own', async () => {
    const { asset } = await open(await requestFor('Movie', '“Goodbye,” Said the Weatherman'), Movie)
    expect([asset.isPurchased, asset.isTvod]).toEqual([false, true])
  })

  it('opens a film without its price, which follows once that part of the service is back', async () => {
    const restore = demo.service.addFault({ action: 'productprice/*', status: 502 })
    const { asset } = await open(await requestFor('Movie', '“Goodbye,” Said the Weatherman'), Movie)
    // Nobody knows yet, which is no "no".
    expect(asset.isPurchased).toBeUndefined()
    restore()
    await eventually(() => expect([asset.isPurchased, asset.isTvod]).toEqual([false, true]))
  })

  it('no longer asks for a missing price once its page has closed', async () => {
    const restore = demo.service.addFault({ action: 'productprice/*', status: 502 })
    const { store } = await open(await requestFor('Movie', 'Below the Ice'), Movie)
    expect(stores.missingLoads.names).toContain('open details')
    store.dispose()
    expect(stores.missingLoads.names).not.toContain('open details')
    restore()
  })

  it('tells how long a rental that ends soon still lasts', async () => {
    const { store, asset } = await open(await requestFor('Movie', 'The Floor Below'), Movie)
    expect([asset.isRented, asset.isTvod]).toEqual([true, false])
    expect(Number(store.expirationTime) / HOUR_MS).toBeCloseTo(8, 0)
  })

  it('offers a rental that has run out for rent at once, and so do the rails at the next look', async () => {
    const request = await requestFor('Movie', 'The Floor Below')
    await open(request, Movie)
    const rail = assertPresence(demo.root.homePage?.rails.find(({ subtype }) => subtype === 'tvod'))
    await rail.init()
    demo.service.shiftClock(9 * 3600)
    const { asset } = await open(request, Movie)
    rail.look()
    expect([asset.isRented, asset.isTvod, rail.isReady]).toEqual([false, true, false])
  })
})

describe('series', () => {
  const seriesRequest = async () => ({
    ...(await requestFor('Series', 'The Ferry to Sandholm')),
    isDetailsSeries: true,
  })

  it('lists the seasons and the episodes of the first', async () => {
    const { store } = await open(await seriesRequest(), Series)
    expect(store.seriesAdditionalRail?.seasonsList.map(({ episodesCount }) => episodesCount)).toEqual([6, 6, 4])
    expect(store.seriesAdditionalRail?.items).toHaveLength(6)
    await eventually(() => expect(store.firstEpisode?.data).toMatchObject({ seasonNumber: 1, episodeNumber: 1 }))
  })

  it('begins at the season of the episode to go on with', async () => {
    const request = await seriesRequest()
    const { store } = await open(request, Series)
    await store.seriesAdditionalRail?.setupSeasonNumber(3)
    const id = assertPresence(store.seriesAdditionalRail?.items[2]?.id)
    const watched = new RevudaBookmark({ id: String(id), type: 'media', position: 600 })
    await firstValue(revudaClient().request(new BookmarkAddAction({ bookmark: watched })))

    await open(request, Series)
    expect(store.seriesAdditionalRail).toMatchObject({ seasonNumber: 3 })
    await eventually(() => expect(store.startEpisode?.data).toMatchObject({ seasonNumber: 3, episodeNumber: 3 }))
    expect(store.startEpisode?.bookmark?.position).toBe(600)
  })

  it('offers the next episode once the viewer has gone on with the series on another device', async () => {
    const { store } = await open(await seriesRequest(), Series)
    await eventually(() => expect(store.isStartEpisodeLoading).toBe(false))
    const id = assertPresence(store.seriesAdditionalRail?.items[4]?.id)
    expect(store.startEpisode?.id).not.toBe(id)
    const watched = new RevudaBookmark({ id: String(id), type: 'media', position: 600 })
    await firstValue(revudaClient().request(new BookmarkAddAction({ bookmark: watched })))
    demo.service.shiftClock(240)
    await stores.recordRepository.getAvailableSpace()

    store.look()
    await eventually(() => expect(store.startEpisode).toMatchObject({ id, bookmark: { position: 600 } }))
  })

  it('leads from a half-watched episode to its series', async () => {
    const { store } = await open(await seriesRequest(), Series)
    const id = store.seriesAdditionalRail?.items[1]?.id
    const { asset } = await open({ id, type: 'Episode' }, Episode)
    expect(asset.bookmark?.position).toBeGreaterThan(0)
    expect(store.seriesAdditionalRail).toBeUndefined()

    await open({ id, type: 'Episode', seriesId: asset.seriesId, isDetailsSeries: true }, Series)
    expect(store.seriesAdditionalRail?.seasonsCount).toBe(3)
  })

  it('restores a saved series once, with its chosen season', async () => {
    const request = { ...(await seriesRequest()), useCache: true }
    const { store } = await open(request, Series)
    const rail = store.seriesAdditionalRail
    await rail?.setupSeasonNumber(3)
    await open(await requestFor('Movie', 'Meridian'), Movie)

    await open(request, Series)
    expect(store.seriesAdditionalRail).toBe(rail)
    expect(rail?.items).toHaveLength(4)
    await open(request, Series)
    expect(store.seriesAdditionalRail?.seasonNumber).toBe(1)

    for (let count = 0; count < 4; count++) store.saveDataToCache('key')
    expect(store.cache.get('key')).toHaveLength(3)
  })

  it('asks for episodes that failed to load only as long as its page is open or kept', async () => {
    const request = await seriesRequest()
    demo.service.addFault({ action: 'asset/list', code: '4711' })
    const countMissing = () => stores.missingLoads.names.filter(name => name.startsWith('rail "Details')).length
    const before = countMissing()
    const store = demo.root.detailsStore
    for (const useCache of [false, true]) {
      await store.init({ ...request, useCache }).catch(() => {})
      await eventually(() => expect(countMissing()).toBe(before + 1))
      store.resetStore()
      expect(countMissing()).toBe(before + Number(useCache))
    }
    store.clearCache()
    expect(countMissing()).toBe(before)
  })
})

describe('programmes', () => {
  it("shows a channel's current programme, also by id and by external id", async () => {
    const { store, asset } = await open({ asset: firstChannel() }, Program)
    expect([asset.programState, asset.linearId]).toEqual(['LIVE', firstChannel().id])
    expect(store.assetDetailsPage?.assetType).toBe('Program')
    for (const reference of [{ id: asset.id }, { externalId: asset.data.externalId }])
      expect((await open({ ...reference, type: 'Program' }, Program)).asset.id).toBe(asset.id)
  })

  it('lists the catch-up episodes of a series and the channels that air it', async () => {
    const rail = assertPresence(demo.root.homePage?.rails.find(({ subtype }) => subtype === 'series_catch_up'))
    await rail.init()
    const { store, asset } = await open({ id: rail.items[0]?.id, type: 'Program', isDetailsSeries: true }, Program)
    expect(store.seriesAdditionalRail).toMatchObject({ assetType: 'Program', isRailEmpty: false })
    expect(asset.linearIdList).toContain(asset.linearId)
  })

  it('shows a recording, and a recorded series with its scheduled episodes', async () => {
    const page = assertPresence(demo.root.recordingsPage)
    await page.initRecordsPage()
    const recordings = page.totalRecordsRail?.items.filter(item => item instanceof Program) ?? []
    const { id, seriesId } = assertPresence(recordings.find(({ record }) => record?.isSeriesRecord))

    const { store, asset } = await open({ id, type: 'Program', isRecord: true }, Program)
    expect([asset.id, asset.isProgramRecord, store.seriesAdditionalRail]).toEqual([id, true, undefined])

    await open({ id, type: 'Program', isRecord: true, isDetailsSeries: true, seriesId }, Program)
    // Season 1 is only scheduled.
    expect(store.seriesAdditionalRail).toMatchObject({ assetType: 'recording', isRailEmpty: false })
    expect(store.scheduledRecordingSeriesRail).toMatchObject({ seriesId, isRailEmpty: false })
  })

  it('loads the mosaic of a programme on request, and drops it with the next asset', async () => {
    const { id } = await findAsset("(and IsMosaicEvent='1' MosaicInfo='video' asset_type='epg')")
    const { store } = await open({ id, type: 'Program', loadMosaicAsset: true }, Program)
    expect(store.mosaicAsset?.data).toMatchObject({ mosaicInfo: { type: 'mosaic' } })
    await open(await requestFor('Movie', 'Meridian'), Movie)
    expect(store.mosaicAsset).toBeUndefined()
  })

  it('shows a copy of the programme that is playing', async () => {
    await stores.playoutStore.init({ id: firstChannel().id, type: PlayoutStoreV2Type.LIVE })
    const { asset } = await open({ fromPlayoutStore: true }, Program)
    const playing = stores.playoutStore.currentAsset
    const program = playing && 'currentProgram' in playing ? playing.currentProgram : undefined
    expect(asset).not.toBe(program)
    expect(asset.id).toBe(program?.id)
  })
})

describe('any request', () => {
  it('fails without anything to show', async () => {
    const store = demo.root.detailsStore
    const load = store.init({ type: 'Movie' })
    const entry = await pendingFailure()
    expect(entry).toMatchObject({ actionName: 'DetailsStore.init', message: 'id, externalId or asset must be setup' })
    entry.onCancel()
    await expect(load).rejects.toBeUndefined()
    expect(store.isAssetDataReady).toBe(false)
  })

  it('is ready without an asset when the service lists none', async () => {
    const store = demo.root.detailsStore
    await store.init({ externalId: 'unknown', type: 'Movie' })
    expect([store.asset, store.isAdditionalDataReady]).toEqual([undefined, true])
  })

  it('can be retried after a failure', async () => {
    const request = await requestFor('Movie', 'Meridian')
    demo.failOnce('asset/get')
    const load = open(request, Movie)
    await (await pendingFailure()).onRetry()
    expect((await load).asset.data.title).toBe('Meridian')
  })

  it.each(['answers', 'fails'])('wins over an older one that %s later', async outcome => {
    const [older, newer] = [await requestFor('Movie', 'The Floor Below'), await requestFor('Movie', 'Meridian')]
    if (outcome === 'fails') demo.failOnce('asset/get')
    const held = holdReply(`"id":"${older.id}"`)
    const olderLoad = demo.root.detailsStore.init(older)
    await held.isHeld
    const { store, asset } = await open(newer, Movie)
    held.release()
    await olderLoad
    expect(store.asset).toBe(asset)
    expect(stores.errorStore.apiError).toBeNull()
  })

  it('lowers what the entered PIN covers to the asset that is shown', async () => {
    const pins = stores.parentalPinStore
    stores.appParamsStore.params = { ...stores.appParamsStore.params, useParentalPinStoreDepreciated: false }
    await pins.validatePin('1234', 'adult')
    pins.lastParentalPinEnteredValue = 18
    await open(await requestFor('Series', 'The Ferry to Sandholm'), Series)
    expect([pins.parentalPinEntered.adult, pins.lastParentalPinEnteredValue]).toEqual([false, 12])
  })
})
