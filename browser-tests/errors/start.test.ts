import { describe, expect, it } from 'vitest'
import { type Device, type Viewer, waitFor } from '../harness'
import { setUpApplication } from '../setUpApplication'

const application = await setUpApplication()
let viewer: Viewer

it.each<Device>(['tv', 'phone'])('opens the home page of a %s while the billing service is down', async device => {
  viewer = await application.open(device, { account: 'alex' })
  const faults = ['subscription/list', 'entitlement/list', 'householdpaymentmethod/list'].map(action =>
    application.service.addFault({ action, status: 500 }),
  )
  await viewer.page.reload()
  await viewer.expectScreen('BaseScreen')
  await viewer.page.waitForFunction(() => lumo.store.player.isPlaying)
  await viewer.page.getByTestId('card').first().waitFor()
  expect(await viewer.page.getByTestId('errorModal').count()).toBe(0)

  for (const end of faults) end()
  await viewer.page.evaluate(() => lumo.appStore.missingLoads.retryAll())
  expect(await viewer.page.evaluate(() => lumo.appStore.transactionStore.subscriptions.length)).toBeGreaterThan(0)
})

describe('a start that fails', () => {
  it.each([
    { service: 'is unreachable', fault: { drop: true } },
    { service: 'answers 502', fault: { status: 502 } },
    { service: 'is replaced by a login page', fault: { status: 200, body: '<html>Welcome to the hotel' } },
    { service: 'never answers', fault: { delayMs: 600_000 } },
  ])(
    'shows the offline screen on a phone when the service $service, and goes on once it is back',
    async ({ fault }) => {
      const removeFault = application.service.addFault(fault)
      viewer = await application.open('phone', { screen: 'OfflineScreen' })
      await viewer.page.getByText('Error code: 106').waitFor()
      await viewer.screenshot('offline-phone')

      await viewer.page.evaluate(() => Object.assign(globalThis, { isSameProgram: true }))
      removeFault()
      await viewer.expectScreen('AuthenticateScreen')
      expect(await viewer.page.evaluate(() => 'isSameProgram' in globalThis)).toBe(true)
    },
  )

  it("speaks the viewer's last language, in the operator's colours", async () => {
    viewer = await application.open('phone', { account: 'alex' })
    await viewer.page.evaluate(() => lumo.appStore.localizationStore.setDisplayLanguage('de'))
    await viewer.expectScreen('BaseScreen')
    const removeFault = application.service.addFault({ drop: true })
    await viewer.page.reload()
    const button = viewer.page.getByTestId('offlineRetry')
    await button.getByText('Erneut versuchen').waitFor()
    expect(
      await button
        .locator('div:not(:empty)')
        .first()
        .evaluate(body => getComputedStyle(body).backgroundColor),
    ).toBe('rgb(207, 74, 29)')
    removeFault()
  })

  it('keeps a launcher usable without the service', async () => {
    const removeFault = application.service.addFault({ drop: true })
    viewer = await application.open('tv', { screen: 'OfflineScreen', query: { launcher: '1' } })
    await viewer.expectFocusOn('offlineRetry')
    await viewer.screenshot('offline-launcher')

    await viewer.press('down', 'down', 'down')
    await viewer.page.waitForFunction(() => {
      const focused = document.activeElement?.getBoundingClientRect()
      const card = document.querySelector('[data-testid="offlineError"]')?.getBoundingClientRect()
      return focused && card && focused.bottom <= window.innerHeight && card.top < 0
    })
    await viewer.screenshot('offline-launcher-rails')
    await viewer.press('back')
    await viewer.expectFocusOn('offlineRetry')
    await viewer.press('back')
    await viewer.expectFocusOn('topMenu')
    await viewer.press('down')
    await viewer.expectFocusOn('offlineRetry')

    removeFault()
    await viewer.press('ok')
    await viewer.page.waitForEvent('load')
    await viewer.expectScreen('AuthenticateScreen')
  })

  it.each(['tv', 'phone'] as const)('leaves the way to the developer tools open on a %s', async device => {
    application.service.addFault({ status: 200, body: {} })
    viewer = await application.open(device)
    const error = viewer.page.getByTestId('errorModal')
    await error.waitFor()
    if (device === 'tv') await viewer.press('d')
    else await viewer.page.getByText('Dev Tools').tap()
    await viewer.page.getByText('Switch environment').waitFor()
    await error.waitFor({ state: 'detached' })
  })

  it('lets a viewer leave a television that has no connection', async () => {
    application.service.addFault({ drop: true })
    viewer = await application.open('tv', { screen: 'OfflineScreen' })
    await viewer.expectFocusOn('offlineRetry')
    await viewer.press('back')
    await viewer.expectFocusOn('topMenu')
    await viewer.press('ok')
    await viewer.page.getByTestId('errorFlash').getByText('internet connection').waitFor()
    await viewer.screenshot('offline-profile')
    await viewer.press('back')
    await viewer.expectScreen('ExitPopup')
    await viewer.screenshot('offline-exit')
    await viewer.press('back')
    await viewer.expectScreen('OfflineScreen')
  })

  it.each(['tv', 'phone'] as const)('asks for the update that the operator requires on a %s', async device => {
    viewer = await application.open(device, { flags: { forcedUpdateKey: 'android' }, screen: 'AuthenticateScreen' })
    const { page } = viewer
    await page.route(/configurations.*servebydevice/i, async route => {
      const response = await route.fetch()
      const { params } = await response.json()
      await route.fulfill({ response, json: { params: { ...params, isforceupdate: true } } })
    })
    await page.context().route(/play\.google\.com/, route => route.fulfill({ body: 'The store' }))
    await page.reload()
    await page.getByTestId('errorModal').waitFor()
    await viewer.screenshot(`update-${device}`)

    const button = 'errorButton-tryAgain'
    if (device === 'tv') await viewer.expectFocusOn(button)
    const press = () => (device === 'tv' ? viewer.press('ok') : page.getByTestId(button).tap())
    const [store] = await Promise.all([page.context().waitForEvent('page'), press()])
    await waitFor(() => expect(store.url()).toContain('play.google.com'))
  })

  it.each(['tv', 'phone'] as const)('shows a server error over the splash for an empty reply on a %s', async device => {
    const removeFault = application.service.addFault({ status: 200, body: {} })
    viewer = await application.open(device)
    await viewer.page.getByTestId('errorModal').waitFor()
    await viewer.screenshot(`critical-${device}`)

    removeFault()
    if (device === 'tv') {
      await viewer.expectFocusOn('errorButton-tryAgain')
      await viewer.press('back', 'ok')
    } else await viewer.page.getByTestId('errorButton-tryAgain').tap()
    await viewer.page.waitForEvent('load')
    await viewer.expectScreen('AuthenticateScreen')
  })
})

it('starts on a machine without internet, and asks no outside address', async () => {
  viewer = await application.open('tv')
  const hosts = new Set<string>()
  viewer.page.on('request', request => hosts.add(new URL(request.url()).hostname))
  await viewer.page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }))
  await viewer.page.reload()
  await viewer.expectScreen('AuthenticateScreen')
  await waitFor(() => expect([...hosts].filter(Boolean)).toEqual(['127.0.0.1']))
})

it('gives up waiting for a network that never comes', async () => {
  viewer = await application.open('tv')
  const { page } = viewer
  await page.route(`${application.service.url}/**`, route => route.abort())
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }))
  await page.clock.install()
  await page.reload()
  await page.waitForFunction(() => 'lumo' in globalThis)
  await page.getByText('Waiting for a network connection…').waitFor()
  await viewer.press('ok')
  await waitFor(async () => {
    await page.clock.fastForward(7000)
    expect(await page.evaluate(() => lumo.store.appStoreState)).toBe('LOADED_OFFLINE')
  })
  await viewer.expectScreen('OfflineScreen')
  await viewer.expectFocusOn('offlineRetry')
})
