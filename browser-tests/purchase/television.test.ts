import { describe, expect, it } from 'vitest'
import { film } from '../../integration/testing/demoTitles'
import { shiftDate } from '../../scripts/testClock'
import { openDetails } from '../details/openDetails'
import { expectText } from '../elements'
import { type OpenOptions, RETURNING_VIEWER, type Viewer, waitFor } from '../harness'
import { expectPlayer, setVisibility } from '../home/home'
import { setUpApplication } from '../setUpApplication'
import { countPayments, delayPayment, holdPayment } from './payments'

const TWO_DAYS_S = 48 * 60 * 60

const application = await setUpApplication()
let viewer: Viewer

const chooseRent = async () => {
  await viewer.expectFocusOn('detailsScreen-rent')
  await viewer.press('ok')
  await viewer.expectFocusOn('detailsScreen-3.99€ for 48 hours')
  await viewer.press('ok')
}

const openPinScreen = async (account: string, options?: OpenOptions) => {
  viewer = await application.open('tv', { account, ...options })
  await openDetails(viewer, film('The Glass Harbour'))
  await chooseRent()
  await viewer.expectFocusOn('numeric_5')
}

const enterPin = (pin = '4321') => viewer.press(...pin)
const waitForEmptyCode = () => waitFor(async () => expect(await viewer.page.getByTestId('pinDot').count()).toBe(0))

describe('renting on television', () => {
  it('refuses a wrong PIN, pays once whatever is retyped, and plays', async () => {
    await openPinScreen('alex')
    await enterPin('1111')
    await expectText(viewer, 'That’s not the right PIN.')
    await viewer.screenshot('purchase-tv-pin')
    application.service.addFault({ action: 'pin/validate', code: '1', times: 1 })
    await enterPin()
    await expectText(viewer, 'That didn’t work. Please try again.')
    await waitForEmptyCode()
    const payment = await holdPayment(viewer)
    await enterPin()
    await viewer.page.getByTestId('purchaseProcessing').waitFor()
    await viewer.press('Backspace', '1', 'ok')
    payment.deliver()
    await viewer.expectScreen('PlayerScreen')
    await viewer.page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0)
    expect(await viewer.page.evaluate(() => lumo.store.player.asset?.data.title)).toBe('The Glass Harbour')
    await viewer.page.evaluate(() => lumo.navigationServices.goBack())
    await viewer.page.getByTestId(/^detailsScreen-(watch|resume)$/).waitFor()
    expect(countPayments(application)).toBe(1)
    expect(viewer.errors).toEqual([])
  })

  it('tells that a late payment is on its way, and plays when it has arrived', async () => {
    await openPinScreen('alex')
    const payment = await holdPayment(viewer)
    await enterPin()
    await expectText(viewer, /Your payment is on its way/)
    payment.deliver()
    await viewer.expectScreen('PlayerScreen')
    expect(countPayments(application)).toBe(1)
  })

  it('tells who comes back to the player that the rental is over, and offers it again', async () => {
    viewer = await application.open('tv', { account: 'alex' })
    await openDetails(viewer, film('The Floor Below'))
    await viewer.expectFocusOn('detailsScreen-resume')
    await viewer.press('ok')
    await expectPlayer(viewer, { isPlaying: true })
    await setVisibility(viewer, 'hidden')
    application.service.shiftClock(TWO_DAYS_S)
    await viewer.page.evaluate(shiftDate(TWO_DAYS_S))
    await setVisibility(viewer, 'visible')
    await expectText(viewer, 'Your rental is over')
    await viewer.expectFocusOn('errorButton-back')
    await viewer.press('ok')
    await viewer.expectFocusOn('detailsScreen-rent 3.99€')
  })

  it('does not play for a viewer who has left, and shows the title as rented', async () => {
    await openPinScreen('alex')
    const payment = await holdPayment(viewer)
    await enterPin()
    await waitFor(() => expect(countPayments(application)).toBe(1))
    await viewer.press('back')
    await viewer.expectScreen('DetailsScreen')
    payment.deliver()
    await viewer.expectFocusOn('detailsScreen-watch')
    await viewer.expectScreen('DetailsScreen')
  })

  it('shows a title as rented even if the answer is lost after the viewer has left', async () => {
    await openPinScreen('alex')
    const payment = await holdPayment(viewer)
    await enterPin()
    await waitFor(() => expect(countPayments(application)).toBe(1))
    await viewer.press('back')
    payment.lose()
    await viewer.expectFocusOn('detailsScreen-watch')
  })

  it('closes when the viewer returns from a channel to a payment that has succeeded meanwhile', async () => {
    await openPinScreen('alex')
    const payment = await holdPayment(viewer)
    await enterPin()
    await waitFor(() => expect(countPayments(application)).toBe(1))
    await viewer.press('PageUp')
    await viewer.expectScreen('PlayerScreen')
    payment.deliver()
    await viewer.page.getByTestId('purchaseProcessing').waitFor({ state: 'detached' })
    await viewer.page.evaluate(() => lumo.navigationServices.goBack())
    await viewer.expectFocusOn('detailsScreen-watch')
  })

  it('calls no order failed whose answer was lost, and plays when the payment shows', async () => {
    await openPinScreen('alex')
    const payment = await holdPayment(viewer)
    await enterPin()
    await waitFor(() => expect(countPayments(application)).toBe(1))
    const mend = application.service.addFault({ action: 'productprice/list', status: 502 })
    payment.lose()
    await expectText(viewer, /Your payment is on its way/)
    await viewer.expectFocusOn('purchaseBack')
    await viewer.screenshot('purchase-tv-pending')
    mend()
    await viewer.expectScreen('PlayerScreen')
    expect(countPayments(application)).toBe(1)
  })

  it('plays the title as soon as a pending payment has arrived, however long the bank takes', async () => {
    await openPinScreen('alex')
    const deliver = await delayPayment(viewer)
    await enterPin()
    await expectText(viewer, /Your payment is on its way/)
    const countLooks = () => application.service.requests.filter(({ action }) => action === 'productprice/list').length
    application.service.shiftClock(300)
    const before = countLooks()
    await waitFor(() => expect(countLooks()).toBeGreaterThan(before + 1))
    await deliver()
    await viewer.expectScreen('PlayerScreen')
    expect(countPayments(application)).toBe(1)
    expect(viewer.errors).toEqual([])
  })

  it('asks before it sends a second order in place of one that nobody has confirmed', async () => {
    await openPinScreen('alex')
    await delayPayment(viewer)
    await enterPin()
    await expectText(viewer, /Your payment is on its way/)
    await viewer.press('ok')
    await expectText(viewer, 'Your purchase is being confirmed.')
    application.service.shiftClock(900)
    await viewer.page.evaluate(() => lumo.navigationServices.goBack())
    await openDetails(viewer, film('The Glass Harbour'))
    await chooseRent()
    await viewer.expectFocusOn('declineQuestion')
    await viewer.screenshot('purchase-tv-second-order')
    await viewer.press('ok')
    await chooseRent()
    await viewer.expectFocusOn('declineQuestion')
    await viewer.press('right')
    await viewer.expectFocusOn('confirmQuestion')
    await viewer.press('ok')
    await viewer.expectFocusOn('numeric_5')
    await enterPin()
    await viewer.expectScreen('PlayerScreen')
    expect(countPayments(application)).toBe(1)
  })

  it('unlocks the details when a pending payment arrives there, also after a restart', async () => {
    await openPinScreen('alex')
    const deliver = await delayPayment(viewer)
    await enterPin()
    await expectText(viewer, /Your payment is on its way/)
    await viewer.page.reload()
    await viewer.expectScreen('BaseScreen')
    await openDetails(viewer, film('The Glass Harbour'))
    await expectText(viewer, 'Your purchase is being confirmed.')
    await deliver()
    await viewer.page.getByTestId('detailsScreen-watch').waitFor()
    expect(countPayments(application)).toBe(1)
  })

  it('tells a viewer whom a payment has signed out why, on the welcome screen', async () => {
    await openPinScreen('billed')
    await enterPin()
    await viewer.expectScreen('AuthenticateScreen')
    await expectText(viewer, /You’ve been signed out/)
    await viewer.screenshot('purchase-tv-signed-out')
  })

  it('leads to the payment page, and plays the title when it is paid there', async () => {
    await openPinScreen('redirect')
    await enterPin()
    await viewer.expectScreen('RedirectScreen')
    await viewer.expectFocusOn('purchaseBack')
    await viewer.screenshot('purchase-tv-redirect')
    await fetch(`http://${await viewer.page.getByText(/\/pay\//).textContent()}`, { method: 'POST' })
    await viewer.expectScreen('PlayerScreen')
    await viewer.page.evaluate(() => lumo.navigationServices.goBack())
    await viewer.expectFocusOn('detailsScreen-watch')
  })

  it('has a way on for a viewer who leaves the payment page by the remote control', async () => {
    await openPinScreen('redirect')
    await enterPin()
    await viewer.expectScreen('RedirectScreen')
    await viewer.expectFocusOn('purchaseBack')
    await viewer.press('back')
    await viewer.expectScreen('PurchasePinScreen')
    await viewer.expectFocusOn('purchaseBack')
    await viewer.press('ok')
    await viewer.expectFocusOn('detailsScreen-rent')
  })

  it('checks no PIN after three wrong ones', async () => {
    await openPinScreen('alex')
    for (const pin of ['1111', '2222', '3333']) {
      await enterPin(pin)
      await waitForEmptyCode()
    }
    await expectText(viewer, 'Too many wrong tries. Wait 2 minutes.')
    await enterPin()
    expect(await viewer.page.getByTestId('pinDot').count()).toBe(0)
    expect(countPayments(application)).toBe(0)
  })

  it("takes the developer tools' mocks in place of the service", async () => {
    const stored = {
      ...RETURNING_VIEWER,
      'qel/persistedString/mockData/purchaseResponseStateTVOD': 'Pending',
      'qel/persistedString/mockData/creditCardLastDigits': '7777',
    }
    await openPinScreen('alex', { stored })
    await expectText(viewer, /xxxx-xxxx-7777/)
    await enterPin()
    await expectText(viewer, /Your payment is on its way/)
    expect(countPayments(application)).toBe(0)
  })
})

describe('plans and providers on television', () => {
  it("explains a provider's title, and gives the focus back", async () => {
    viewer = await application.open('tv', { account: 'alex' })
    await openDetails(viewer, film('The Unfinished Atlas'))
    await viewer.expectFocusOn('detailsScreen-watch')
    await viewer.press('ok')
    await viewer.expectFocusOn('openProviderApp')
    await viewer.press('down')
    await viewer.expectFocusOn('openProviderAppAndSkip')
    await viewer.screenshot('purchase-tv-activation')
    await viewer.press('back')
    await viewer.expectFocusOn('detailsScreen-watch')
    expect(viewer.errors).toEqual([])
  })

  it('walks through the subscriptions by the arrows', async () => {
    viewer = await application.open('tv', { account: 'alex' })
    await viewer.navigate('ProfileScreen', { section: 'subscription' })
    await viewer.expectFocusOn('plan-0')
    await viewer.screenshot('purchase-tv-subscriptions')
    const plan = viewer.page.getByTestId('plan-0')
    const place = await plan.boundingBox()
    await viewer.press('down', 'right')
    await viewer.expectFocusOn('subscription-hbo')
    expect(await plan.boundingBox()).toEqual(place)
    await viewer.press('i')
    await viewer.expectScreen('ProviderEntitlementsModal')
    await viewer.screenshot('purchase-tv-entitlements')
    await viewer.press('down', 'back')
    await viewer.expectFocusOn('subscription-hbo')
    await viewer.press('down', 'down', 'down', 'down')
    await viewer.expectFocusOn('subscriptionsCards-0')
    await waitFor(async () => {
      const { y = 0, height = 0 } = (await viewer.page.getByTestId('subscriptionsCards-0').boundingBox()) ?? {}
      expect(y + height).toBeLessThanOrEqual(720)
    })
    await viewer.screenshot('purchase-tv-offers')
    await viewer.press('ok')
    await viewer.expectFocusOn('purchaseBack')
    const poster = viewer.page.getByTestId('packagePoster').locator('img')
    await waitFor(async () => expect(await poster.evaluate((img: HTMLImageElement) => img.naturalWidth)).not.toBe(0))
    await waitFor(async () =>
      expect(await poster.evaluate(img => img.checkVisibility({ opacityProperty: true }))).toBe(true),
    )
    await viewer.screenshot('purchase-tv-package')
    await viewer.press('back')
    await viewer.expectScreen('ProfileScreen')
    await viewer.press('back')
    await viewer.expectFocusOn('plan-0')
    await viewer.press('left', 'right')
    await viewer.expectFocusOn('plan-0')
    expect(viewer.errors).toEqual([])
  })

  it('lets the viewer leave a plan that fails to load, and try again', async () => {
    viewer = await application.open('tv', { account: 'newcomer' })
    await viewer.navigate('ProfileScreen', { section: 'subscription' })
    await viewer.page.getByTestId('subscriptionsCards-0').waitFor()
    await viewer.expectFocusOn('Your plan')
    await viewer.press('right', 'down')
    const mend = application.service.addFault({ action: 'productprice/list', code: '1' })
    // The section's own load still shows the plan the first time.
    for (const focus of ['purchaseBack', 'retrySection']) {
      await viewer.expectFocusOn('subscriptionsCards-0')
      await viewer.press('ok')
      await viewer.expectFocusOn(focus)
      await viewer.press('back')
      await viewer.expectScreen('ProfileScreen')
    }
    await viewer.expectFocusOn('subscriptionsCards-0')
    await viewer.press('ok')
    await viewer.expectFocusOn('retrySection')
    mend()
    await viewer.press('ok')
    await viewer.expectFocusOn('purchaseBack')
  })
})
