import { lastValueFrom, type Observable } from 'rxjs'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { wireObject } from '../../../local-service/server/wireObject'
import { installEmptyCache } from '../../testing/emptyCache'
import { freshStores } from '../../testing/freshStores'
import { refuse, type Script, startScriptedService } from '../../testing/scriptedService'
import { subscriptionsCancel, subscriptionsGetEntitlements, subscriptionsGetPpvEntitlements } from './entitlements'
import { clearFilePrices, filesGetProductPrices } from './filePrices'
import { getPpvByFileIds } from './getPpvList'
import { getSubscriptionsList, mediaFileGetSubscription } from './getSubscriptions'
import { getProductPrices, subscriptionsGetProductPrices } from './productPrices'
import { type CachedPurchase, getPurchaseCache, setPurchaseCache } from './purchaseCache'
import { SubscriptionsRepository } from './SubscriptionsRepository'
import { collectionGetAssetList, collectionGetBaseAssetList, subscriptionsGetAssets } from './subscriptionAssets'
import { transactionsHistoryRecursively } from './transactionsHistory'
import { transactionsPurchase } from './transactionsPurchase'

const ask = <T>(stream: Observable<T>) => lastValueFrom(stream, { defaultValue: 'nothing' as const })

let service: ReturnType<typeof startScriptedService>
const start = (script?: Script) => {
  service = startScriptedService(script)
}
const filters = () => service.requests.map(([, { filter }]) => filter as Record<string, unknown>)

beforeEach(() => {
  start()
  clearFilePrices()
  vi.useFakeTimers({ toFake: ['Date'] })
  for (const level of ['error', 'warn'] as const) vi.spyOn(console, level).mockReturnValue()
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

it.each<[string, () => Observable<unknown>, object]>([
  [
    'subscriptions of the household',
    subscriptionsGetEntitlements,
    { productTypeEqual: 'subscription', entityReferenceEqual: 'household', isExpiredEqual: false },
  ],
  [
    'rentals, the latest first',
    subscriptionsGetPpvEntitlements,
    { productTypeEqual: 'ppv', isExpiredEqual: false, orderBy: 'PURCHASE_DATE_DESC' },
  ],
  [
    'what presents subscriptions',
    () => subscriptionsGetAssets([1, "2'"], 605),
    {
      wSql: "(and (or asset_type = '605' ) (or SubscriptionID = '1' SubscriptionID = '2%27' ) )",
      orderBy: 'START_DATE_ASC',
    },
  ],
  [
    'offers of one type',
    () => collectionGetAssetList({ collectionId: 4, assetType: 605 }),
    { idEqual: 4, wSql: "(and (or asset_type='605')   )" },
  ],
  [
    'offers for a customer',
    () =>
      collectionGetAssetList({
        collectionId: 4,
        packageSubscriptionIds: [1, 2],
        subscriptionExcludeIds: [3, 4],
        userCustomerType: "x'",
      }),
    {
      wSql: "(and  (or SubscriptionID='1' SubscriptionID='2') (and SubscriptionID!='3' SubscriptionID!='4')  CustomerTypeBlacklist!='x%27')",
    },
  ],
  [
    'plans for a customer',
    () => collectionGetBaseAssetList(4, 'gold'),
    { idEqual: 4, wSql: "(or (and planToUserTypes = 'gold') (and planToUserTypes = 'all'))" },
  ],
])('asks for %s', async (_, call, filter) => {
  await ask(call())
  expect(filters()).toEqual([expect.objectContaining(filter)])
})

it('asks nothing about no subscriptions: that could mean all of them', async () => {
  expect(await ask(getSubscriptionsList([]))).toEqual([])
  expect(await ask(subscriptionsGetAssets([], 605))).toEqual([])
  expect(await ask(subscriptionsGetProductPrices([]))).toBe('nothing')
  expect(service.requests).toEqual([])
})

it('ends a subscription with the paid month', async () => {
  await ask(subscriptionsCancel(12))
  expect(service.requests).toEqual([['entitlement/cancelRenewal', { subscriptionId: '12' }]])
})

describe('subscriptions', () => {
  const subscription = (id: number) =>
    wireObject('RevudaSubscription', { id: String(id), name: `Plan ${id}`, dependencyType: 'BASE' })
  const script: Script = {
    'subscription/list': ({ filter }) =>
      (filter.mediaFileIdEqual === 9 ? [] : [1, 2, 3])
        .filter(id => filter.mediaFileIdEqual || filter.subscriptionIdIn.split(', ').includes(String(id)))
        .map(subscription),
  }

  it('are remembered for a quarter of an hour, by id and by media file', async () => {
    start(script)
    const titles = async (stream: Observable<{ title?: string }[]>) => (await lastValueFrom(stream)).map(s => s.title)
    expect(await titles(getSubscriptionsList([1, 2]))).toEqual(['Plan 1', 'Plan 2'])
    expect(await titles(getSubscriptionsList(['2', '1']))).toEqual(['Plan 2', 'Plan 1'])
    expect(filters().map(({ subscriptionIdIn }) => subscriptionIdIn)).toEqual(['1, 2'])
    await ask(getSubscriptionsList([1, 2, 3]))
    expect(await titles(mediaFileGetSubscription(7))).toHaveLength(3)
    expect(await titles(mediaFileGetSubscription(7))).toHaveLength(3)
    expect(filters().slice(1)).toMatchObject([{ subscriptionIdIn: '1, 2, 3' }, { mediaFileIdEqual: 7 }])

    vi.advanceTimersByTime(900_001)
    await ask(mediaFileGetSubscription(7))
    expect(service.requests).toHaveLength(4)
    // That a file is in no subscription may change at any time.
    await ask(mediaFileGetSubscription(9))
    await ask(mediaFileGetSubscription(9))
    expect(service.requests).toHaveLength(6)
  })
})

describe('prices', () => {
  const price = (fileId: number, fields: object = {}) =>
    wireObject('RevudaPpvPrice', {
      fileId,
      productId: String(fileId),
      price: wireObject('RevudaPrice', { amount: 4, currency: 'EUR', currencySign: '€' }),
      ...fields,
    })

  it('are asked for a hundred at a time', async () => {
    const ids = Array.from({ length: 250 }, (_, index) => index + 1)
    start({
      'productprice/list': ({ filter }) =>
        filter.subscriptionIdIn
          .split(',')
          .map((productId: string) => wireObject('RevudaSubscriptionPrice', { productId })),
    })
    const prices = await ask(subscriptionsGetProductPrices(ids))
    expect(filters().map(({ subscriptionIdIn }) => String(subscriptionIdIn).split(',').length)).toEqual([100, 100, 50])
    expect(filters()[2]).toMatchObject({ fileIdIn: '', collectionIdIn: '', isLowest: false, couponCodeEqual: '' })
    expect(prices).toMatchObject(ids.map(id => ({ productId: String(id) })))
  })

  it('of media files are remembered until they are cleared', async () => {
    start({
      'productprice/list': ({ filter }) =>
        filter.fileIdIn
          .split(',')
          .map(Number)
          .filter((id: number) => id !== 8)
          .map((id: number) => price(id)),
    })
    const fileIds = async (ids: number[]) =>
      (await lastValueFrom(filesGetProductPrices(ids))).map(({ fileId }) => fileId)
    expect(await fileIds([7])).toEqual([7])
    expect(await fileIds([0, 9, 7])).toEqual([7, 9])
    expect(await fileIds([8, 9])).toEqual([9])
    expect(await fileIds([7, 9])).toEqual([7, 9])
    expect(filters().map(({ fileIdIn }) => fileIdIn)).toEqual(['7', '9', '8'])
    clearFilePrices()
    await fileIds([7])
    expect(service.requests).toHaveLength(4)
  })

  it('are not remembered twice, nor when a purchase has come in between', async () => {
    start({ 'productprice/list': [price(7)] })
    await Promise.all([ask(filesGetProductPrices([7])), ask(filesGetProductPrices([7]))])
    expect(await ask(filesGetProductPrices([7]))).toHaveLength(1)
    clearFilePrices()
    const old = ask(filesGetProductPrices([7]))
    clearFilePrices()
    await old
    await ask(filesGetProductPrices([7]))
    expect(service.requests).toHaveLength(4)
  })

  it('tell the ways to rent a file', async () => {
    start({
      'productprice/list': [
        price(7, { ppvModuleId: '21' }),
        price(7, { ppvModuleId: '' }),
        price(7, { ppvModuleId: '22' }),
      ],
      'ppv/list': [
        wireObject('RevudaPpv', { id: '21', usageModule: wireObject('RevudaUsageModule', { viewLifeCycle: 60 }) }),
      ],
    })
    const free = { amount: undefined, currency: undefined, currencySign: undefined }
    expect(await ask(getPpvByFileIds(7))).toEqual([
      {
        id: '21',
        viewLifeCycle: 60,
        isSubscriptionOnly: undefined,
        price: { amount: 4, currency: 'EUR', currencySign: '€' },
        fullPrice: free,
      },
    ])
    expect(filters()[1]).toMatchObject({ idIn: '21, 22' })
    start({ 'productprice/list': [price(7)] })
    expect(await ask(getPpvByFileIds(7))).toEqual([])
    expect(service.actions()).toEqual(['productprice/list'])
  })

  it('fail with the service', async () => {
    start({ 'productprice/list': refuse('500') })
    await expect(ask(getProductPrices('file', [7]))).rejects.toMatchObject({ code: '500' })
  })
})

describe('a purchase', () => {
  it('is remembered for two minutes unless it failed, and only as what it was', async () => {
    const rental: CachedPurchase = { purchaseState: 'Pending', mediaFileId: 12, endDate: 5 }
    setPurchaseCache(rental)
    setPurchaseCache({ purchaseState: 'ERROR', mediaFileId: 13 })
    setPurchaseCache({ purchaseState: 'OK', subscriptionId: 14 })
    expect(await getPurchaseCache(12)).toEqual(rental)
    // Another product with the same number.
    expect(await getPurchaseCache(undefined, '12')).toBeUndefined()
    expect(await getPurchaseCache(13)).toBeUndefined()
    expect(await getPurchaseCache(0, '14')).toMatchObject({ subscriptionId: 14 })
    vi.advanceTimersByTime(120_001)
    expect(await getPurchaseCache(12)).toBeUndefined()
  })

  it.each([
    [
      { subscriptionId: '1234', subscriptionType: 'BASE', subscriptionExternalId: 'e' },
      {
        contentId: 1234,
        productId: 1234,
        productType: 'subscription',
        subscriptionType: 'BASE',
        subscriptionExternalId: 'e',
      },
    ],
    [
      { mediaFileId: 7, ppvModuleId: '21' },
      { productId: 21, contentId: 7, productType: 'ppv' },
    ],
  ])('of %j reaches the payment router', async (product, purchase) => {
    const fetch = vi.fn(async (_url: string, _init: RequestInit) => new Response('{"state":"OK"}'))
    vi.stubGlobal('fetch', fetch)
    const terms = { price: 4, currency: 'EUR', userType: '1', householdExternalId: 'h', paymentMethodId: 3 }
    expect(await transactionsPurchase({ partnerId: 5, ...terms, ...product })).toEqual({ state: 'OK' })
    const [url, { body }] = fetch.mock.lastCall ?? ['', {}]
    expect(url).toMatch(/^https:\/\/service\.example\/payment-router\/5\/purchase\?orderId=[0-9a-f]{32}$/)
    expect(JSON.parse(String(body))).toEqual({ purchase: { ...purchase, ...terms, coupon: '' } })
  })

  it('counts as failed for an unknown reason when the router never answers', async () => {
    vi.stubGlobal('fetch', () => new Promise(() => {}))
    vi.useFakeTimers()
    const reply = transactionsPurchase({ partnerId: 5, mediaFileId: 7, ppvModuleId: '21' })
    await vi.advanceTimersByTimeAsync(120_000)
    expect(await reply).toEqual({ state: 'ERROR', code: '1' })
  })
})

describe('the history of transactions', () => {
  const item = (itemType: string, purchasedItemCode: string) =>
    wireObject('RevudaBillingTransaction', { itemType, purchasedItemCode })
  const codes = async () => {
    const { totalCount, objects } = await lastValueFrom(transactionsHistoryRecursively())
    return { totalCount, codes: objects.map(({ purchasedItemCode }) => purchasedItemCode) }
  }

  it('leaves out rentals for adults on every page, but nothing else with their number', async () => {
    const rentals = Array.from({ length: 58 }, (_, index) => item('ppv', String(index)))
    start({
      'transactionhistory/list': [...rentals, item('subscription', '3'), item('subscription', '99')],
      'asset/list': ({ filter }) =>
        filter.wSql
          .split("'")[1]
          .split(',')
          .map((id: string) =>
            wireObject('RevudaMediaAsset', {
              id: Number(id),
              type: 601,
              name: 'Film',
              metas: { Adult: wireObject('RevudaStringValue', { value: ['3', '24', '50'].includes(id) ? '1' : '0' }) },
            }),
          ),
    })
    const { totalCount, codes: shown } = await codes()
    expect(totalCount).toBe(60)
    expect(shown).toHaveLength(57)
    expect(shown.slice(-2)).toEqual(['3', '99'])
    expect(shown.indexOf('3')).toBe(55)
    expect(service.requests.filter(([action]) => action === 'asset/list')[0]?.[1]).toMatchObject({
      filter: {
        wSql: `(and media_id:'${rentals
          .slice(0, 25)
          .map((_, index) => index)
          .join(',')}')`,
      },
      pager: { pageIndex: 1, pageSize: 25 },
    })
  })

  it('needs no assets when nothing was rented', async () => {
    start({ 'transactionhistory/list': [item('subscription', '3')] })
    expect(await codes()).toEqual({ totalCount: 1, codes: ['3'] })
    expect(service.actions()).toEqual(['transactionhistory/list'])
  })
})

it('remembers the sets of plans, also those of a kind without a base plan', async () => {
  installEmptyCache()
  freshStores()
  start({
    'subscriptionset/list': [
      wireObject('RevudaSubscriptionSet', { id: 1, type: 'SWITCH', subscriptionIds: '1001,1002' }),
      wireObject('RevudaSubscriptionDependencySet', { id: 2, baseSubscriptionId: 1001, subscriptionIds: '1011' }),
    ],
  })
  const repository = new SubscriptionsRepository()
  await repository.loadSubscriptionSets()
  await repository.loadSubscriptionSets()
  expect(service.actions()).toEqual(['subscriptionset/list'])
  expect(repository.availableAddonIds('1001')).toEqual(['1011'])
})
