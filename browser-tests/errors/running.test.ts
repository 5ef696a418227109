import { describe, expect, it } from 'vitest'
import type { ErrorRecord } from '../../src/errors/errorStore'
import { expectLoaded } from '../guide/guide'
import { type Viewer, waitFor } from '../harness'
import { setUpApplication } from '../setUpApplication'

const application = await setUpApplication()
let viewer: Viewer

/** A call of high priority, as after a return to the foreground. Its promise waits for the viewer. */
const callService = () => viewer.page.evaluate(() => void lumo.appStore.reloadCategoryTree())

const addError = (error: Omit<ErrorRecord, 'type'> & { type: `${ErrorRecord['type']}` }) =>
  viewer.page.evaluate(error => lumo.errorStore.addError(error as ErrorRecord), error)

describe('a network that is lost', () => {
  it('blocks a phone until it is back, and the viewer is still signed in', async () => {
    viewer = await application.open('phone', { account: 'alex' })
    await viewer.page.context().setOffline(true)
    await callService()
    await viewer.page.getByText('Error code: 106').waitFor()
    await viewer.screenshot('lost-phone')
    await viewer.page.evaluate(() => Object.assign(globalThis, { isSameProgram: true }))
    await viewer.page.getByTestId('errorButton-tryAgain').tap()

    await viewer.page.context().setOffline(false)
    await viewer.page.getByText('Error code: 106').waitFor({ state: 'detached' })
    await viewer.expectScreen('BaseScreen')
    expect(await viewer.page.evaluate(() => 'isSameProgram' in globalThis)).toBe(true)
  })

  it('lets a launcher go on offline', async () => {
    viewer = await application.open('tv', { account: 'alex', query: { launcher: '1' } })
    await viewer.page.context().setOffline(true)
    await callService()
    await viewer.expectFocusOn('errorButton-tryAgain')
    await viewer.screenshot('lost-launcher')
    await viewer.press('back', 'up', 'right')
    await viewer.expectFocusOn('errorButton-goOffline')
    await viewer.press('ok')
    await viewer.expectScreen('OfflineScreen')
    await viewer.expectFocusOn('offlineRetry')

    await viewer.page.context().setOffline(false)
    await viewer.press('ok')
    await viewer.page.waitForEvent('load')
    await viewer.expectScreen('BaseScreen')
  })

  it.each(['tv', 'phone'] as const)('has the pictures of a %s come at once when it is back', async device => {
    const sendPictures = application.service.addFault({ action: 'pictures', drop: true })
    viewer = await application.open(device, { account: 'alex' })
    const { page } = viewer
    await viewer.navigate('EPGScreen')
    await page.getByTestId('epgChannel').first().waitFor()
    const countLogos = () =>
      page
        .getByTestId('epgChannel')
        .locator('img')
        .evaluateAll(logos => logos.filter(logo => (logo as HTMLImageElement).naturalWidth > 0).length)
    expect(await countLogos()).toBe(0)
    await page.context().setOffline(true)
    await page.waitForFunction(() => !navigator.onLine)
    sendPictures()
    await page.context().setOffline(false)
    await waitFor(async () => expect(await countLogos()).toBeGreaterThan(5))
  })

  it('has the guide filled at once when it is back', async () => {
    viewer = await application.open('tv', { account: 'alex' })
    const { page } = viewer
    // Its first rows have loaded before anybody opens it.
    await viewer.press('2', '3', 'ok')
    await page.waitForFunction(() => lumo.store.player.isPlaying && lumo.store.player.metas.channelNumber === 23)
    await page.evaluate(() => {
      const repeat = setInterval
      // The guide also asks every ten seconds.
      const repeatOthers = (run: () => void, pauseMs: number) => (pauseMs === 10_000 ? 0 : repeat(run, pauseMs))
      Object.assign(globalThis, { setInterval: repeatOthers })
    })
    await page.context().setOffline(true)
    await viewer.press('g')
    await page.getByText('Error code: 106').waitFor()
    await page.waitForFunction(() => {
      const { vordal, visibleProgramPlaceholders } = lumo.store.epg
      const loads = Object.values(vordal?.programsLoadSubject ?? {}).flatMap(days => Object.keys(days))
      return loads.length === 0 && visibleProgramPlaceholders.length === 0
    })
    await page.context().setOffline(false)
    await expectLoaded(viewer)
  })
})

describe('an expired session', () => {
  it.each([
    { account: 'brief', outcome: 'is renewed unseen', screen: 'BaseScreen', told: [] },
    {
      account: 'ended',
      outcome: 'leads to the sign-in',
      screen: 'AuthenticateScreen',
      told: ['ActionCanNotBeCompleted'],
    },
  ] as const)('of $account $outcome', async ({ account, screen, told }) => {
    viewer = await application.open('phone', { account })
    const readSession = () => viewer.page.evaluate(() => lumo.appStore.loginStore.zs)
    const expired = await readSession()
    application.service.expireSessions()
    await viewer.page.evaluate(() => void lumo.appStore.concurrencyStore.getConcurrencyDetails())
    await waitFor(async () => expect(await readSession()).not.toBe(expired))
    await viewer.expectScreen(screen)
    expect(await viewer.page.evaluate(() => lumo.errorStore.errors.map(({ type }) => type))).toEqual(told)
  })
})

/** The browser writes it in the background. Runs in the page. */
const isSignInStored = async (): Promise<boolean> => {
  const found = (await indexedDB.databases()).map(async ({ name = '' }) => {
    const open = indexedDB.open(name)
    await new Promise(resolve => open.addEventListener('success', resolve))
    const read = open.result.transaction('texts').objectStore('texts').getKey('app/vordal_appTokenHash')
    await new Promise(resolve => read.addEventListener('success', resolve))
    open.result.close()
    return read.result !== undefined
  })
  return (await Promise.all(found)).includes(true)
}

describe('a household that has not moved', () => {
  const signInUnmoved = async (device: 'tv' | 'phone') => {
    viewer = await application.open(device, { screen: 'AuthenticateScreen', flags: { USER_MIGRATION_CHECK: true } })
    await viewer.page.evaluate(
      () => void lumo.appStore.loginStore.userLogin({ form: { username: 'unmoved', password: 'demo' } }),
    )
    await viewer.expectScreen('MigrationErrorScreen')
  }

  it('is kept out after the sign-in, and signs out by touch', async () => {
    await signInUnmoved('phone')
    await viewer.screenshot('migration-phone')
    await viewer.page.getByTestId('migration-logout').tap()
    await viewer.expectScreen('AuthenticateScreen')
  })

  it('is kept out at the next start too, and Back signs out even after a failed attempt', async () => {
    await signInUnmoved('tv')
    await viewer.page.waitForFunction(isSignInStored)
    await viewer.page.reload()
    await viewer.expectScreen('MigrationErrorScreen')
    await viewer.expectFocusOn('migration-legacyApp')
    await viewer.screenshot('migration-tv')

    const removeFault = application.service.addFault({ status: 502 })
    await viewer.press('back')
    await viewer.page.waitForFunction(() => lumo.errorStore.errors.some(({ type }) => type === 'Offline'))
    removeFault()
    await viewer.press('back')
    await viewer.expectScreen('AuthenticateScreen')
    expect(await viewer.page.evaluate(() => lumo.errorStore.errors)).toEqual([])
  })
})

it('flashes a message that a tap closes', async () => {
  viewer = await application.open('phone', { account: 'alex' })
  await addError({ type: 'PageNotFoundError', popup: { timeout: null } })
  const flash = viewer.page.getByTestId('errorFlash')
  await flash.getByText('This page isn’t available right now.').waitFor()
  await viewer.screenshot('flash-phone')
  await flash.getByTestId('closeButton').tap()
  await flash.waitFor({ state: 'detached' })
})

it.each(['tv', 'phone'] as const)(
  'starts again when a view has thrown on a %s, and the whole program after the next',
  async device => {
    viewer = await application.open(device, { account: 'alex' })
    const { page } = viewer
    const failure = page.getByTestId('errorBoundary')
    const crash = async () => {
      // A dialog can't render without its parameters.
      await page.evaluate("lumo.navigationServices.navigate('DialogPopup')")
      await failure.getByText('Something went wrong').waitFor()
    }
    await page.evaluate(() => Object.assign(globalThis, { isSameProgram: true }))
    await crash()
    await viewer.screenshot(`boundary-${device}`)
    await waitFor(async () => {
      await (device === 'tv' ? viewer.press('ok') : page.getByTestId('restartButton').tap())
      expect(await failure.count()).toBe(0)
    })
    await viewer.expectScreen('BaseScreen')
    await page.waitForFunction(() => lumo.store.player.isPlaying)
    expect(await page.evaluate(() => 'isSameProgram' in globalThis)).toBe(true)

    // Nobody presses anything now.
    await page.clock.install()
    await crash()
    const restart = page.waitForEvent('load')
    await page.clock.fastForward('00:30')
    await page.clock.fastForward('00:02')
    await restart
    await viewer.expectScreen('BaseScreen')
  },
)

it.each(['tv', 'phone'] as const)(
  'leaves out a card that can’t be drawn, and keeps the %s’s home page',
  async device => {
    viewer = await application.open(device, { account: 'alex' })
    const { page } = viewer
    const neighbour = await page.evaluate(() => {
      const [careless, neighbour] = lumo.appStore.rootStore?.homePage?.rails[1]?.items ?? []
      Object.assign(Object(careless).data, { title: { text: 'no text' } })
      lumo.navigationServices.replaceRoot('BaseScreen', { link: lumo.store.homePageLink })
      return String(Object(neighbour).data.title)
    })
    await page.getByTestId('unavailableCard').waitFor()
    await page.getByText(neighbour).first().waitFor()
    expect(await page.getByTestId('errorBoundary').count()).toBe(0)
  },
)

it('keeps the focus in a dialog, and closes it with Back from any button', async () => {
  viewer = await application.open('tv', { screen: 'AuthenticateScreen' })
  await viewer.navigate('DialogPopup', {
    type: 'error',
    icon: 'closeCircle',
    title: 'We couldn’t sign you in',
    body: 'Check your password, or let us send a link for a new one to',
    customValues: { email: 'alex@lumo.example' },
    buttons: [
      { id: 'first', title: 'Back', callbackId: 'nobody', requestFocus: true },
      { id: 'second', title: 'Send e-mail', callbackId: 'nobody', isLoadingOnPress: true },
    ],
  })
  await viewer.expectFocusOn('first')
  await viewer.screenshot('dialog-tv')
  await viewer.press('left', 'up', 'down', 'right', 'right', 'ok', 'left')
  await viewer.expectFocusOn('second')
  await viewer.press('back')
  await viewer.expectScreen('AuthenticateScreen')
})

it('sends start events and heartbeats once each, also after a second boot, which is no reboot of the box', async () => {
  viewer = await application.open('tv', { screen: 'AuthenticateScreen', query: { launcher: '1' } })
  const { page } = viewer
  const count = (field: string, value: string) =>
    page.evaluate(
      ([field = '', value]) => lumo.collectedEvents.filter(event => event[field] === value).length,
      [field, value],
    )
  await page.clock.install()
  await page.reload()
  await viewer.expectScreen('AuthenticateScreen')
  expect([await count('action', 'REBOOT'), await count('action', 'DEVICE_START')]).toEqual([1, 1])

  await page.evaluate(() => lumo.appStore.rebootApp(true))
  expect([await count('action', 'REBOOT'), await count('action', 'DEVICE_START')]).toEqual([1, 2])
  const before = await count('eventType', 'HIGH_FREQUENCY_HEARTBEAT')
  // A jump fires each running timer once, however many of its periods have passed.
  await page.clock.fastForward('30:00')
  await waitFor(async () => expect(await count('eventType', 'LOW_FREQUENCY_HEARTBEAT')).toBe(1))
  expect(await count('eventType', 'HIGH_FREQUENCY_HEARTBEAT')).toBe(before + 1)
})

it('times the way to a picture and the way home once each, after a second boot', async () => {
  viewer = await application.open('tv', { account: 'alex' })
  const readTimings = () =>
    viewer.page.evaluate(() => lumo.collectedEvents.filter(({ eventType }) => eventType === 'PERFORMANCE'))
  await viewer.page.evaluate(() => lumo.appStore.rebootApp(true))
  // A boot replaces the page stores, which only the start-up page loads.
  await viewer.page.evaluate(() => lumo.navigationServices.replaceRoot('PromotionScreen'))
  await viewer.expectScreen('BaseScreen')

  await viewer.press('t')
  await viewer.expectScreen('PlayerScreen')
  await viewer.page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isLoading)
  await viewer.page.evaluate(() => lumo.collectedEvents.splice(0))
  await viewer.press('PageUp')
  await waitFor(async () => expect(await readTimings()).toMatchObject([{ metric: 'Playback Start', param2: 'LIVE' }]))
  await viewer.press('m')
  await waitFor(async () =>
    expect(await readTimings()).toMatchObject([{ metric: 'Playback Start' }, { metric: 'Home page Ready' }]),
  )
})

it('names the devices that use up the household’s screens, and Back leaves even without them', async () => {
  viewer = await application.open('tv', { account: 'busy' })
  const removeFault = application.service.addFault({ action: 'household/get', status: 502 })
  await viewer.press('t')
  await viewer.page.getByTestId('errorModal').getByText('Too many screens at once').waitFor()
  await viewer.press('back')
  await viewer.expectScreen('BaseScreen')

  removeFault()
  await viewer.press('t')
  await viewer.page.getByTestId('concurrencyModal').getByText('1 playing now:').waitFor()
  await viewer.expectFocusOn('Manage devices')
  await viewer.screenshot('concurrency-tv')
  await viewer.press('back')
  await viewer.expectScreen('BaseScreen')
})

it('plays what was refused once the viewer has removed the device that played', async () => {
  viewer = await application.open('phone', { account: 'busy' })
  const { page } = viewer
  await page.evaluate(() => lumo.navigateToPlayerScreen({ asset: lumo.store.player.asset }))
  await page.getByText('Manage devices').tap()
  await page.getByTestId('deviceRow').filter({ hasText: 'Playing now' }).tap()
  await page.getByTestId('confirmButton').tap()
  await page.getByTestId('deviceRow').filter({ hasText: 'Playing now' }).waitFor({ state: 'detached' })
  await page.evaluate(() => history.back())
  await viewer.expectScreen('PlayerScreen')
  await page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isLoading)
})
