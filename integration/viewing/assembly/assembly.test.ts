/*
 * Tests the helpers that complete playable assets with prices, rents, bookmarks and current
 * programmes. A test scripts the service, builds entities from plain records, passes them to a
 * helper and checks what the entities then hold, in places also what was requested. Starting the
 * service again within a test swaps the replies, while the entities keep what they were given
 * before.
 */
import { runInAction } from 'mobx'
import { describe, expect, it } from 'vitest'
import { setPurchaseCache } from '../../account/commerce/purchaseCache'
import { Linear } from '../../catalogue/entities/Linear'
import { Movie } from '../../catalogue/entities/Movie'
import { Program } from '../../catalogue/entities/Program'
import { stores } from '../../container'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { linearRecord, programRecord, vodRecord } from '../../testing/entityRecords'
import { setFlags, setUpRailTests, startRailService } from '../../testing/railService'
import { refuse } from '../../testing/scriptedService'
import { addBookmarkToPlayable, addBookmarkToRecords } from './bookmarks'
import { addCurrentProgramToLinear, mapLinearsToCurrentQelPrograms } from './currentPrograms'
import { filterPurchaseStatusToLinear } from './filters'
import { addRentPossibilitiesToPlayable } from './offers'
import {
  addCachedPurchaseToPlayable,
  addPriceToPurchasedPlayable,
  addPurchaseStatusToPlayable,
  checkProductPriceStatus,
} from './prices'

/**
 * `fileId` has to equal the `mediaFileId` of the record that the price is meant for; `vodRecord`
 * uses 10 by default. An undefined `ppvModuleId` is dropped when the reply is turned into JSON.
 */
const price = (fileId: number, purchaseStatus: string, ppvModuleId?: string) => ({
  objectType: 'RevudaPpvPrice',
  fileId,
  purchaseStatus,
  ppvModuleId,
})

const servePrices = (...prices: ReturnType<typeof price>[]) => startRailService({ 'productprice/list': prices })

setUpRailTests()

describe('prices', () => {
  it('prefers a purchased price, and sets only such a one when told so', async () => {
    // File 10 has two prices with the purchased one second, so taking simply the first would fail
    // the test. File 11 has only an offer.
    servePrices(price(10, 'for_purchase'), price(10, 'ppv_purchased'), price(11, 'for_purchase'))
    const [rented, offered] = [new Movie(vodRecord()), new Movie(vodRecord({ mediaFileId: 11 }))]
    // Has to run before `addPurchaseStatusToPlayable`, which also sets prices that are not
    // purchased and would hide whether this helper left the price alone.
    expect(await addPriceToPurchasedPlayable(offered)).toBeUndefined()
    expect(offered.price).toBeUndefined()
    await addPurchaseStatusToPlayable([rented, offered])
    expect([rented.isRented, offered.isPurchased]).toEqual([true, false])
  })

  // `own` is the status expected from `addCachedPurchaseToPlayable`, `others` the one from
  // `addPurchaseStatusToPlayable`. A pending purchase shows only in the former: `for_purchase`
  // becomes `pending_entitlement` there and stays `for_purchase` on the card. A price that is
  // already free stays free, and "Redirect" changes neither.
  it.each([
    { state: 'OK', served: 'for_purchase', own: 'ppv_purchased', others: 'ppv_purchased' },
    {
      state: 'OK',
      served: 'for_purchase_subscription_only',
      own: 'subscription_purchased',
      others: 'subscription_purchased',
    },
    { state: 'Pending', served: 'for_purchase', own: 'pending_entitlement', others: 'for_purchase' },
    { state: 'Pending', served: 'free', own: 'free', others: 'free' },
    { state: 'Redirect', served: 'for_purchase', own: 'for_purchase', others: 'for_purchase' },
  ] as const)('applies a recent "$state" to $served', async ({ state, served, own, others }) => {
    servePrices(price(10, served))
    // Set after the service has started, since starting installs an empty cache. File 10 ties the
    // purchase to both the served price and the default film.
    setPurchaseCache({ purchaseState: state, mediaFileId: 10, endDate: 99 })
    const [card] = await addPurchaseStatusToPlayable([new Movie(vodRecord())])
    const asset = await addCachedPurchaseToPlayable(new Movie(vodRecord()))
    expect([asset.price?.purchaseStatus, card?.price?.purchaseStatus]).toEqual([own, others])
    // The service doesn't know of the purchase yet, which must not take it back.
    expect(await checkProductPriceStatus(asset)).toBeUndefined()
  })

  it('notices a rental that has run out, past the price cache', async () => {
    servePrices(price(10, 'ppv_purchased'))
    const asset = await addCachedPurchaseToPlayable(new Movie(vodRecord()))
    // From here on the service only offers the film for purchase, while `asset` still holds the
    // purchased price from the first reply.
    servePrices(price(10, 'for_purchase'))
    // A film that was given no price before has no rental to lose, so the check reports nothing.
    expect(await checkProductPriceStatus(new Movie(vodRecord()))).toBeUndefined()
    // The elements are evaluated from left to right, so `isRented` is read once the check has
    // ended and shows that it updated the asset as well.
    expect([await checkProductPriceStatus(asset), asset.isRented]).toEqual([true, false])
  })

  it('keeps the channels that are owned or advertise a package, and all with the flag off', async () => {
    const service = servePrices(price(1, 'free'), price(2, 'for_purchase'), price(3, 'for_purchase'))
    // Channel 1 is free, 2 is only for sale, 3 is for sale but advertises a package, and 4
    // advertises one but has no price at all. That leaves 1 and 3.
    const channels = [1, 2, 3, 4].map(id => new Linear(linearRecord({ id, mediaFileId: id, representPackage: id > 2 })))
    await setFlags({ PERFORMANCE_PRODUCT_PRICE_HERO_EPG: false })
    // With the flag off the channels come back without a single request being sent.
    expect([await filterPurchaseStatusToLinear(channels), service.requests]).toEqual([channels, []])
    await setFlags({})
    expect((await filterPurchaseStatusToLinear(channels)).map(({ id }) => id)).toEqual([1, 3])
  })

  it('offers no rent that is for subscribers only', async () => {
    // Both prices belong to file 10 and differ only in their module. Module "a" is for subscribers
    // only, so "b" is the one rent left.
    startRailService({
      'productprice/list': [price(10, 'for_purchase', 'a'), price(10, 'for_purchase', 'b')],
      'ppv/list': ['a', 'b'].map(id => ({ objectType: 'RevudaPpv', id, isSubscriptionOnly: id === 'a' })),
    })
    const [asset] = await addRentPossibilitiesToPlayable([new Movie(vodRecord())])
    expect(asset?.rents.map(({ data, mediaFileId }) => [data.id, mediaFileId])).toEqual([['b', 10]])
  })
})

describe('bookmarks', () => {
  it('go to the programme or to its recording, each by its own id, and outlast a failure', async () => {
    // Ids are strings on the wire and numbers in the expected bookmarks. The positions, 30 for the
    // programme and 90 for the recording, tell which reply ended up where.
    const bookmarks = [3, 9].map(id => ({ objectType: 'RevudaBookmark', id: String(id), position: id * 10 }))
    const service = startRailService({ 'bookmark/list': bookmarks })
    // The duration is given in milliseconds and expected in seconds on the bookmark: 5,400,000
    // becomes 5400.
    const record = programRecord({ duration: 5_400_000, isRecordProgram: true, recordData: { recordingId: 9 } })
    const program = new Program(record)
    await Promise.all([addBookmarkToPlayable([program]), addBookmarkToRecords([program])])
    // The order of the two filters is compared too, so the programme's request has to go out
    // before the recording's.
    expect(service.filters('bookmark/list')).toMatchObject([
      { assetIdIn: '3', assetTypeEqual: 'epg' },
      { assetIdIn: '9', assetTypeEqual: 'recording' },
    ])
    // The refusal must neither make the helper reject nor clear the bookmarks that are already
    // set.
    startRailService({ 'bookmark/list': refuse() })
    await addBookmarkToPlayable([program])
    expect([program.bookmark, program.recordBookmark]).toMatchObject([
      { assetId: 3, position: 30, duration: 5400 },
      { assetId: 9, position: 90, duration: 5400 },
    ])
  })
})

describe('current programmes', () => {
  // The permanent programme, id 3, is picked only when mosaics are supported and `keep` is false;
  // otherwise the mosaic programme itself, id 50, stays.
  it.each([
    { isMosaicSupported: true, keep: false, id: 3 },
    { isMosaicSupported: true, keep: true, id: 50 },
    { isMosaicSupported: false, keep: false, id: 50 },
  ])('picks $id with mosaic support $isMosaicSupported and keep $keep', ({ isMosaicSupported, keep, id }) => {
    startRailService()
    // Has to follow `startRailService`, which puts the configuration in the store that is changed
    // here.
    runInAction(() => {
      assertPresence(stores.dmsStore.dms).mosaicInfo.isMosaicSupported = isMosaicSupported
    })
    const channel = new Linear(linearRecord())
    // The mosaic names channel 5 while the channel under test has id 2, yet it gets a current
    // programme in all three cases.
    const mosaic = programRecord({ id: 50, linearAssetId: 5, permanentProgram: programRecord() })
    mapLinearsToCurrentQelPrograms([channel], [mosaic], true, keep)
    expect(channel.currentProgram?.id).toBe(id)
  })

  it.each([
    [false, undefined],
    [true, true],
  ])('with gap filling %s gives a channel off the air a gap programme: %s', async (fillGaps, notFound) => {
    // Without a script the service answers with empty lists, so no programme is found for the
    // channel.
    startRailService()
    const channel = new Linear(linearRecord())
    // This earlier programme has `notFound` false. Expecting undefined without gap filling
    // therefore also proves that it does not linger.
    channel.setupCurrentProgram(programRecord())
    await addCurrentProgramToLinear([channel], Date.now(), fillGaps)
    expect(channel.currentProgram?.data.notFound).toBe(notFound)
  })
})
