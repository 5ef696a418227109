/*
 * Runs one local service with a fixed clock and the test catalogue, and talks to it through the
 * client as an application would. The service is shared by all tests, so each test begins with a
 * reset, a new client and a new login. Some tests then change the household directly in the
 * service's state or shift the clock, and check what the next replies say. The groups cover the
 * readability of replies, German genre names, watching, recording and prices.
 */
import { firstValueFrom } from 'rxjs'
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import * as client from '../../service-client'
import { type LocalService, startLocalService } from '../startLocalService'
import type { Household } from '../state/DemoState'
import { buildTestCatalogue, HOUR } from '../testCatalogue'

/**
 * The string has no time zone, so it is read as local time.
 */
const NOW = new Date('2026-03-10T12:20:00')

let service: LocalService
let revuda: client.RevudaClient

/**
 * An action whose reply stream completes without a value resolves to undefined; without the
 * default value, firstValueFrom would reject.
 */
const request = <R>(action: client.RevudaRequest<R>) =>
  firstValueFrom(revuda.request(action), { defaultValue: undefined }) as Promise<R>

/**
 * This is a function because the service doesn't exist yet when the file is loaded. It returns the
 * live object, so changes that a test makes to it reach the service.
 */
const household = () => [...service.state.households.values()][0] as Household

beforeAll(async () => {
  // Port 0 lets the system pick a free port, which is why the client below takes its address from
  // service.url.
  service = await startLocalService({ port: 0, now: () => NOW, buildCatalogue: buildTestCatalogue })
})
afterAll(() => service.close())

beforeEach(async () => {
  // The reset has to come before the login, so that the session belongs to the state that the test
  // works with.
  service.reset()
  revuda = new client.RevudaClient({ endpointUrl: service.url, clientTag: 'test' })
  const { loginSession } = await request(new client.OttUserLoginAction({ username: 'alex', password: 'demo' }))
  // Later requests of this client carry the zs of the login, so the tests don't have to pass it
  // themselves.
  revuda.appendDefaultRequestOptions({ zs: loginSession?.zs })
})

describe('every reply', () => {
  // Removes the spy on console.warn, so that calls counted in one case don't carry over to the
  // next.
  afterEach(() => vi.restoreAllMocks())

  it.each([
    new client.AssetGetAction({ id: '21' }),
    new client.AssetListAction({}),
    new client.AssetCountAction({}),
    new client.AssetHistoryListAction({}),
    new client.BookmarkListAction({ filter: new client.RevudaBookmarkFilter({ assetIdIn: '21,22' }) }),
    new client.ChannelGetAction({ id: 1 }),
    new client.ChannelListAction({}),
    new client.DeviceBrandListAction(),
    new client.EntitlementListAction({}),
    new client.FavoriteListAction({}),
    new client.HouseholdGetAction(),
    new client.HouseholdDeviceGetAction({ udid: 'demo-phone' }),
    new client.HouseholdDeviceListAction(),
    new client.HouseholdPaymentGatewayInvokeAction({ paymentGatewayId: 1, intent: 'Config' }),
    new client.HouseholdPaymentGatewayListAction(),
    new client.HouseholdPaymentMethodListAction(),
    new client.HouseholdQuotaGetAction(),
    new client.ImageTypeListAction({}),
    new client.LanguageListAction({}),
    new client.OttUserGetAction(),
    new client.OttUserUpdateDynamicDataAction({
      key: 'age_threshold',
      value: new client.RevudaStringValue({ value: '12' }),
    }),
    new client.PersonalListListAction({}),
    new client.PpvListAction({}),
    new client.ProductPriceListAction({
      filter: new client.RevudaProductPriceFilter({ fileIdIn: '210,220,230', subscriptionIdIn: '1001,1002' }),
    }),
    new client.RatioListAction(),
    new client.RecordingListAction({}),
    new client.SeriesRecordingListAction({}),
    new client.SessionGetAction(),
    new client.SsoAdapterProfileInvokeAction({ intent: 'Reset Password' }),
    new client.StreamingDeviceListAction({}),
    new client.SubscriptionListAction({
      filter: new client.RevudaSubscriptionFilter({ subscriptionIdIn: '1001, 1011' }),
    }),
    new client.SubscriptionSetListAction({}),
    new client.TagListAction({ filter: new client.RevudaTagFilter({ typeEqual: 101 }) }),
    new client.TransactionHistoryListAction({}),
    new client.UserAssetRuleListAction({ filter: new client.RevudaUserAssetRuleFilter({ assetIdEqual: 23 }) }),
  ])('is one that the client can read: $constructor.name', async action => {
    // The spy must be in place before the request, since the client reads the reply while the
    // request runs.
    const warn = vi.spyOn(console, 'warn')
    expect(await request(action as client.RevudaRequest<unknown>)).toBeInstanceOf(client.RevudaObjectBase)
    // An object of the right class isn't enough: a warning on the console during the request also
    // fails the case.
    expect(warn).not.toHaveBeenCalled()
  })
})

it('finds the assets of a genre under the German name that it has told', async () => {
  revuda.appendDefaultRequestOptions({ language: 'de' })
  // Both searches below run in German, because the language was made a default option first.
  const find = (wSql: string) =>
    request(new client.AssetListAction({ filter: new client.RevudaSearchAssetFilter({ wSql }) }))
  const { objects } = await find("Genre='Adventure'")
  const genres = objects[0]?.tags?.Genre?.objects.map(({ value }) => value)
  expect(genres).toEqual(['Drama', 'Abenteuer'])
  // The English and the German name must find the same assets, so a client can search with the
  // value that it was shown.
  expect(await find("Genre='Abenteuer'")).toEqual(await find("Genre='Adventure'"))
})

describe('watching', () => {
  // Reports a position without a player action, so the bookmark is finished only if the position
  // is far enough into the episode.
  const watch = (id: number, position: number) =>
    request(
      new client.BookmarkAddAction({
        bookmark: new client.RevudaBookmark({ id: String(id), type: 'media', position }),
      }),
    )
  const nextEpisode = async () => (await request(new client.AssetHistoryGetNextEpisodeAction({ assetId: 30 }))).assetId

  beforeEach(() => {
    // Any bookmark left in the state could count as the last one watched and change the expected
    // episode.
    for (const { bookmarks } of household().users) bookmarks.clear()
  })

  it('continues the last episode, or the next one once that is finished', async () => {
    // With nothing watched, the first episode of the series is the one to begin with.
    expect(await nextEpisode()).toBe(31)
    await watch(31, 1200)
    expect(await nextEpisode()).toBe(31)
    // 1200 seconds left episode 31 unfinished, but 5900 reaches the share of its duration that
    // counts as finished, so 32 follows.
    await watch(31, 5900)
    expect(await nextEpisode()).toBe(32)
  })

  it.each([
    ['all', [32, 31]],
    ['progress', [32]],
    ['DONE', [31]],
  ])('lists what was watched: %s', async (statusEqual, ids) => {
    await watch(31, 5900)
    // Without this minute both bookmarks would have the same date, and the order "newest first"
    // could not be checked.
    service.shiftClock(60)
    await watch(32, 100)
    // All conditions apply together, so the expected ids pass the status, the type, the age and
    // the query. The upper-case "DONE" checks that case is ignored in the status.
    const filter = new client.RevudaAssetHistoryFilter({
      statusEqual: statusEqual as client.RevudaWatchStatus,
      typeIn: '603',
      daysLessThanOrEqual: 50,
      wSql: "(and SeriesID='light')",
    })
    const { objects } = await request(new client.AssetHistoryListAction({ filter }))
    expect(objects.map(({ assetId }) => assetId)).toEqual(ids)
  })
})

describe('recording', () => {
  // Gives the asset ids in the order of the reply, so the expectations below check the sorting
  // too.
  const recordedIds = async (statusIn: string) => {
    const filter = new client.RevudaRecordingFilter({ statusIn })
    const { objects } = await request(new client.RecordingListAction({ filter }))
    return objects.map(({ assetId }) => assetId)
  }
  const record = (assetId: number) =>
    request(new client.RecordingAddAction({ recording: new client.RevudaRecording({ assetId }) }))
  const freeSpace = async () => (await request(new client.HouseholdQuotaGetAction())).availableQuota

  // Recordings already in the state would take up quota and appear in the lists.
  beforeEach(() => household().recordings.clear())

  it('turns a scheduled programme into a recorded one as time goes by', async () => {
    const { id, status } = await record(11_025)
    expect(status).toBe('SCHEDULED')
    // A scheduled recording already uses quota, before anything has been recorded.
    expect(await freeSpace()).toBe(99 * HOUR)
    // Two hours later the programme is over, and no further request is needed to change its
    // status.
    service.shiftClock(2 * HOUR)
    expect(await recordedIds('RECORDED, RECORDING')).toEqual([11_025])
    // The uneven spaces around the operators are part of the test: the query must be understood
    // with and without them.
    const wSql = "(and asset_type='recording' start_date <'0' end_date < '0')"
    const { objects } = await request(
      new client.AssetListAction({ filter: new client.RevudaSearchAssetFilter({ wSql }) }),
    )
    expect(objects).toEqual([expect.any(client.RevudaRecordingAsset)])
    // Deleting takes the id of the recording, not the asset id 11025 that the lists return.
    await request(new client.RecordingDeleteAction({ id }))
    expect(await recordedIds('RECORDED, SCHEDULED, RECORDING')).toEqual([])
  })

  it('records the coming episodes of a series and forgets them with it', async () => {
    const recording = new client.RevudaSeriesRecording({ epgId: 11_028, seriesId: 'reef', type: 'SERIES' })
    const { id } = await request(new client.SeriesRecordingAddAction({ recording }))
    // The episode on air is included as well, although the request names the later programme
    // 11028.
    expect(await recordedIds('RECORDING')).toEqual([11_024])
    expect(await recordedIds('SCHEDULED')).toEqual([11_044, 11_040, 11_036, 11_032, 11_028])
    // Cancelling the series removes the scheduled episodes and also the one that is being
    // recorded.
    await request(new client.SeriesRecordingCancelAction({ id }))
    expect(await recordedIds('SCHEDULED, RECORDING')).toEqual([])
  })

  it('refuses what no longer fits', async () => {
    // The first recording fits into one and a half hours, but the second would go beyond them and
    // is refused with code 3042.
    household().recordingQuota = 1.5 * HOUR
    await record(11_025)
    await expect(record(11_026)).rejects.toMatchObject({ code: '3042' })
  })
})

describe('prices', () => {
  // Reduces each price to its status and amount; a file with several offers gives several pairs,
  // in the order of the reply.
  const prices = async (fileIdIn: string) => {
    const filter = new client.RevudaProductPriceFilter({ fileIdIn })
    const { objects } = await request(new client.ProductPriceListAction({ filter }))
    return objects.map(({ purchaseStatus, price }) => [purchaseStatus, price?.amount])
  }

  it.each([
    ['free', '230', [['free', 0]]],
    ['part of an owned plan', '220', [['subscription_purchased', 0]]],
    ['part of another plan', '240', [['for_purchase_subscription_only', 0]]],
    ['rented', '210', [['ppv_purchased', 3.99]]],
  ])('of a film that is %s', async (_, fileId, expected) => {
    expect(await prices(fileId)).toEqual(expected)
  })

  it('of a film whose payment is pending', async () => {
    // An entitlement to the film would give another status, such as the "ppv_purchased" above, so
    // all are removed first.
    household().entitlements = []
    // The pending purchase is noted under a string, so the number 21 would not match in this set.
    household().pendingPurchases.add('21')
    expect(await prices('210')).toEqual([['pending_entitlement', 3.99]])
  })

  it('of a film that can be rented in two ways', async () => {
    household().entitlements = []
    // Without an entitlement or a pending payment, both offers are listed, the cheaper one first.
    expect(await prices('210')).toEqual([
      ['for_purchase', 3.99],
      ['for_purchase', 5.99],
    ])
  })
})
