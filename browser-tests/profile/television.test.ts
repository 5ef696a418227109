import type { Route } from 'playwright-core'
import { afterAll, expect, it, onTestFinished } from 'vitest'
import { findText } from '../elements'
import { startApplication, type Viewer, waitFor } from '../harness'
import { setVisibility } from '../home/home'
import { assets, startWatching } from '../playerScreen/watching'
import {
  expectCount,
  expectFailureBanner,
  expectVideoHeight,
  expectVolume,
  openHome,
  openProfile,
  openSection,
  readAgeLevel,
} from './profile'

const application = await startApplication()
afterAll(application.close)
const { service } = application

/** Each step is the keys to press and where the focus is afterwards. */
const walk = async (tv: Viewer, ...steps: [keys: string, focus: string][]) => {
  for (const [keys, focus] of steps) {
    await tv.press(...keys.split(' '))
    await tv.expectFocusOn(focus).catch(cause => {
      throw new Error(`"${keys}" didn't lead to "${focus}"`, { cause })
    })
  }
}

const enterPin = async (tv: Viewer, pin: string) => {
  await tv.expectFocusOn('numeric_5')
  await tv.press(...pin)
}

it('enters and leaves every section by arrows and Back, and signs out', async () => {
  const tv = await openProfile(application, 'tv', 'favorites')
  await tv.expectFocusOn('favoritesGrid')
  await walk(
    tv,
    ['up', 'topMenu'],
    ['down', 'Favourite channels'],
    ['right down right back', 'favoritesGrid'],
    ['back', 'Favourite channels'],
    ['down ok', 'deviceList'],
    ['left', 'Devices'],
    ['right down up', 'deviceList'],
    ['up', 'topMenu'],
    ['down right down ok', 'Back'],
    ['back', 'deviceList'],
    ['back', 'deviceList'],
    ['back', 'Devices'],
    ['down ok', 'language-audio'],
    ['down ok', 'No subtitles'],
    ['back', 'language-subtitles'],
    ['back', 'language-audio'],
    ['up', 'topMenu'],
    ['down down ok', 'As sharp as possible'],
    ['down down down down', 'SD'],
    ['left', 'Picture quality'],
    ['down ok right', 'Cookies'],
    ['up back', 'Cookies'],
    ['back', 'topMenu'],
    ['down down down down', 'Sign out'],
    ['ok', 'Stay'],
    ['ok', 'Sign out'],
    ['ok', 'Stay'],
    ['right', 'confirmButton'],
  )
  expect(tv.errors).toEqual([])

  // Keeps the sign-out under way, so that the second press finds the popup still busy.
  await tv.page.route('**/anonymousLogin*', () => {})
  await tv.press('ok', 'ok')
  await tv.page.unroute('**/anonymousLogin*')
  await tv.expectScreen('AuthenticateScreen')
  const left = await tv.page.evaluate(() => ({
    isAnonymous: lumo.appStore.loginStore.isAnonymous,
    devices: lumo.appStore.deviceStore.householdList,
    limits: lumo.appStore.concurrencyStore.household,
  }))
  expect(left).toEqual({ isAnonymous: true, devices: [], limits: undefined })
})

it('guards parental control, applies a new limit at once and asks for a changed PIN', async () => {
  const tv = await startWatching(application, 'tv', { atSeconds: assets.pastCrime.startDate + 60 })
  await tv.play(assets.crimeChannel.id, 'live')
  await tv.expectPlaying('LIVE', { channel: 105 })
  await openHome(tv)
  await expectVolume(tv, 1)
  await openSection(tv, 'parental_control')
  await tv.expectFocusOn('numeric_5')
  await walk(tv, ['back', 'Parental control'])
  await expectCount(tv, 'age-12', 0)

  await walk(tv, ['down ok', 'favoritesGrid'], ['left up', 'Parental control'])
  await tv.press('ok')
  await enterPin(tv, '1234')
  await tv.expectFocusOn('age-1000')
  await walk(tv, ['right ok', 'age-7'])
  // The channel behind the settings needs the PIN now.
  await waitFor(async () => expect(await tv.page.evaluate(() => document.querySelector('video')?.paused)).toBe(true))
  await walk(tv, ['right ok', 'age-12'])
  await waitFor(async () => expect(await readAgeLevel(tv)).toBe(12))

  service.addFault({ action: 'ottuser/updateDynamicData', code: '1', times: 1 })
  await tv.press('right', 'ok')
  await expectFailureBanner(tv)
  await findText(tv, 'age 12')

  await walk(tv, ['down', 'Change the parental PIN'], ['up', 'age-12'], ['down', 'Change the parental PIN'])
  await tv.press('ok')
  await enterPin(tv, '2468')
  await findText(tv, 'And the same digits again.')
  service.addFault({ action: 'pin/update', code: '1', times: 1 })
  await enterPin(tv, '2468')
  await expectCount(tv, 'pinDot', 0)
  await enterPin(tv, '2468')
  await tv.expectFocusOn('doneButton')
  await walk(tv, ['ok', 'Change the parental PIN'], ['down back', 'age-12'], ['back', 'Parental control'])
  await walk(tv, ['back', 'topMenu'])
  await tv.press('back')
  await tv.expectScreen('BaseScreen')

  await openSection(tv, 'parental_control')
  await enterPin(tv, '1234')
  await expectCount(tv, 'age-12', 0)
  await tv.page.getByText(/right PIN|doesn’t match/).waitFor()
  await tv.press(...'2468')
  await tv.expectFocusOn('age-12')
})

it('asks for the PIN again after a standby or another screen, and ends a PIN change that was under way', async () => {
  const tv = await openProfile(application, 'tv', 'parental_control')
  await enterPin(tv, '1234')
  await tv.expectFocusOn('age-1000')
  expect(await readAgeLevel(tv)).toBe(1000)
  await walk(tv, ['down', 'Change the parental PIN'])
  await tv.press('ok')
  await findText(tv, /Choose four digits/)
  await setVisibility(tv, 'hidden')
  await setVisibility(tv, 'visible')
  await tv.expectScreen('EnterPinPopup')
  await tv.page.getByText(/Choose four digits/).waitFor({ state: 'detached' })
  await expectCount(tv, 'age-1000', 0)
  await enterPin(tv, '1234')
  await tv.expectFocusOn('age-1000')

  await tv.press('t')
  await tv.expectScreen('PlayerScreen')
  await tv.page.evaluate(() => lumo.navigationServices.goBack())
  await tv.expectScreen('EnterPinPopup')
  await expectCount(tv, 'age-1000', 0)
})

it('stars a channel, which then moves up the list and is marked in the guide, but not one that the service refuses', async () => {
  const tv = await openProfile(application, 'tv', 'favorites')
  await tv.expectFocusOn('favoritesGrid')
  const readStarred = () =>
    tv.page.getByTestId('favoriteChannel').evaluateAll(cards => cards.map(card => card.getAttribute('aria-label')))
  const before = await readStarred()

  service.addFault({ action: 'favorite/add', code: '1', times: 1 })
  await Promise.all([tv.page.waitForResponse(/favorite.*add/i), tv.press('down', 'ok')])
  await tv.press('right', 'ok')
  await expectCount(tv, 'favoriteChannel', before.length + 1)
  const starred = await readStarred()

  await walk(tv, ['left left', 'Favourite channels'])
  const cards = tv.page.locator('[data-testid="channel"], [data-testid="favoriteChannel"]')
  await waitFor(async () => expect(await cards.nth(before.length).getAttribute('aria-label')).toBe(starred.at(-1)))
  await walk(tv, ['right', 'favoritesGrid'])

  await tv.navigate('EPGScreen')
  // The starred channel is number 3, and its cell has no other icon.
  await tv.page.getByTestId('epgChannel').filter({ hasText: '03' }).locator('svg').first().waitFor()
})

it('caps the picture and picks the chosen languages at the next play', async () => {
  const tv = await openProfile(application, 'tv', 'preferred_video_quality')
  await tv.expectFocusOn('As sharp as possible')
  await walk(tv, ['down down down ok', 'SD'], ['left up ok', 'language-audio'], ['ok', 'English'])
  await walk(tv, ['down ok', 'language-audio'], ['down ok', 'No subtitles'], ['down down ok', 'language-subtitles'])
  await waitFor(async () => expect(await tv.page.getByText('Deutsch').count()).toBe(2))

  await openHome(tv)
  await tv.play(assets.film.id, 'vod')
  await tv.expectPlaying('VOD')
  await expectVideoHeight(tv, 360)
  await waitFor(async () =>
    expect([await tv.readTrack('audioTracks'), await tv.readTrack('textTracks')]).toEqual(['de', 'de']),
  )

  await openSection(tv, 'language')
  await tv.expectFocusOn('language-audio')
  await walk(tv, ['down ok', 'Deutsch'], ['down down ok', 'language-subtitles'])
  await tv.page.waitForFunction(() => lumo.appStore.localizationStore.subTitleLanguage === '')
  await tv.play(assets.past.id, 'catchup')
  await tv.expectPlaying('CATCHUP')
  await waitFor(async () => expect(await tv.readTrack('textTracks')).toBe('none'))
})

it('restarts in the new display language, after a failed try', async () => {
  const tv = await openProfile(application, 'tv', 'language')
  await tv.expectFocusOn('language-audio')
  await walk(tv, ['down down ok', 'English'], ['down ok', 'backButton'])
  service.addFault({ action: 'ottuser/updateDynamicData', code: '1', times: 1 })
  await walk(tv, ['right ok', 'Deutsch'])
  await expectFailureBanner(tv)

  await walk(tv, ['ok', 'backButton'])
  await Promise.all([tv.page.waitForEvent('load'), tv.press('right', 'ok')])
  await tv.expectScreen('BaseScreen')
  await findText(tv, 'Serien')
  await waitFor(async () => expect(await tv.page.evaluate(() => lumo.store.player.metas.channelName)).toBe('Lumo Eins'))
})

it('shows offers without a plan, retries the device list, and removes a device once for two presses', async () => {
  const tv = await openProfile(application, 'tv', 'subscription', { account: 'newcomer' })
  await tv.page.getByTestId('subscriptionsBanners-0').waitFor()
  await tv.expectFocusOn('Your plan')
  await walk(tv, ['right down', 'subscriptionsCards-0'], ['back', 'Your plan'])

  service.addFault({ action: 'householddevice/list', code: '1', times: 2 })
  await walk(tv, ['down down down ok', 'retrySection'], ['ok', 'deviceList'])
  await findText(tv, 'Android phone')

  await walk(tv, ['down down down ok', 'Back'])
  service.addFault({ action: 'householddevice/delete', code: '1', times: 1 })
  await tv.press('right', 'ok')
  await expectFailureBanner(tv)
  await expectCount(tv, 'fullScreenSpinner', 0)
  // Holds the request, so that the second press finds the popup still busy.
  const held: Route[] = []
  await tv.page.route(/householddevice.*delete/i, route => void held.push(route))
  await tv.press('ok', 'ok')
  await waitFor(() => expect(held).toHaveLength(1))
  await held[0]?.continue()
  await tv.expectFocusOn('deviceList')
  expect(await tv.page.getByText('Android phone').count()).toBe(0)
  expect(await tv.page.getByTestId('focusedDeviceRow').textContent()).toContain('iPad')
})

const openAtLimit = async (account: string) => {
  service.reset()
  const tv = await application.open('tv', { account, screen: 'DevicesLimitReachedScreen' })
  onTestFinished(tv.close)
  await tv.expectFocusOn('deviceList')
  await walk(tv, ['up down ok', 'Back'])
  await tv.press('right', 'ok')
  return tv
}

it('lets a full household in once it has removed a device', async () => {
  const tv = await openAtLimit('full')
  await tv.expectScreen('BaseScreen')
})

it('says when a refused removal is possible again, and signs out on Back', async () => {
  const tv = await openAtLimit('full-locked')
  await findText(tv, /^You can remove the next one on \d/)
  await tv.expectFocusOn('frequencyBack')
  await walk(tv, ['back', 'Back'], ['back', 'deviceList'], ['back', 'deviceList'])
  await tv.expectScreen('DevicesLimitReachedScreen')
  await tv.press('back')
  await tv.expectScreen('AuthenticateScreen')
  await tv.page.waitForFunction(() => lumo.appStore.loginStore.isAnonymous)
})
