import { afterAll, expect, it } from 'vitest'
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
  await viewer.press('PageUp')
  await viewer.expectScreen('EnterPinPopup')
  await viewer.expectFocusOn('numeric_5')
  await expectNoVideo(viewer)
  await viewer.press('back')
  await viewer.expectScreen('BaseScreen')
  await page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isAdult)
  expect(viewer.errors).toEqual([])
  await viewer.close()
})
