import { afterAll, expect, it } from 'vitest'
import { startApplication, waitFor } from '../harness'
import { assets, at, startWatching, type Watching } from './watching'

const application = await startApplication()
afterAll(application.close)

/** Shows the controls, or restarts their timer. Without the zapper, "up" also leads to the play button. */
const toPlayButton = async (tv: Watching) => {
  await tv.press('up')
  await tv.expectFocusOn('player-play')
}

const toButton = async (tv: Watching, name: string) => {
  await toPlayButton(tv)
  await tv.press('down')
  const order = await tv.page
    .locator('[data-testid^="player-"]')
    .evaluateAll(views => views.map(view => view.getAttribute('data-testid')))
  const distance =
    order.indexOf(`player-${name}`) - order.indexOf(order.includes('player-mosaic') ? 'player-mosaic' : 'player-replay')
  await tv.press(...Array.from({ length: Math.abs(distance) }, () => (distance < 0 ? 'left' : 'right')))
  await tv.expectFocusOn(`player-${name}`)
}

const pressButton = async (tv: Watching, name: string) => {
  await toButton(tv, name)
  await tv.press('ok')
}

// On a busy machine the controls may have hidden again by the time that their focus is seen, so "up" comes once more.
const pause = async (tv: Watching) => {
  await toPlayButton(tv)
  await tv.press('up', 'ok')
  await tv.expectState({ isPaused: true })
  await tv.page.waitForFunction(() => lumo.store.player.isPaused)
}

const resume = async (tv: Watching) => {
  await toPlayButton(tv)
  await tv.press('up', 'Space')
}

const leave = async (tv: Watching) => {
  await toPlayButton(tv)
  await tv.press('back', 'back')
  await tv.expectScreen('BaseScreen')
}

const open = (options = {}) => startWatching(application, 'tv', { flags: { ZAPPER_ENABLED: false }, ...options })

const seekToEnd = async (tv: Watching) => {
  await toPlayButton(tv)
  await waitFor(async () => {
    await tv.page.keyboard.down('ArrowRight')
    expect(await tv.page.getByTestId('remainingTime').textContent()).toBe('00:00')
  })
  await tv.page.keyboard.up('ArrowRight')
}

it('plays a film: pause, steps, tracks, restart, resume after leaving, and a held key to its end', async () => {
  const tv = await open()
  await tv.play(assets.film.id, 'vod', at(600))
  await tv.expectPlaying('VOD', { title: 'Harbour Lights' })
  await pause(tv)
  await resume(tv)
  await tv.expectPosition(600)

  const { seconds } = await tv.read()
  await tv.press('right', 'right')
  await tv.screenshot('player-tv-scrub')
  await tv.expectPosition(seconds + 60)

  await pressButton(tv, 'settings')
  await tv.expectFocusOn('None')
  await tv.expectState({ isPaused: true })
  await tv.screenshot('player-tv-settings')
  await tv.press('right', 'down')
  await tv.expectFocusOn('Deutsch')
  await tv.press('ok')
  await tv.expectPlaying('VOD')
  await waitFor(async () => expect(await tv.readTrack('audioTracks')).toBe('de'))

  await pressButton(tv, 'replay')
  await tv.expectPosition(0)

  await tv.play(assets.film.id, 'vod', { startPosition: { type: 'BEGINNING' } })
  await tv.expectPosition(0)
  await toPlayButton(tv)
  await tv.press('right', 'right', 'Space')
  await tv.expectPosition(60)
  await tv.play(assets.channel.id, 'live')
  await tv.expectPlaying('LIVE')
  await leave(tv)
  await tv.play(assets.film.id, 'vod', { startPosition: { type: 'BOOKMARK' } })
  await tv.expectPlaying('VOD')
  await tv.expectPosition(60)

  await tv.expectEnd(() => seekToEnd(tv))
  expect(tv.errors).toEqual([])
})

it('plays a channel: a pause goes on as start-over, back to live, rewinding, channel keys and recording', async () => {
  const tv = await open()
  await tv.play(assets.channel.id, 'live')
  await tv.expectPlaying('LIVE', { title: assets.running.name })
  await pause(tv)
  await resume(tv)
  await tv.expectPlaying('STARTOVER')
  await toButton(tv, 'information')
  await tv.screenshot('player-tv-startover')
  await pause(tv)
  await resume(tv)
  await tv.expectPlaying('STARTOVER')
  await pressButton(tv, 'backToLive')
  await tv.expectPlaying('LIVE')

  await toPlayButton(tv)
  await tv.press('left', 'left')
  await tv.expectPlaying('STARTOVER')
  await toPlayButton(tv)
  await tv.press('right', 'right', 'right', 'right', 'right', 'right')
  await tv.expectPlaying('LIVE')
  await tv.press('b')
  await tv.expectPlaying('STARTOVER')
  await tv.expectPosition(0)
  await tv.press('t')
  await tv.expectPlaying('LIVE')

  await tv.press('PageUp')
  await tv.expectPlaying('LIVE', { channel: 2 })
  await tv.press('Backspace')
  await tv.expectPlaying('LIVE', { channel: 1 })
  await tv.press('PageUp', 'PageUp', 'PageDown', 'PageDown')
  await tv.expectPlaying('LIVE', { channel: 1 })

  const isRecorded = () => tv.page.evaluate(() => Boolean(lumo.store.player.recordType))
  const wasRecorded = await isRecorded()
  await pressButton(tv, 'record')
  // A running recording ends only after a question, whose first button keeps it.
  const screen = await tv.page.evaluate(() => lumo.navigationServices.getCurrentScreen())
  if (screen !== 'PlayerScreen') {
    await tv.page.locator(':focus').waitFor()
    await tv.press(...(screen === 'DialogPopup' ? ['right', 'ok'] : ['ok']))
  }
  await waitFor(async () => expect(await isRecorded()).toBe(!wasRecorded))
  await tv.expectScreen('PlayerScreen')

  await tv.press('i')
  await tv.expectScreen('DetailsScreenOverlay')
  await tv.page.locator(':focus').waitFor()
  await tv.press('back')
  await tv.expectScreen('PlayerScreen')
  await tv.expectPlaying('LIVE')

  await tv.press('b')
  await tv.expectPlaying('STARTOVER')
  await tv.press('i')
  await tv.page.locator('[data-testid^="detailsScreen-"]:focus').waitFor()
  // It shows beside the text.
  await tv.expectPlaying('STARTOVER')
  await tv.press('ok')
  await tv.expectScreen('PlayerScreen')
  await tv.expectPlaying('LIVE')
  await leave(tv)
  expect(tv.errors).toEqual([])
})

it('plays catch-up into the next programme, a recording to its end, and refuses to skip where that is banned', async () => {
  const tv = await open()
  await tv.play(assets.past.id, 'catchup', at(0))
  await tv.expectPlaying('CATCHUP', { title: assets.past.name })
  await pause(tv)
  await resume(tv)
  await tv.expectPlaying('CATCHUP')
  await seekToEnd(tv)
  await tv.page.waitForFunction(id => lumo.store.player.currentProgramId !== id, assets.past.id)
  await tv.expectPosition(0)

  await tv.play(assets.unskippable.id, 'catchup', at(120))
  await tv.expectPosition(120)
  await toPlayButton(tv)
  await tv.press('right')
  await tv.page.getByText('This programme can’t be skipped').waitFor()
  await tv.screenshot('player-tv-ban')
  await tv.page.waitForFunction(() => !lumo.store.player.isSeeking)
  await tv.expectPosition(120)
  await leave(tv)

  await tv.playRecording()
  await tv.expectPlaying('RECORDING')
  await pause(tv)
  await resume(tv)
  await tv.expectPlaying('RECORDING')
  await tv.expectEnd(() => seekToEnd(tv))
  expect(tv.errors).toEqual([])
})

it("passes a programme's end without a new load, and lists a past mosaic's streams", async () => {
  const tv = await open({ atSeconds: assets.running.endDate - 600 })
  const endMs = assets.running.endDate * 1000
  // Before the load: a stream that runs through such a jump may be loaded again.
  await tv.skipTime(Math.round((endMs - (await tv.page.evaluate(() => Date.now()))) / 1000) - 20)
  await tv.play(assets.channel.id, 'live')
  await tv.expectPlaying('LIVE')
  await tv.page.evaluate(
    `globalThis.loads = 0; document.querySelector('video').addEventListener('emptied', () => { loads += 1 })`,
  )
  await tv.page.waitForFunction(id => lumo.store.player.currentProgramId === id, assets.following.id)
  await tv.page.waitForFunction(ms => lumo.store.player.currentProgramTime > ms, endMs + 2000)
  await tv.expectPlaying('LIVE', { title: assets.following.name })
  expect(await tv.page.evaluate('loads')).toBe(0)

  await tv.play(assets.pastMosaic.id, 'catchup', at(0))
  await tv.expectPlaying('CATCHUP')
  await pressButton(tv, 'mosaic')
  await tv.page.getByText('Choose a picture').waitFor()
  await tv.page.locator(':focus', { hasText: '(Picture 1/4)' }).waitFor()
  await tv.press('down')
  await tv.screenshot('player-tv-mosaic')
  await tv.press('ok')
  await tv.page.getByTestId('playerHeader').getByText('(Picture 2/4)').waitFor()
  await tv.expectPlaying('CATCHUP')
  expect(tv.errors).toEqual([])
})

it('reports a refused film, plays it on a retry, and leaves the next failure with Back', async () => {
  const tv = await open()
  const refuse = () => application.service.addFault({ action: 'media/manifest', status: 404 })
  const mend = refuse()
  await tv.play(assets.film.id, 'vod', at(0))
  await tv.expectFocusOn('errorButton-tryAgain')
  await tv.screenshot('player-tv-error')
  mend()
  await tv.press('ok')
  await tv.expectPlaying('VOD')
  await toPlayButton(tv)

  const mendAgain = refuse()
  await tv.play(assets.past.id, 'catchup', at(0))
  await tv.expectFocusOn('errorButton-tryAgain')
  mendAgain()
  await tv.press('back')
  await tv.expectScreen('BaseScreen')
  await tv.play(assets.film.id, 'vod', at(0))
  await tv.expectPlaying('VOD')
  expect(await tv.page.getByTestId('errorModal').count()).toBe(0)
})

it('shows a lost network, and plays on when it is back', async () => {
  const tv = await open()
  await tv.play(assets.film.id, 'vod', at(0))
  await tv.expectPlaying('VOD')
  await toPlayButton(tv)
  await tv.page.context().setOffline(true)
  await tv.press('right', 'right', 'right', 'right')
  await tv.expectFocusOn('errorButton-tryAgain')
  await tv.press('ok')
  await tv.expectFocusOn('errorButton-tryAgain')
  await tv.page.context().setOffline(false)
  await tv.expectPlaying('VOD')
  await toPlayButton(tv)
})

it('stops a film behind a page without a picture, and keeps a pause through the guide', async () => {
  const tv = await open()
  await tv.navigate('SearchScreen')
  await tv.play(assets.film.id, 'vod', at(600))
  await tv.expectPosition(600)
  await toPlayButton(tv)
  await tv.press('back', 'back')
  await tv.expectScreen('SearchScreen')
  await tv.expectState({ isRunning: false, isPaused: true })
  await tv.press('back')
  await tv.expectScreen('BaseScreen')
  await tv.expectPosition(600)

  await tv.press('PageUp')
  await tv.expectPlaying('LIVE')
  await pause(tv)
  await tv.press('g')
  await tv.expectScreen('EPGScreen')
  await tv.press('m')
  await tv.page.getByTestId('maxiPause').waitFor()
  await tv.screenshot('home-tv-paused')
  await tv.expectFocusOn('maxiPlay')
  await tv.press('ok')
  await tv.expectScreen('PlayerScreen')
  await tv.expectState({ isPaused: true, isWaiting: false, mode: 'LIVE' })
  expect(tv.errors).toEqual([])
})
