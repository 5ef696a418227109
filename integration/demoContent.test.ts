/*
 * Runs the integration layer's calls against the demo content, from the catalogue and the watch
 * history to purchases, recordings and search. The tests chain the calls as an application would:
 * ids taken from one reply go into the next request, so a break in the demo data shows up as a
 * missing id or an empty list. Several tests change the viewer's data. They read the state first
 * and compare with it afterwards, instead of relying on fixed contents.
 */
import { lastValueFrom, type Observable } from 'rxjs'
import { describe, expect, it } from 'vitest'
import { COLLECTIONS } from '../local-service/catalogue/collections'
import type { RevudaChannel } from '../service-client/types/channels'
import { clearFilePrices, filesGetProductPrices } from './account/commerce/filePrices'
import { getPpvByFileIds } from './account/commerce/getPpvList'
import { mediaFileGetSubscription, subscriptionsGetSets } from './account/commerce/getSubscriptions'
import {
  collectionGetAssetList,
  collectionGetBaseAssetList,
  subscriptionsGetAssets,
} from './account/commerce/subscriptionAssets'
import { transactionsHistoryRecursively } from './account/commerce/transactionsHistory'
import { transactionsPurchase } from './account/commerce/transactionsPurchase'
import type { NormalizedEpisode } from './catalogue/assets/assetToEpisode'
import type { NormalizedLinear } from './catalogue/assets/assetToLinear'
import { assetToMovie, type NormalizedMovie } from './catalogue/assets/assetToMovie'
import type { NormalizedProgram } from './catalogue/assets/assetToProgram'
import type { NormalizedSeries } from './catalogue/assets/assetToSeries'
import { assetsToType } from './catalogue/assets/assetToType'
import { addBookmark } from './catalogue/assets/bookmarks'
import { addFavorite, getAssetFavoriteList, removeFavorite } from './catalogue/assets/favorites'
import { getAssetHistoryNextEpisode } from './catalogue/assets/getAssetHistoryNextEpisode'
import { getAssetsByChannelId } from './catalogue/assets/getAssetsByChannelId'
import { getAssetsByFilter, getAssetsByMediaType } from './catalogue/assets/getAssetsByFilter'
import { getCollectionById } from './catalogue/assets/getCollectionById'
import { getLogoAsset } from './catalogue/assets/getLogoAsset'
import { getMediaAssetsByIdList } from './catalogue/assets/getMediaAssetsByIdList'
import { getSelfServiceLinks } from './catalogue/assets/getSelfServiceLinks'
import { mediaTypeNumber } from './catalogue/assets/mediaTypeNumber'
import { getChannelLogoList, getSeasonsList } from './catalogue/assets/seriesGroups'
import { addFullPersonalList } from './catalogue/personalLists/addPersonalList'
import { deleteAllPersonalList } from './catalogue/personalLists/deletePersonalList'
import { getPersonalList } from './catalogue/personalLists/getPersonalList'
import { stores } from './container'
import { assertPresence } from './foundation/errors/assertPresence'
import { endOfDay, startOfDay } from './foundation/utils/time'
import { getContinueWatchingRailV2 } from './pages/rails/getContinueWatchingRailV2'
import { getRecommendationRailV2 } from './pages/rails/getRecommendationRailV2'
import { getRentalsRailV2 } from './pages/rails/getRentalsRailV2'
import { getSeriesListV2 } from './pages/rails/getSeriesListV2'
import { getAggregatedWsql, getAggregatedWsqlForPersons } from './pages/search/getAggregatedWsql'
import { getSearchHistoryList, setSearchHistoryList } from './pages/search/searchHistory'
import { withDemoViewer } from './testing/demoViewer'
import { getChannelRailV2 } from './viewing/channels/getChannelRailV2'
import { getCurrentProgramByLinearList } from './viewing/liveTv/getCurrentProgramByLinearList'
import { getEpgDataV2 } from './viewing/liveTv/getEpgDataV2'
import { addRecordingV2, addSeriesRecordingV2 } from './viewing/recordings/addRecording'
import { getHouseholdQuota } from './viewing/recordings/getHouseholdQuota'
import { getSingleAndSeriesRecordListV2 } from './viewing/recordings/getRecordings'
import {
  getRecordingProgram,
  getScheduledRecordingAssets,
  getSingleRecordsAssetsV2,
} from './viewing/recordings/recordingAssets'
import { deleteRecordsList } from './viewing/recordings/removeRecordings'

/**
 * Waits until the stream completes and gives its last value. A stream that ends without a value
 * rejects, so a call that emits nothing fails its test.
 */
const ask = <T>(stream: Observable<T>) => lastValueFrom(stream)

/**
 * A function, so that the settings are read while a test runs. It fails at once when there are
 * none.
 */
const dms = () => assertPresence(stores.dmsStore.dms)

withDemoViewer()

/**
 * `T` is the caller's claim and isn't checked against `type`: the two have to be kept in step by
 * hand.
 */
const findAll = async <T>(type: 'Movie' | 'Series' | 'Linear') =>
  (await ask(getAssetsByMediaType(mediaTypeNumber(type), 200))) as T[]

describe('the catalogue', () => {
  it('has series with seasons, episodes in their order, and a next one to watch', async () => {
    const [series] = await findAll<NormalizedSeries>('Series')
    const seriesId = series?.seriesId ?? ''
    const seasons = await ask(getSeasonsList(seriesId, mediaTypeNumber('Episode')))
    expect(seasons.map(({ seasonNumber }) => seasonNumber)).toEqual(['1', '2', '3'])
    const season = { seriesId, seasonNumber: 2, assetType: 'Episode', pageIndex: 1, pageSize: 20 }
    const { items, totalCount } = await ask(getSeriesListV2(season))
    // `seasons[1]` is season 2, the one asked for above. Its own episode count has to agree with
    // the total of the list.
    expect(totalCount).toBe(seasons[1]?.episodesCount)
    const episodes = assetsToType(items) as NormalizedEpisode[]
    // The page starts with the season's first episode, so the item at index 0 has number 1, the
    // one at index 1 number 2, and so on.
    expect(episodes.map(({ episodeNumber }) => episodeNumber)).toEqual(episodes.map((_, index) => index + 1))
    expect(episodes.every(({ mediaFileId, seasonNumber }) => mediaFileId && seasonNumber === 2)).toBe(true)

    // A bookmark on the first episode of season 2 puts it into the watch history, so the next one
    // to watch has to be the second episode of that season.
    await ask(addBookmark(String(episodes[0]?.id), 100_000))
    expect(await getAssetHistoryNextEpisode(seriesId)).toBe(episodes[1]?.id)
    expect(await ask(getChannelLogoList(seriesId))).not.toHaveLength(0)
  })

  it('has collections of channels, whose programmes are known', async () => {
    const collection = (await ask(getCollectionById(COLLECTIONS.filmChannels))) as RevudaChannel
    expect(collection.name).toBe('Films and series')
    const { items, totalCount } = await ask(getChannelRailV2({ channelId: COLLECTIONS.filmChannels }))
    // The whole collection has to fit into one reply, because the ids taken from it stand for all
    // its channels below.
    expect(items).toHaveLength(totalCount)
    const ids = items.map(({ id }) => id as number)
    const channels = (await ask(getMediaAssetsByIdList(ids))) as NormalizedLinear[]
    expect(channels.every(({ mediaFileId, channelNumber }) => mediaFileId && channelNumber)).toBe(true)

    // One timestamp serves both the request and the check. Reading the clock twice could fail when
    // a programme ends in between.
    const liveTimestamp = Date.now()
    const current = await ask(getCurrentProgramByLinearList({ linearIdList: ids, liveTimestamp, allDayEpg: false }))
    const isOnAir = ({ startDate, endDate }: NormalizedProgram) =>
      startDate <= liveTimestamp && liveTimestamp <= endDate
    // Equal lists mean exactly one current programme for each channel. Both sides are sorted
    // because the order of the reply doesn't matter here. The sort compares numbers as text, which
    // does no harm as long as both sides do the same.
    expect(current.map(({ linearAssetId }) => linearAssetId).sort()).toEqual([...ids].sort())
    expect(current.every(isOnAir)).toBe(true)
  })

  it('shows mosaics in the guide', async () => {
    const wSql = "(and IsMosaicEvent='1' MosaicInfo='video' start_date>'-500000' end_date<'500000')"
    const { objects } = await ask(getAssetsByFilter({ wSql }))
    const [event] = assetsToType(objects) as NormalizedProgram[]
    // The guide is asked for the day on which the event found above starts, so that the event is
    // sure to fall into the range.
    const day = { startTime: startOfDay(event?.startDate), endTime: endOfDay(event?.startDate) }
    const guide = await ask(
      getEpgDataV2({ ...day, linearIdList: [event?.linearAssetId as number], loadMosaicPrograms: true }),
    )
    // The mosaic's entry is recognised by its permanent programme, which is the event itself, and
    // not by the channel.
    const mosaic = guide.find(({ permanentProgram }) => permanentProgram?.id === event?.id)
    expect(mosaic?.mosaicInfo).toMatchObject({ type: 'mosaic', sourceLinearAssetId: event?.linearAssetId })
    // A missing channel list gives undefined here, which fails the comparison as well.
    expect(mosaic?.mosaicInfo.mosaicChannelsInfo?.length).toBeGreaterThan(1)
  })

  it('keeps favourites', async () => {
    const favorites = async () => (await ask(getAssetFavoriteList('Linear'))).map(({ assetId }) => assetId)
    const before = await favorites()
    // Picks a channel that isn't a favourite yet, as the comparison below expects one more entry.
    // The demo content needs at least one such channel: the cast would hide an undefined id.
    const added = (await findAll<NormalizedLinear>('Linear')).find(({ id }) => !before.includes(id))?.id as number
    await ask(addFavorite(added))
    // A new favourite comes last. Removing it restores the former list, order included.
    expect(await favorites()).toEqual([...before, added])
    await ask(removeFavorite(added))
    expect(await favorites()).toEqual(before)
  })

  it('has the operator’s logo and links', async () => {
    expect(await ask(getLogoAsset())).toMatchObject({ mediaType: 'Logo' })
    const links = await ask(getSelfServiceLinks(COLLECTIONS.selfService))
    // `every` is true for an empty list, so the length has to be checked separately.
    expect(links.length).toBeGreaterThan(0)
    expect(links.every(({ name, link }) => name && link)).toBe(true)
  })
})

describe('what was watched', () => {
  it('goes on where it was left, recordings too', async () => {
    const query = {
      typeIn: `${mediaTypeNumber('Movie')},${mediaTypeNumber('Episode')},1`,
      statusEqual: 'progress' as const,
    }
    const { items } = await ask(getContinueWatchingRailV2({ ...query, pageSize: 20 }))
    // As sets, the two sides ignore order and repetition: each of the three kinds has to occur,
    // and no other may.
    expect(new Set(items.map(({ mediaType }) => mediaType))).toEqual(new Set(['Movie', 'Episode', 'Program']))
    // The defaults make incomplete bookmarks fail: without a position 0 > 0 is false, and without
    // a duration no positive position is below 0.
    expect(items.every(({ bookmark: { position = 0, duration = 0 } }) => position > 0 && position < duration)).toBe(
      true,
    )
  })

  it('leads to recommendations', async () => {
    const partnerListId = dms().savedInterestItemsList as number
    const countEntries = async () => (await ask(getPersonalList({ partnerListTypes: [partnerListId] }))).totalCount
    // Empties the list first so that the count below covers only the new entries. One call deletes
    // fifty at most, so zero is reached only if the list held no more than that.
    await ask(deleteAllPersonalList({ partnerListId }))
    expect(await countEntries()).toBe(0)
    const typeArr = [mediaTypeNumber('Movie')]
    // A refused entry would arrive as an `Error` value and not reject, so the test can't rely on
    // this call failing. The count below is what proves that the entries were stored.
    await ask(
      addFullPersonalList({
        partnerListId,
        recommendationFields: ['Genre'],
        typeArr,
        suggestedCalculationByLastXItems: 3,
      }),
    )
    // Three history items give three entries only if each film has a genre, since an asset without
    // one is skipped.
    expect(await countEntries()).toBe(3)
    const { items } = await ask(
      getRecommendationRailV2({ partnerListTypeIn: partnerListId, pageIndex: 1, pageSize: 20 }),
    )
    expect(items.length).toBeGreaterThan(10)
  })
})

describe('the shop', () => {
  it('rents a film', async () => {
    const { objects } = await ask(getAssetsByChannelId({ channelId: COLLECTIONS.rentTonight }))
    const films: NormalizedMovie[] = objects.map(assetToMovie)
    // A function, because the prices are needed once before the purchase and once after it.
    const getPrices = () => ask(filesGetProductPrices(films.map(({ mediaFileId }) => mediaFileId)))
    // Some films of the collection may already be rented or free, so the test looks for one that
    // can still be bought.
    const offer = (await getPrices()).find(({ purchaseStatus }) => purchaseStatus === 'for_purchase')
    const mediaFileId = offer?.fileId as number
    const [rental] = await ask(getPpvByFileIds(mediaFileId))
    // The rental's own price has to agree with the price found through the film's file.
    expect(rental).toMatchObject({ price: { amount: offer?.price.amount, currency: 'EUR' }, isSubscriptionOnly: false })

    const rented = async () => (await ask(getRentalsRailV2({ pageIndex: 1, pageSize: 20 }))).items.map(({ id }) => id)
    const before = await rented()
    const purchase = { partnerId: 1, mediaFileId, ppvModuleId: rental?.id ?? '', price: offer?.price.amount }
    expect(await transactionsPurchase(purchase)).toEqual({ state: 'OK' })
    const film = films.find(film => film.mediaFileId === mediaFileId)
    // The new rental comes first and the earlier ones keep their order behind it.
    expect(await rented()).toEqual([film?.id, ...before])
    // Forgets the prices read before the purchase, so that the status below comes from a new
    // request.
    clearFilePrices()
    expect((await getPrices()).find(({ fileId }) => fileId === mediaFileId)?.purchaseStatus).toBe('ppv_purchased')
    const history = await ask(transactionsHistoryRecursively())
    // The history names the film by its asset id as text, not by the id of the media file that was
    // paid for.
    expect(history.objects[0]?.purchasedItemCode).toBe(String(film?.id))
    // One rental for adults is left out.
    expect(history.objects).toHaveLength((history.totalCount ?? 0) - 1)
  })

  it('presents the subscriptions that contain a film', async () => {
    const { objects } = await ask(getAssetsByChannelId({ channelId: COLLECTIONS.cinema }))
    const subscriptions = await ask(mediaFileGetSubscription(assetToMovie(objects[0] as never).mediaFileId as number))
    const ids = subscriptions.map(({ id }) => id as string)
    const assetType = mediaTypeNumber('Package')
    // Each subscription has to have exactly one package asset that presents it.
    expect(await ask(subscriptionsGetAssets(ids, assetType))).toHaveLength(ids.length)
    expect((await ask(subscriptionsGetSets())).length).toBeGreaterThan(0)
    const query = { collectionId: COLLECTIONS.basePlans, assetType, subscriptionExcludeIds: ids, userCustomerType: '1' }
    const plans = await ask(collectionGetBaseAssetList(COLLECTIONS.basePlans, '1'))
    // Works out the expected result by hand from the full list of plans. The id in the metas is
    // turned into text because `ids` holds text.
    const others = plans.filter(({ metas }) => !ids.includes(String(metas.SubscriptionID)))
    // Makes sure that the exclusion has something to exclude. Otherwise the last comparison would
    // hold even if the excluded ids were ignored.
    expect(others.length).toBeLessThan(plans.length)
    expect(await ask(collectionGetAssetList(query))).toEqual(others)
  })
})

describe('the recorder', () => {
  // Reads both lists anew at each call, for the comparisons before and after an order.
  const lists = () => ask(getSingleAndSeriesRecordListV2({ statusIn: 'RECORDED, SCHEDULED, RECORDING' }, 5))

  it('records a programme and a series, and deletes them again', async () => {
    const before = await lists()
    const wSql = "(and asset_type='epg' start_date>'3600' start_date<'90000' SeriesID!='')"
    const { objects } = await ask(getAssetsByFilter({ wSql }, { pageSize: 200 }))
    const known = before.singles.map(({ assetId }) => assetId)
    // Leaves out what can't be recorded and what is already among the recordings, since ordering
    // it again wouldn't add an entry.
    const programmes = (assetsToType(objects) as NormalizedProgram[]).filter(
      ({ recordable, id }) => recordable && !known.includes(id),
    )
    const [single] = programmes
    // An episode of another series, so that the series order doesn't cover the single recording
    // and the two can be told apart.
    const episode = programmes.find(({ seriesId }) => seriesId !== single?.seriesId)
    const { availableQuota = 0 } = await ask(getHouseholdQuota())
    expect(await ask(addRecordingV2({ assetId: single?.id }))).toMatchObject({
      status: 'SCHEDULED',
      assetId: single?.id,
    })
    // The quota counts seconds and the duration is in milliseconds: a programme of 3,600,000 takes
    // 3600 off the quota.
    expect((await ask(getHouseholdQuota())).availableQuota).toBe(availableQuota - (single?.duration ?? 0) / 1000)
    const order = { type: 'SERIES', epgId: episode?.id, seriesId: episode?.seriesId } as const
    const { series } = await ask(addSeriesRecordingV2(order, 25))
    expect(series).toMatchObject({ seriesId: episode?.seriesId })

    const after = await lists()
    expect(after.series).toHaveLength(before.series.length + 1)
    // The single order adds one entry. More than one means that the series order has scheduled
    // episodes of its own.
    expect(after.singles.length).toBeGreaterThan(before.singles.length + 1)
    const scheduled = await ask(getScheduledRecordingAssets(1, 20))
    expect(scheduled.items.map(({ id }) => id)).toContain(single?.id)
    // Only the series is deleted, so only the list of series is compared with its former state.
    // The single recording stays.
    await ask(deleteRecordsList([{ id: series.id, type: 'SERIES' }]))
    expect((await lists()).series).toEqual(before.series)
  })

  it('has recordings to watch', async () => {
    const { items, totalCount } = await ask(getSingleRecordsAssetsV2({ pageIndex: 1, pageSize: 3 }))
    expect(items).toHaveLength(3)
    // The total counts the recordings of all pages, not just the three of this one.
    expect(totalCount).toBeGreaterThan(3)
    const id = items[1]?.id as number
    const programme = await ask(getRecordingProgram([id], 'epg', false))
    // Looked up by its asset id, the programme has to carry its recording's data, whose id isn't
    // known beforehand.
    expect(programme).toMatchObject({ id, isRecordProgram: true, recordData: { recordingId: expect.any(Number) } })
  })
})

it('searches for films and people, and remembers what was chosen', async () => {
  const search = { searchString: 'light', searchAttributes: ['name', 'actors'] as const, providerWsql: '' }
  const wSql = getAggregatedWsql({ ...search, wSql: `(and asset_type='${mediaTypeNumber('Movie')}')` })
  const [film] = assetsToType((await ask(getAssetsByFilter({ wSql }))).objects)
  // The search also covers actors, yet the first film found has to match by its title. The
  // comparison ignores case.
  expect(film?.title).toMatch(/light/i)
  const people = getAggregatedWsqlForPersons({ searchString: 'iris', assetTypes: dms().mediaTypes, wSql: '' })
  expect((await ask(getAssetsByFilter({ wSql: people }))).objects.map(({ name }) => name)).toContain('Iris Halvorsdal')

  await ask(setSearchHistoryList(film?.id as number, 'media', dms().chosenSearchList))
  // The expected array has one element and its length counts too, so the chosen film has to be the
  // only entry in the search history.
  expect(await ask(getSearchHistoryList(dms().chosenSearchList))).toMatchObject([{ id: film?.id }])
})
