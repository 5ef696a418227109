import { when } from 'mobx'
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import { buildCatalogue } from '../../../local-service/catalogue/buildCatalogue'
import { COLLECTIONS } from '../../../local-service/catalogue/collections'
import { ADULT_ADD_ON, COMPLETE_PLAN, SPORT_ADD_ON } from '../../../local-service/commerce/products'
import { type LocalService, startLocalService } from '../../../local-service/startLocalService'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { findSection } from '../../testing/findSection'
import { holdReply } from '../../testing/holdReply'
import { signIn, startTestApplication, type TestDevice } from '../../testing/testApplication'
import { activePinStore } from '../pins/activePinStore'
import { clearFilePrices, filesGetProductPrices } from './filePrices'
import { findEarlierPurchase } from './findEarlierPurchase'
import { getPpvByFileIds } from './getPpvList'
import { subscriptionsGetList } from './getSubscriptions'
import { abandonOrder, findPurchase } from './orders'
import { getPurchaseCache } from './purchaseCache'
import type { Subscription } from './Subscription'
import { SubscriptionStore } from './SubscriptionStore'

const ROUTER = 'POST /payment-router/:partnerId/purchase'

const catalogue = buildCatalogue(new Date())
let service: LocalService

/** An answer of the price list. */
const NO_PRICES = { status: 200, body: { result: { objectType: 'RevudaProductPriceListResponse', objects: [] } } }

const countPayments = () => service.requests.filter(({ action }) => action === ROUTER).length
const enterPin = () => activePinStore().validatePurchasePin('4321')
const titles = (list: Subscription[]) => list.map(({ packageData }) => packageData?.title)

const startAs = async (username: string, device?: TestDevice) => {
  await startTestApplication(service.url, device)
  await signIn(username)
}

/** The first rent option of a film that no demo household has rented. */
const findRental = async () => {
  const { assets, offers } = catalogue
  const film = [...assets.values()].filter(({ id }) => offers?.get(id)?.rentals?.length)[5]
  const mediaFileId = Number(film?.mediaFiles[0]?.id)
  return { ppv: assertPresence((await firstValue(getPpvByFileIds(mediaFileId)))?.[0]), mediaFileId }
}

const openSubscriptions = async () => {
  const section = findSection(SubscriptionStore)
  await section.init()
  return section
}

beforeAll(async () => {
  service = await startLocalService({ port: 0, buildCatalogue: () => catalogue })
  for (const level of ['log', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {})
})
beforeEach(() => service.reset())
afterEach(() => vi.useRealTimers())
afterAll(() => service.close())

it('knows what the household may watch, although another list of its subscriptions fails', async () => {
  await startTestApplication(service.url)
  service.addFault({ action: 'subscriptionset/list', code: '4711' })
  await signIn('nightowl')
  expect(stores.missingLoads.isMissing('subscriptions')).toBe(true)
  expect(stores.transactionStore.isAdultEntitled).toBe(true)
})

describe('renting', () => {
  it.each([
    ['alex', { state: 'OK' }, 'OK'],
    ['pending', { state: 'Pending' }, 'Pending'],
    ['redirect', { state: 'Redirect', redirectUrl: expect.stringContaining('/pay/') }, 'Redirect'],
    ['declined', { state: 'ERROR', code: '6014' }, undefined],
  ])('as %s asks for the PIN, then pays once: %j', async (username, expected, cachedState) => {
    await startAs(username)
    const { transactionStore } = stores
    const rental = await findRental()
    expect(await transactionStore.transactionRent(rental)).toEqual({ state: 'ENTER_PIN' })
    await enterPin()
    const doublePress = [transactionStore.transactionRent(rental), transactionStore.transactionRent(rental)]
    expect(await Promise.all(doublePress)).toEqual([expected, expected])
    expect(countPayments()).toBe(1)
    expect((await getPurchaseCache(rental.mediaFileId))?.purchaseState).toBe(cachedState)
    expect(activePinStore().purchasePinEntered).toBe(cachedState === undefined)
  })

  it('pays with the new card of a household whose card was declined', async () => {
    const isPayer = ({ username }: { username: string }) => username === 'declined'
    await startAs('declined')
    const rental = await findRental()
    await enterPin()
    expect(await stores.transactionStore.transactionRent(rental)).toMatchObject({ state: 'ERROR' })
    const { paymentMethods = [] } = [...service.state.users.values()].find(isPayer)?.household ?? {}
    for (const card of paymentMethods) card.isDefault = false
    paymentMethods.push({ id: 2, details: '1881', isDefault: true })
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'OK' })
    expect(stores.transactionStore.lastDigits).toBe('1881')
  })

  it('orders nothing without its price', async () => {
    await startAs('alex')
    const rental = await findRental()
    await enterPin()
    const unpriced = { ...rental, ppv: { ...rental.ppv, price: {} } }
    await expect(stores.transactionStore.transaction(unpriced)).rejects.toThrow('has no price')
    expect(countPayments()).toBe(0)
  })

  it('records the end of the rental, and asks for the PIN anew when a purchase begins', async () => {
    await startAs('alex')
    const rental = await findRental()
    await enterPin()
    expect(await stores.transactionStore.purchaseRent(rental)).toEqual({ state: 'ENTER_PIN' })
    await enterPin()
    vi.useFakeTimers({ toFake: ['Date'] })
    await stores.transactionStore.transactionRent(rental)
    expect((await getPurchaseCache(rental.mediaFileId))?.endDate).toBe(Date.now() / 1000 + 48 * 3600)
  })

  it("signs the viewer out when the router misses the operator's token", async () => {
    await startAs('billed')
    await enterPin()
    expect(await stores.transactionStore.transactionRent(await findRental())).toEqual({
      state: 'ERROR',
      code: '999001',
    })
    await when(() => stores.loginStore.isAnonymous)
    await when(() => !stores.appStore.isReady)
    await when(() => stores.appStore.isReady)
    expect(countPayments()).toBe(1)
  })

  it("refreshes the operator's expired token, and pays with the new one", async () => {
    await startAs('operator-hasty', { flags: { LOGIN_FORM_TYPE: 'SSO' } })
    await stores.servicesStore.selectService('LUMO-CABIN')
    const rental = await findRental()
    await enterPin()
    vi.useFakeTimers({ now: Date.now() + 120_000, toFake: ['Date'] })
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'OK' })
    expect(countPayments()).toBe(2)
    const { household } = assertPresence([...service.state.users.values()].find(user => user.username === 'billed'))
    expect(household?.entitlements.filter(({ productType }) => productType === 'ppv')).toHaveLength(1)
  })

  it.each([
    ['refuses the token twice', { status: 200, body: { state: 'ERROR', code: 999002 } }, '999002', 2],
    ['answers with an unknown state', { status: 200, body: { state: 'Later' } }, '1', 1],
    ['drops the connection', { drop: true }, '1', 1],
  ])('ends with an error result when the router %s', async (_, fault, code, payments) => {
    await startAs('alex')
    await enterPin()
    service.addFault({ action: ROUTER, ...fault })
    expect(await stores.transactionStore.transactionRent(await findRental())).toEqual({ state: 'ERROR', code })
    expect(countPayments()).toBe(payments)
    expect(stores.errorStore.innerApiError).toBeNull()
  })

  it('pays nothing for a title that another device of the household has rented meanwhile', async () => {
    await startAs('alex')
    const rental = await findRental()
    await enterPin()
    await stores.transactionStore.transactionRent(rental)
    await startAs('alex', { udid: 'second-device' })
    await enterPin()
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'OK' })
    expect(countPayments()).toBe(1)
  })

  it('pays nothing for it either while the list of prices comes empty', async () => {
    await startAs('alex')
    const rental = await findRental()
    await enterPin()
    await stores.transactionStore.transactionRent(rental)
    await startAs('alex', { udid: 'second-device' })
    await enterPin()
    const mend = service.addFault({ action: 'productprice/list', ...NO_PRICES })
    await expect(stores.transactionStore.transaction(rental)).rejects.toThrow('no price')
    mend()
    service.addFault({ action: 'productprice/list', ...NO_PRICES, times: 1 })
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'OK' })
    expect(countPayments()).toBe(1)
  })

  it.each([
    { username: 'alex', state: 'OK' },
    { username: 'pending', state: 'Pending' },
  ])('after a lost answer, $username hears that the order was $state', async ({ username, state }) => {
    await startAs(username)
    const rental = await findRental()
    await enterPin()
    const send = globalThis.fetch
    globalThis.fetch = async (url, init) => {
      const reply = await send(url, init)
      if (!String(url).includes('payment-router')) return reply
      globalThis.fetch = send
      throw new TypeError('Connection lost')
    }
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'ERROR', code: '1' })
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state })
    expect(countPayments()).toBe(1)
  })

  it('pays once for an order that the connection brings again and again', async () => {
    await startAs('alex')
    const rental = await findRental()
    await enterPin()
    const { household } = assertPresence(service.state.users.get('501'))
    const countBookings = () => household?.transactions.length ?? 0
    const before = countBookings()
    const send = globalThis.fetch
    globalThis.fetch = async (url, init) => {
      if (String(url).includes('payment-router')) await Promise.all([send(url, init), send(url, init)])
      return send(url, init)
    }
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'OK' })
    globalThis.fetch = send
    expect(countPayments()).toBe(3)
    expect(countBookings()).toBe(before + 1)
  })

  it.each(['a restart', 'a lost connection', 'signing out'])(
    'sends an order that %s has left without an answer again only when the viewer wants it',
    async interruption => {
      vi.useFakeTimers({ toFake: ['Date'] })
      const { restart } = await startTestApplication(service.url)
      await signIn('alex')
      const rental = await findRental()
      await enterPin()
      if (interruption === 'a lost connection') {
        service.addFault({ action: ROUTER, drop: true, times: 1 })
        await stores.transactionStore.transactionRent(rental)
      } else {
        service.addFault({ action: ROUTER, status: 200, body: { state: 'OK' }, times: 1 })
        const payment = holdReply('payment-router')
        void stores.transactionStore.transactionRent(rental)
        await payment.isHeld
        if (interruption === 'a restart') await restart()
        else {
          await stores.loginStore.logoutUser(false)
          await signIn('alex')
        }
      }
      for (const minutes of [0, 3, 30]) {
        vi.setSystemTime(Date.now() + minutes * 60_000)
        await enterPin()
        expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'Pending' })
        expect((await findPurchase(rental))?.isOverdue ?? false).toBe(minutes === 30)
      }
      expect(countPayments()).toBe(1)

      await abandonOrder(rental)
      await enterPin()
      expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'OK' })
      expect(countPayments()).toBe(2)
    },
  )

  it('takes a pending payment for refused only once the prices have had two minutes to show it', async () => {
    await startAs('pending')
    const rental = await findRental()
    await enterPin()
    await stores.transactionStore.transactionRent(rental)
    vi.useFakeTimers({ now: Date.now() + 600_000, toFake: ['Date'] })
    const states: (string | undefined)[] = []
    const look = async () => {
      vi.setSystemTime(Date.now() + 121_000)
      await findEarlierPurchase(rental)
      states.push((await findPurchase(rental))?.purchaseState)
    }
    await look()
    for (const { household } of service.state.users.values()) household?.pendingPurchases.clear()
    await look()
    await look()
    expect(states).toEqual(['Pending', 'Pending', undefined])
  })

  it('takes no title for paid whose price has lost its status', async () => {
    await startAs('alex')
    const rental = await findRental()
    await enterPin()
    const objects = [{ objectType: 'RevudaPpvPrice', fileId: rental.mediaFileId }]
    const result = { objectType: 'RevudaProductPriceListResponse', totalCount: 1, objects }
    service.addFault({ action: 'productprice/list', status: 200, body: { result } })
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'OK' })
    expect(countPayments()).toBe(1)
  })

  it('sends no second order while the service cannot tell what became of the first', async () => {
    await startAs('alex')
    const rental = await findRental()
    await enterPin()
    service.addFault({ action: ROUTER, drop: true, times: 1 })
    await stores.transactionStore.transactionRent(rental)
    service.addFault({ action: 'productprice/list', status: 502 })
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'Pending' })
    expect(countPayments()).toBe(1)
  })

  it('trusts an accepted payment that the prices do not show yet', async () => {
    await startAs('alex')
    const rental = await findRental()
    service.addFault({ action: ROUTER, status: 200, body: { state: 'OK' } })
    vi.useFakeTimers({ toFake: ['Date'] })
    for (const minutesLater of [0, 1, 60]) {
      vi.setSystemTime(Date.now() + minutesLater * 60_000)
      await enterPin()
      expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'OK' })
    }
    expect(countPayments()).toBe(1)
  })

  it('rents again what the operator has taken back after the prices had shown it', async () => {
    await startAs('alex')
    const rental = await findRental()
    await enterPin()
    await stores.transactionStore.transactionRent(rental)
    clearFilePrices()
    await firstValue(filesGetProductPrices([rental.mediaFileId]))

    const { household } = assertPresence(service.state.users.get('501'))
    if (household) household.entitlements = household.entitlements.filter(({ productType }) => productType !== 'ppv')
    vi.useFakeTimers({ now: Date.now() + 180_000, toFake: ['Date'] })
    await enterPin()
    expect(await stores.transactionStore.transactionRent(rental)).toEqual({ state: 'OK' })
    expect(countPayments()).toBe(2)
  })

  it.each([{ state: 'OK' }, { state: 'ERROR', code: '999001' }, { state: 'ERROR', code: '999002' }])(
    'keeps the late answer %j from the next viewer',
    async body => {
      await startAs('alex')
      const rental = await findRental()
      await enterPin()
      service.addFault({ action: ROUTER, status: 200, body, times: 1 })
      const payment = holdReply('payment-router')
      const rented = stores.transactionStore.transactionRent(rental)
      await payment.isHeld
      await stores.loginStore.logoutUser(false)
      await signIn('pending')
      payment.release()
      expect(await rented).toEqual(body)
      expect(countPayments()).toBe(1)
      expect(await getPurchaseCache(rental.mediaFileId)).toBeUndefined()
      expect(stores.userStore.username).toBe('pending')
    },
  )
})

describe('subscriptions', () => {
  it('orders a plan once while its payment is pending', async () => {
    await startAs('pending')
    const plan = assertPresence((await openSubscriptions()).heroes[0])
    for (const _ of ['first', 'second']) {
      await enterPin()
      expect(await plan.buyAfterPinEntered()).toEqual({ state: 'Pending' })
    }
    expect(countPayments()).toBe(1)
  })

  it('orders a plan once at an operator that lists no prices of plans', async () => {
    await startAs('alex')
    const plan = assertPresence((await openSubscriptions()).heroes[0])
    service.addFault({ action: 'productprice/list', ...NO_PRICES })
    for (const udid of ['first-device', 'second-device']) {
      await startAs('alex', { udid })
      await enterPin()
      expect(await plan.buyAfterPinEntered()).toEqual({ state: 'OK' })
    }
    expect(countPayments()).toBe(1)
  })

  it('shows what the household has and what it can add', async () => {
    await startAs('alex')
    const section = await openSubscriptions()
    expect(titles(section.plans)).toEqual(['Lumo Basic'])
    expect(section.plans[0]?.purchaseDate).toBeGreaterThan(0)
    expect(titles(section.mySubscriptions)).toEqual(['Cinema'])
    expect(titles(section.offers)).toEqual(['Sport', 'After Midnight'])
    expect(titles(section.heroes)).toEqual(['Lumo Complete'])
    expect(titles(section.additionalBasePlans)).toEqual(['Lumo Basic', 'Lumo Complete'])
    expect(titles(section.additionPlans)).toEqual(['Vesper'])
    expect(section.additionPlans[0]).toMatchObject({ isPurchased: false, data: { provider: 'hbo' } })
    expect(section.providerSettings?.hbo?.fullActivationUrl).toBe('https://vesper.example/activate?code=VSP-4821')
    expect(section.externalLink).toBe('')
    expect(stores.transactionStore).toMatchObject({ lastDigits: '4242', isPurchaseAllowed: true })
  })

  it('shows the plans also while the cards give no answer', async () => {
    await startAs('alex')
    service.addFault({ action: 'householdpaymentmethod/list', status: 502 })
    expect(titles((await openSubscriptions()).plans)).toEqual(['Lumo Basic'])
  })

  it('asks for the prices of all offers together, and for none when a channel starts', async () => {
    await startAs('alex')
    const countPrices = () =>
      service.requests.filter(
        ({ action, params }) => action === 'productprice/list' && JSON.stringify(params).includes('"fileIdIn":""'),
      ).length
    const before = countPrices()
    await stores.transactionStore.checkFFSubscriptions()
    expect(countPrices() - before).toBe(0)
    await openSubscriptions()
    expect(countPrices() - before).toBe(1)
  })

  it('loses only the offers of a collection that the operator has deleted', async () => {
    await startAs('alex')
    const { transactionStore } = stores
    const addOns = assertPresence(catalogue.collections.get(COLLECTIONS.addOns))
    catalogue.collections.delete(COLLECTIONS.addOns)
    await transactionStore.loadSubscriptions().finally(() => catalogue.collections.set(COLLECTIONS.addOns, addOns))
    expect(titles(transactionStore.heroes)).toEqual(['Lumo Complete'])
    expect(titles(transactionStore.offers)).toEqual(['After Midnight'])
  })

  it('asks for offers that have failed no more when the next channel starts', async () => {
    await startAs('alex')
    const { transactionStore } = stores
    vi.useFakeTimers({ now: Date.now() + 700_000, toFake: ['Date'] })
    service.addFault({ action: 'productprice/list', code: '4711' })
    await expect(transactionStore.checkFFSubscriptions()).rejects.toThrow()
    await expect(transactionStore.checkFFSubscriptions()).resolves.toBeUndefined()
  })

  it('sorts offers by how they relate to the base plan', async () => {
    await startAs('alex')
    await openSubscriptions()
    const { subscriptionsRepository: repository } = stores
    const all = (await firstValue(subscriptionsGetList([1001, 1002, 1011, 1012, 1013]))) ?? []
    const ids = (list?: typeof all) => list?.map(({ id }) => id)
    expect(ids(repository.availableAddonSubscriptionsForPurchasedBase(all))).toEqual(['1011', SPORT_ADD_ON])
    expect(ids(repository.availableBaseSubscriptions(all))).toEqual([COMPLETE_PLAN])
    expect(ids(repository.availableAddonSubscriptionsForOtherBase(all))).toEqual([ADULT_ADD_ON])
    expect(repository.getPlanForAddon(ADULT_ADD_ON)?.data.id).toBe(COMPLETE_PLAN)
  })

  it('links to the portal with the operator’s token', async () => {
    await startAs('operator', { flags: { LOGIN_FORM_TYPE: 'SSO' } })
    await stores.servicesStore.selectService('LUMO-HOME')
    const { searchParams } = new URL((await openSubscriptions()).externalLink)
    expect(searchParams.get('token')).toBe(stores.loginStore.accessToken)
    expect(searchParams.get('id')).toBe(stores.deviceStore.householdDevice?.externalId)
  })

  it('buys a plan, and leaves nothing of it to the next viewer', async () => {
    await startAs('alex')
    const { transactionStore, providersRepository, favoriteRepository, loginStore } = stores
    const plan = assertPresence((await openSubscriptions()).heroes[0])
    expect(await plan.buy()).toEqual({ state: 'ENTER_PIN' })
    await enterPin()
    expect(await plan.buyAfterPinEntered()).toEqual({ state: 'OK' })
    expect(transactionStore).toMatchObject({ isUserEntitledToFF: true, heroes: [] })
    expect((await openSubscriptions()).additionPlans[0]?.isPurchased).toBe(true)
    await enterPin()

    await loginStore.logoutUser(false)
    expect(transactionStore).toMatchObject({ isUserEntitledToFF: false, subscriptions: [], offers: [], lastDigits: '' })
    expect(providersRepository.purchasedProviders).toEqual([])
    expect(providersRepository.providerSettings.hbo?.code).toBeUndefined()
    expect(favoriteRepository.favorites.size).toBe(0)
    expect(activePinStore().purchasePinEntered).toBe(false)
  })

  it('has the channels of an add-on as soon as it is bought', async () => {
    await startAs('alex')
    const countEntitled = () => stores.linearRepository.linears.filter(({ isPurchased }) => isPurchased).length
    const before = countEntitled()
    const sport = assertPresence((await openSubscriptions()).offers[0])
    await enterPin()
    expect(await sport.buyAfterPinEntered()).toEqual({ state: 'OK' })
    expect(countEntitled()).toBeGreaterThan(before)
  })

  it('reports a purchase as made although the reloads after it fail', async () => {
    await startAs('alex')
    const offer = assertPresence((await openSubscriptions()).offers[0])
    service.state.users.get('501')?.dynamicData.delete('pin_for_purchase')
    for (const action of ['entitlement/list', 'asset/list']) service.addFault({ action, drop: true })
    expect(await offer.buy()).toEqual({ state: 'OK' })
    expect(stores.errorStore.innerApiError).toBeNull()
    expect(countPayments()).toBe(1)
  })

  it('loads again when the viewer retries', async () => {
    await startAs('alex')
    const restore = service.addFault({ action: 'productprice/list', drop: true })
    const opened = openSubscriptions()
    const findFailure = () =>
      [...(stores.errorStore.apiError?.values() ?? [])].find(({ moduleName }) => moduleName === 'TransactionStore')
    await when(() => findFailure() !== undefined)
    expect(stores.transactionStore.subscriptionsReady).toBe(false)
    restore()
    await findFailure()?.onRetry()
    expect((await opened).offers).toHaveLength(2)
  })

  it('cancels a renewal once', async () => {
    await startAs('alex')
    const addon = assertPresence((await openSubscriptions()).mySubscriptions[0])
    expect(await addon.cancel()).toEqual({ state: 'OK' })
    expect(await addon.cancel()).toEqual({ state: 'ERROR', message: expect.stringContaining("isn't renewed") })
  })

  it('allows no purchase on a brand that the page tree denies', async () => {
    await startTestApplication(service.url)
    const { appParamsStore, transactionStore } = stores
    appParamsStore.params = { ...appParamsStore.params, deviceAttributes: { brandId: 23 } }
    transactionStore.checkAllowingOnPurchase()
    expect(transactionStore).toMatchObject({ isPurchaseAllowed: false, isPpvPurchaseAllowed: false })
  })
})
