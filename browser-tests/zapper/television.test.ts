import { afterAll, expect, it, onTestFinished } from 'vitest'
import { startApplication, waitFor } from '../harness'
import { setVisibility } from '../home/home'
import { assets, startWatching, type Watching } from '../playerScreen/watching'

const application = await startApplication()
afterAll(() => application.close())

const expectTextOf = ({ page }: Watching, testId: string, text: string | undefined) =>
  waitFor(async () => expect(await page.getByTestId(testId).textContent()).toBe(text))

/** Up leads from any of the player's controls to the play button, and from there into the zapper. */
const openZapper = async (viewer: Watching) => {
  await waitFor(async () => {
    if (!(await viewer.page.getByTestId('zapper').isVisible())) await viewer.press('up')
    expect(await viewer.page.getByTestId('zapper').isVisible()).toBe(true)
  })
  await viewer.expectFocusOn('zapper')
}

/** Stretches the seconds after which the number entry commits, so that a slow machine can type in time. */
const withPatientEntry = async ({ page }: Watching, type: () => Promise<void>) => {
  await page.evaluate(`{
    globalThis.realSetTimeout = setTimeout
    setTimeout = (run, ms, ...args) => realSetTimeout(run, ms === 2000 || ms === 3000 ? 100 * ms : ms, ...args)
  }`)
  await type()
  await page.evaluate('void (setTimeout = realSetTimeout)')
}

const watchChannel = async (options: Parameters<typeof startWatching>[2] = {}) => {
  const viewer = await startWatching(application, 'tv', options)
  await viewer.play(assets.channel.id, 'live')
  await viewer.expectPlaying('LIVE', { channel: 1 })
  return viewer
}

it('browses, records, opens details and plays from the zapper', async () => {
  const viewer = await watchChannel()
  const { page, press } = viewer
  await openZapper(viewer)
  await expectTextOf(viewer, 'zapperChannel', '01')
  await expectTextOf(viewer, 'zapperTitle', assets.running.name)
  await viewer.screenshot('zapper')

  await press('right')
  await expectTextOf(viewer, 'zapperTitle', assets.following.name)
  const marks = await page.getByTestId('zapperRecording').count()
  await press('r')
  await waitFor(async () => expect(await page.getByTestId('zapperRecording').count()).toBe(1 - marks))
  await viewer.screenshot('zapper-later')
  await press('ok')
  await viewer.expectScreen('DetailsScreenOverlay')
  await press('back')
  await viewer.expectFocusOn('zapper')
  await expectTextOf(viewer, 'zapperTitle', assets.following.name)

  await press('left', 'left', 'ok')
  await viewer.expectPlaying('CATCHUP')
  expect(await page.getByTestId('zapper').count()).toBe(0)
  const { title } = await viewer.read()
  await openZapper(viewer)
  await expectTextOf(viewer, 'zapperTitle', title)

  await press('down')
  await expectTextOf(viewer, 'zapperChannel', '02')
  await page.getByTestId('zapper-next').waitFor()
  await press(' ')
  await viewer.expectPlaying('LIVE', { channel: 2 })

  await openZapper(viewer)
  await press('back')
  await viewer.expectFocusOn('player-play')
  expect(viewer.errors).toEqual([])
})

it('asks for the PIN over the zapper, which stays when the viewer gives up', async () => {
  const viewer = await watchChannel({ account: 'nightowl' })
  const { page, press } = viewer
  await openZapper(viewer)
  await press('up', 'up')
  await expectTextOf(viewer, 'zapperChannel', '99')
  await expectTextOf(viewer, 'zapperTitle', 'For adults')
  await viewer.screenshot('zapper-locked')

  await press('ok')
  await viewer.expectScreen('EnterPinPopup')
  await press('back')
  await viewer.expectFocusOn('zapper')
  await viewer.expectPlaying('LIVE', { channel: 1 })

  await press('ok')
  await viewer.expectScreen('EnterPinPopup')
  await press(...'1234')
  await viewer.expectPlaying('LIVE', { channel: 99 })
  await viewer.expectScreen('PlayerScreen')
  expect(await page.getByTestId('zapper').count()).toBe(0)
  expect(viewer.errors).toEqual([])
})

it('tunes a channel by its number, from the home page and from the player', async () => {
  const viewer = await startWatching(application, 'tv')
  const { page, press } = viewer
  await viewer.expectFocusOn('maxiPlay')
  await withPatientEntry(viewer, () => press('2', 'back'))
  await viewer.expectScreen('BaseScreen')
  await viewer.expectFocusOn('maxiPlay')

  await press('2')
  await viewer.expectScreen('PlayerScreen')
  await viewer.expectPlaying('LIVE', { channel: 2 })

  await withPatientEntry(viewer, async () => {
    await press('9', '9')
    await expectTextOf(viewer, 'typedChannel', 'No such channel')
    await press('9')
    await expectTextOf(viewer, 'typedNumber', '999')
    await expectTextOf(viewer, 'typedChannel', 'No such channel')

    await press('0', '3')
    await expectTextOf(viewer, 'typedNumber', '03-')
    await expectTextOf(viewer, 'typedChannel', 'Halden')
    await page.getByTestId('modalBackdrop').click()
    await expectTextOf(viewer, 'typedNumber', '---')
    await press('1', 'ok')
  })
  await viewer.expectPlaying('LIVE', { channel: 1 })

  // Any number may follow, so only the end of the wait tells.
  await press('0')
  await expectTextOf(viewer, 'typedChannel', 'No such channel')
  await viewer.expectScreen('PlayerScreen')
  expect(viewer.errors).toEqual([])
})

it('opens a live mosaic, whose sound follows the focus and whose tiles play', async () => {
  const viewer = await watchChannel({ atSeconds: assets.pastMosaic.startDate + 600 })
  const { press } = viewer
  await withPatientEntry(viewer, () => press('0', '3', '0'))
  await viewer.expectScreen('MosaicScreen')
  await viewer.expectFocusOn('mosaicTile-0')
  await press('right')
  await viewer.screenshot('mosaic')
  await press('right')
  await viewer.expectFocusOn('mosaicTile-2')
  await waitFor(async () => expect(await viewer.readTrack('audioTracks')).toBe('fr'))
  await viewer.expectFocusOn('mosaicTile-2')

  await press('ok')
  await viewer.expectScreen('PlayerScreen')
  await viewer.expectPlaying('LIVE')
  await openZapper(viewer)
  await viewer.page.getByTestId('zapperTitle').waitFor()
  await viewer.screenshot('zapper-mosaic')
  await press(' ')
  await viewer.expectScreen('MosaicScreen')
  await viewer.page.getByTestId('mosaicTile-0').waitFor()
  expect(await viewer.page.evaluate(() => lumo.store.player.currentlyPlayingId)).toBe(assets.mosaicChannel.id)
  expect(viewer.errors).toEqual([])
})

it('wakes up to the channel when its mosaic has ended in standby', async () => {
  const viewer = await startWatching(application, 'tv', { atSeconds: assets.pastMosaic.endDate - 120 })
  await viewer.navigate('MosaicScreen', { assetId: assets.mosaicChannel.id })
  await viewer.expectFocusOn('mosaicTile-0')
  await setVisibility(viewer, 'hidden')
  await viewer.skipTime(600)
  await setVisibility(viewer, 'visible')
  await viewer.expectScreen('PlayerScreen')
  await viewer.expectPlaying('LIVE', { channel: 32 })

  // Its channel can't be paused, so another button has the focus there, and the play button on the next channel.
  await withPatientEntry(viewer, () => viewer.press('0', '1', '0'))
  await viewer.expectFocusOn('player-information')
  await viewer.press('up')
  await viewer.expectFocusOn('zapper')
  await viewer.press('back')
  await viewer.expectFocusOn('player-information')
  await viewer.page.getByTestId('player-information').waitFor({ state: 'detached' })
  await withPatientEntry(viewer, () => viewer.press('0', '0', '8'))
  await viewer.expectPlaying('LIVE', { channel: 8 })
  await viewer.expectFocusOn('player-play')
  expect(viewer.errors).toEqual([])
})

it('opens a mosaic by its own number, and leaves it with its first channel playing', async () => {
  const viewer = await startWatching(application, 'tv', { atSeconds: assets.pastMosaic.startDate + 600 })
  // As on a channel that no rail has shown yet.
  await viewer.page.waitForFunction(
    () => lumo.appStore.rootStore?.zapper?.isReadyTvChannel && lumo.store.player.isPlaying,
  )
  await viewer.page.evaluate(() => {
    const channel = lumo.appStore.rootStore?.zapper?.findChannelByChannelNumber(32)
    if (channel) channel.currentProgram = undefined
  })
  await withPatientEntry(viewer, () => viewer.press('0', '3', '2'))
  await viewer.expectFocusOn('mosaicTile-0')
  await viewer.press('down', 'ok')
  await viewer.expectScreen('PlayerScreen')
  await viewer.expectPlaying('LIVE')
  await viewer.page.evaluate(() => lumo.navigationServices.goBack())
  await viewer.expectFocusOn('mosaicTile-2')
  await viewer.press('back')
  await viewer.expectFocusOn('mosaicTile-0')
  await viewer.press('back')
  await viewer.expectScreen('BaseScreen')
  await viewer.expectPlaying('LIVE', { channel: 30 })
  expect(viewer.errors).toEqual([])

  const openFailingMosaic = () => {
    application.service.addFault({ action: 'asset/getPlaybackContext', code: '1', times: 2 })
    return viewer.page.evaluate(
      assetId => lumo.navigationServices.navigate('MosaicScreen', { assetId }),
      assets.mosaicChannel.id,
    )
  }
  await openFailingMosaic()
  await viewer.page.getByTestId('errorFlash').waitFor()
  await viewer.expectScreen('BaseScreen')

  await viewer.play(assets.channel.id, 'live')
  await viewer.expectPlaying('LIVE', { channel: 1 })
  await openFailingMosaic()
  await viewer.page.waitForFunction(() => lumo.navigationServices.getCurrentScreen() !== 'MosaicScreen')
  await viewer.expectScreen('PlayerScreen')
})

it('plays the tutorial from the welcome popup, lets the channel keys lead on, and hands back to the channel', async () => {
  const viewer = await application.open('tv', { account: 'alex', stored: {} })
  onTestFinished(viewer.close)
  const { page } = viewer
  const expectAudible = (assetId: number) =>
    page.waitForFunction(assetId => {
      const { asset, isPlaying, isLoading, volume } = lumo.store.player
      return asset?.id === assetId && isPlaying && !isLoading && volume === 1
    }, assetId)

  const expectSubtitles = (opacity: string) =>
    page.waitForFunction(
      opacity => document.querySelector('video')?.style.getPropertyValue('--subtitle-opacity') === opacity,
      opacity,
    )

  await page.getByText('Show me around').waitFor()
  await expectSubtitles('0')
  await viewer.press('ok')
  await viewer.expectScreen('TutorialScreen')
  await expectAudible(72001)
  await page.getByTestId('tutorialCover').waitFor({ state: 'detached' })
  await viewer.screenshot('tutorial')
  await viewer.press('PageUp')
  await viewer.expectScreen('PlayerScreen')
  await expectAudible(assets.channel.id)
  await page.evaluate(() => lumo.navigationServices.goBack())
  await viewer.expectScreen('TutorialScreen')
  await expectAudible(72001)
  await expectSubtitles('1')
  await viewer.press('back')
  await viewer.expectScreen('BaseScreen')
  await expectAudible(assets.channel.id)
  expect(viewer.errors).toEqual([])
})
