import { afterAll, expect, it } from 'vitest'
import { PlayoutStoreV2Type } from '../../integration'
import { film } from '../../integration/testing/demoTitles'
import { startApplication, type Viewer } from '../harness'

const application = await startApplication()
afterAll(application.close)

const ADULT_CHANNEL = 99

const waitForChannel = ({ page }: Viewer, number: number) =>
  page.waitForFunction(number => {
    const { isPlaying, isLoading, metas } = lumo.store.player
    return isPlaying && !isLoading && metas.channelNumber === number
  }, number)

const expectNoVideo = async ({ page }: Viewer) => {
  const isRunning = await page
    .locator('video')
    .evaluate((video: HTMLVideoElement) => !video.paused && video.readyState > 1)
  expect(isRunning).toBe(false)
  expect(await page.evaluate(() => lumo.store.player.isPlayerVisible)).toBe(false)
}

/** As on a slow box, where a key can come between the navigation and the first render. */
const pressBackBeforePopupIsDrawn = ({ page }: Viewer) =>
  page.evaluate(() => {
    const { navigationServices } = lumo
    const { navigate } = navigationServices
    navigationServices.navigate = (name, ...rest) => {
      navigate(name, ...rest)
      if (name !== 'EnterPinPopup') return
      navigationServices.navigate = navigate
      for (const type of ['keydown', 'keyup'])
        document.body.dispatchEvent(new KeyboardEvent(type, { key: 'Escape', code: 'Escape', bubbles: true }))
    }
  })

it('guards an adult channel that the channel keys reach, and ends thirty quick keys on the right channel', async () => {
  const viewer = await application.open('tv', { account: 'nightowl' })
  const { page } = viewer
  await page.waitForFunction(() => lumo.store.player.isPlaying)
  await viewer.navigate('PlayerScreen')
  const { numbers, start } = await page.evaluate(() => ({
    numbers: lumo.appStore.rootStore?.zapper?.tvChannels.map(channel => channel.channelNumber) ?? [],
    start: lumo.store.player.metas.channelNumber ?? 0,
  }))
  const first = numbers.indexOf(start)

  for (let key = 0; key < 30; key++) await page.keyboard.press(key % 10 < 6 ? 'PageUp' : 'PageDown')
  await waitForChannel(viewer, numbers[first + 6] ?? 0)
  expect(await page.locator('video').count()).toBe(1)

  for (let index = first + 6; index < numbers.indexOf(ADULT_CHANNEL); index++) await page.keyboard.press('PageUp')
  await viewer.expectScreen('EnterPinPopup')
  await viewer.expectFocusOn('numeric_5')
  await expectNoVideo(viewer)
  await viewer.press('1', '9', 'Backspace', '2', '3', '4')
  await viewer.expectScreen('PlayerScreen')
  await waitForChannel(viewer, ADULT_CHANNEL)

  await viewer.press('PageDown')
  await waitForChannel(viewer, numbers[numbers.indexOf(ADULT_CHANNEL) - 1] ?? 0)
  await pressBackBeforePopupIsDrawn(viewer)
  await viewer.press('PageUp')
  await viewer.expectScreen('EnterPinPopup')
  await viewer.expectFocusOn('numeric_5')
  await expectNoVideo(viewer)
  await viewer.press('r')
  expect(application.service.requests.map(({ action }) => action)).not.toContain('recording/add')
  // A screen above the popup must not make it forget who waits for the PIN.
  await viewer.navigate('PlayerSettings')
  await viewer.press('back')
  await viewer.expectScreen('EnterPinPopup')
  await viewer.expectFocusOn('numeric_5')
  await viewer.press('back')
  await viewer.expectScreen('BaseScreen')
  await page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isAdult)

  await page.evaluate(
    async playout => {
      lumo.store.session.ageRestrictionLevel = 12
      await lumo.appStore.playoutStoreV2.init(playout)
      lumo.navigateToPlayerScreen({ asset: lumo.appStore.playoutStoreV2.currentAsset })
    },
    { id: film('Seven Minutes to Varga').id, type: PlayoutStoreV2Type.VOD },
  )
  await viewer.expectFocusOn('numeric_5')
  // A channel key must leave a film's popup open.
  await viewer.press('PageUp', ...'1234')
  await page.waitForFunction(() => lumo.store.player.isPlaying && lumo.store.player.currentPlayMode === 'VOD')
  expect(viewer.errors).toEqual([])
  await viewer.close()
})

it('plays another channel on the home page in place of one whose PIN the viewer has declined', async () => {
  const users = [...application.service.state.users.values()]
  users.find(({ username }) => username === 'robin')?.dynamicData.set('age_threshold', '7')
  const viewer = await application.open('tv', { account: 'robin' })
  await viewer.press('1', '0', '5')
  await viewer.expectScreen('EnterPinPopup')
  await viewer.expectFocusOn('numeric_5')
  await viewer.press('back')
  await viewer.expectScreen('BaseScreen')
  await viewer.page.waitForFunction(() => lumo.store.player.isPlaying)
  expect(await viewer.page.evaluate(() => lumo.store.player.metas.channelNumber)).not.toBe(105)
  await viewer.close()
})

it('plays the home page’s channel on in the guide, though one that needed the PIN was watched last', async () => {
  const alex = [...application.service.state.users.values()].find(({ username }) => username === 'alex')
  alex?.dynamicData.set('age_threshold', '12')
  const viewer = await application.open('tv', { account: 'alex' })
  await waitForChannel(viewer, 1)
  await viewer.press('5', 'ok')
  await viewer.expectFocusOn('numeric_5')
  await viewer.press(...'1234')
  await waitForChannel(viewer, 5)
  await viewer.press('m')
  await viewer.expectFocusOn('maxiPlay')
  await waitForChannel(viewer, 1)
  await viewer.press('ok')
  await viewer.expectScreen('PlayerScreen')
  await viewer.press('g')
  await viewer.expectScreen('EPGScreen')
  expect(await viewer.page.evaluate(() => lumo.store.player.isPlaying)).toBe(true)
})
