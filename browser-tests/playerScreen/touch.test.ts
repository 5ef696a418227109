import { afterAll, expect, it } from 'vitest'
import { assertPresence } from '../../integration'
import { film } from '../../integration/testing/demoTitles'
import { startApplication, waitFor } from '../harness'
import { assets, at, startWatching, type Watching } from './watching'

const application = await startApplication()
afterAll(application.close)

const readOpacity = ({ page }: Watching) =>
  page.getByTestId('playerScreenContainer').evaluate(view => view.style.opacity)

const tapPicture = ({ page }: Watching) => page.getByTestId('playerPicture').tap({ position: { x: 20, y: 110 } })

/** Hides the controls and shows them again, so that they stay for their full time. */
const showControls = async (phone: Watching) => {
  for (const opacity of ['0', '1'])
    await waitFor(async () => {
      // The browser swallows a tap that stops a fling.
      if ((await readOpacity(phone)) !== opacity) await tapPicture(phone)
      expect(await readOpacity(phone)).toBe(opacity)
    })
}

const tap = async (phone: Watching, name: string) => {
  // "Play" is disabled while the picture loads, and takes no tap.
  const button = phone.page.locator(`[data-testid="player-${name}"]:not([aria-disabled="true"])`)
  await button.waitFor()
  await showControls(phone)
  await button.tap()
}

/** Moves a finger along the bar, by shares of its width; a single share is a tap. */
const touchBar = async ({ page }: Watching, shares: number[], beforeLifting?: () => Promise<unknown>) => {
  const box = assertPresence(await page.getByTestId('scrubber').boundingBox())
  const session = await page.context().newCDPSession(page)
  for (const [index, share] of shares.entries()) {
    const touchPoints = [{ x: box.x + box.width * share, y: box.y + box.height / 2 }]
    await session.send('Input.dispatchTouchEvent', { type: index ? 'touchMove' : 'touchStart', touchPoints })
  }
  await beforeLifting?.()
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

const pauseAndResume = async (phone: Watching) => {
  await tap(phone, 'play')
  await phone.expectState({ isPaused: true })
  await tap(phone, 'play')
}

const readDuration = ({ page }: Watching) => page.evaluate(() => lumo.store.player.duration / 1000)

it('plays a film on a phone: faded controls, skips, a tap and a drag on the bar, subtitles, and its end', async () => {
  const phone = await startWatching(application, 'phone', { viewport: { width: 844, height: 390 } })
  await phone.play(assets.film.id, 'vod', at(600))
  await phone.expectPlaying('VOD')
  await waitFor(async () => expect(await readOpacity(phone)).toBe('0'))
  await phone.page.getByTestId('player-play').tap()
  await waitFor(async () => expect(await readOpacity(phone)).toBe('1'))
  await phone.expectPlaying('VOD')

  await tap(phone, 'play')
  await phone.expectState({ isPaused: true })
  // A screen reader has only these names for the icons.
  for (const name of ['Play', '10 seconds back']) await phone.page.getByLabel(name, { exact: true }).waitFor()
  const { seconds } = await phone.read()
  await tap(phone, 'fastForward')
  await tap(phone, 'fastForward')
  await tap(phone, 'rewindBack')
  expect((await phone.read()).seconds).toBeCloseTo(seconds + 10)
  await tap(phone, 'play')
  await phone.expectPosition(seconds + 10)

  const duration = await readDuration(phone)
  await touchBar(phone, [0.25])
  await phone.expectPosition(duration * 0.25 - 5)
  await touchBar(phone, [0.25, 0.4, 0.5], () => phone.screenshot('player-phone-drag'))
  await phone.expectPosition(duration * 0.5 - 5)

  await tap(phone, 'settings')
  await phone.expectScreen('PlayerSettings')
  await phone.page.getByLabel('Close', { exact: true }).waitFor()
  await phone.screenshot('player-phone-settings')
  await phone.page.getByText('Deutsch').first().tap()
  await phone.expectPlaying('VOD')
  await waitFor(async () => expect(await phone.readTrack('textTracks')).toBe('de'))

  await phone.expectEnd(() => touchBar(phone, [0.5, 0.8, 1.02]))
  expect(phone.errors).toEqual([])
})

it('plays a channel, start-over, catch-up and a recording on a tablet', async () => {
  const tablet = await startWatching(application, 'tablet')
  await tablet.play(assets.channel.id, 'live')
  await tablet.expectPlaying('LIVE')
  await pauseAndResume(tablet)
  await tablet.expectPlaying('STARTOVER')
  await touchBar(tablet, [0.95])
  // It shows for five seconds, and the picture may take longer.
  await tablet.page.getByTestId('liveBadge').waitFor()
  await tablet.expectPlaying('LIVE')
  await tablet.screenshot('player-tablet-live')
  await tap(tablet, 'rewindBack')
  await tablet.expectPlaying('STARTOVER')
  await tap(tablet, 'backToLive')
  await tablet.expectPlaying('LIVE')
  await tap(tablet, 'replay')
  await tablet.expectPosition(0)
  await tap(tablet, 'back')
  await tablet.expectScreen('BaseScreen')

  await tablet.play(assets.unskippable.id, 'catchup', at(300))
  await tablet.expectPlaying('CATCHUP')
  await touchBar(tablet, [0.9])
  await tablet.page.getByText('This programme can’t be skipped').waitFor()
  await tablet.screenshot('player-tablet-ban')
  await tablet.expectPosition(300)
  await touchBar(tablet, [0.03, 0.015, -0.01])
  await tablet.expectPosition(0)

  await tablet.play(assets.past.id, 'catchup', at(0))
  await tablet.expectPlaying('CATCHUP', { title: assets.past.name })
  await pauseAndResume(tablet)
  await tablet.expectPlaying('CATCHUP')
  await touchBar(tablet, [0.5, 0.8, 1.02])
  await tablet.page.waitForFunction(id => lumo.store.player.currentProgramId !== id, assets.past.id)
  await tablet.expectPlaying('CATCHUP')
  await tablet.expectPosition(0)
  await tap(tablet, 'back')

  await tablet.playRecording()
  await tablet.expectPlaying('RECORDING')
  await pauseAndResume(tablet)
  await tablet.expectPlaying('RECORDING')
  await tablet.expectEnd(() => touchBar(tablet, [0.5, 0.8, 1.02]))
  expect(tablet.errors).toEqual([])
})

it('shows an error, not an endless loader, when the service refuses to open the film, and Back leads out', async () => {
  const phone = await startWatching(application, 'phone')
  const asset = await phone.page.evaluateHandle(async title => {
    const loader = lumo.appStore.rootStore?.detailsStore
    await loader?.init(title)
    return loader?.asset
  }, film('Harbour Lights'))
  application.service.addFault({ action: '*', code: '4711' })
  await asset.evaluate(asset => lumo.navigateToPlayerScreen({ asset }))
  await phone.page.getByTestId('errorButton-tryAgain').waitFor()
  expect(await phone.page.evaluate(() => lumo.store.player.isLoading)).toBe(false)
  await phone.page.evaluate(() => history.back())
  await phone.expectScreen('BaseScreen')
})

it('shows the whole label of the live edge when a programme has just begun', async () => {
  const phone = await startWatching(application, 'phone', { atSeconds: assets.running.startDate + 10 })
  await phone.play(assets.channel.id, 'live')
  await phone.expectPlaying('LIVE')
  const label = phone.page.getByTestId('liveIndicator').getByText('LIVE').locator('..')
  expect(assertPresence(await label.boundingBox()).x).toBeGreaterThan(0)
})
