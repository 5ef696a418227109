import { afterAll, expect, it } from 'vitest'
import { film } from '../../integration/testing/demoTitles'
import { openDetails } from '../details/openDetails'
import { startApplication } from '../harness'
import { assets, at, startWatching, type Watching } from './watching'

const application = await startApplication()
afterAll(application.close)

const channel = (tv: Watching) => tv.play(assets.channel.id, 'live')
const beginning = (tv: Watching) => tv.play(assets.running.id, 'startOver', at(60))
const harbourLights = (tv: Watching) => tv.play(assets.film.id, 'vod', at(600))

const pause = async (tv: Watching) => {
  await tv.press('Space')
  await tv.expectState({ isPaused: true })
}

const details = async (tv: Watching) => {
  await tv.press('i')
  await tv.expectScreen('DetailsScreenOverlay')
}

/** The controls go below, and come again with the next arrow. */
const read = async (tv: Watching) => {
  await tv.page.getByTestId('player-play').waitFor({ state: 'detached' })
  await tv.press('right')
}

const zapper = async (tv: Watching) => {
  await tv.press('back', 'up')
  await tv.expectFocusOn('zapper')
}

/** The player's controls are still drawn below the details, and hear the same key. */
it.each([
  { what: 'the details of a channel', play: channel, steps: [details, read], state: { mode: 'LIVE', isPaused: true } },
  {
    what: 'the details of a paused channel',
    play: channel,
    steps: [pause, details],
    state: { mode: 'STARTOVER', isRunning: true },
  },
  { what: 'the details of a film', play: harbourLights, steps: [details], state: { mode: 'VOD', isPaused: true } },
  {
    what: 'the details of a programme from its beginning',
    play: beginning,
    steps: [details],
    state: { mode: 'STARTOVER', isPaused: true },
  },
  {
    what: 'the zapper over a programme from its beginning',
    play: beginning,
    steps: [zapper],
    state: { mode: 'STARTOVER', isPaused: true },
  },
  {
    what: 'the zapper over a paused channel',
    play: channel,
    steps: [pause, zapper],
    state: { mode: 'STARTOVER', isRunning: true },
  },
] as const)('play/pause in $what does what it does in the player', async ({ play, steps, state }) => {
  const tv = await startWatching(application, 'tv')
  await play(tv)
  await tv.page.waitForFunction(() => lumo.store.player.isPlaying && !lumo.store.player.isLoading)
  for (const step of steps) await step(tv)
  await tv.press('Space')
  await tv.expectScreen('PlayerScreen')
  await tv.expectState({ ...state, isWaiting: false })
})

it('closes a film that its details have paused for too long', async () => {
  const tv = await startWatching(application, 'tv')
  await tv.page.evaluate(() => Object.assign(lumo.store.player, { resumeLiveTimeout: 1 / 60 }))
  await harbourLights(tv)
  await tv.expectPosition(600)
  await details(tv)
  await tv.press('Space')
  await tv.expectScreen('BaseScreen')
})

it('plays the home page’s channel in full screen from its details', async () => {
  const tv = await startWatching(application, 'tv')
  await tv.expectFocusOn('maxiPlay')
  await tv.expectPlaying('LIVE')
  await tv.press('right', 'ok')
  await tv.expectScreen('DetailsScreen')
  await tv.press('Space')
  await tv.expectScreen('PlayerScreen')
  await tv.expectPlaying('LIVE')
})

it('leaves its keys to what is typed or read above it', async () => {
  const tv = await startWatching(application, 'tv')
  await channel(tv)
  await tv.expectPlaying('LIVE', { channel: 1 })
  await tv.press('r')
  await tv.expectScreen('DialogPopup')
  await tv.press('i', 'back')
  await tv.expectScreen('PlayerScreen')
  await tv.navigate('PlayerSettings')
  await details(tv)
  await tv.press('back', 'back')
  await tv.expectScreen('PlayerScreen')
  await tv.press('PageUp')
  await tv.expectPlaying('LIVE', { channel: 2 })
  await tv.press('1', 'Backspace')
  expect(await tv.page.getByTestId('typedNumber').textContent()).toBe('---')
  await tv.press('back')
  await tv.expectPlaying('LIVE', { channel: 2 })

  await harbourLights(tv)
  await tv.expectPosition(600)
  await details(tv)
  await openDetails(tv, film('Below the Ice'))
  await tv.expectScreen('DetailsScreen')
  // "From the beginning" is meant for the film in front.
  await tv.press('b', 'back', 'back')
  await tv.expectScreen('PlayerScreen')
  await tv.expectPosition(600)

  await details(tv)
  await tv.navigate('EnterPinPopup', { type: 'access' })
  await tv.press('t')
  await tv.expectScreen('PlayerScreen')
})

it('types no channel number into a PIN pad that the viewer has left for the player', async () => {
  const tv = await startWatching(application, 'tv')
  await openDetails(tv, film('The Glass Harbour'))
  await tv.expectFocusOn('detailsScreen-rent')
  await tv.press('ok')
  await tv.expectFocusOn('detailsScreen-3.99€ for 48 hours')
  await tv.press('ok')
  await tv.expectFocusOn('numeric_5')
  await tv.press('t')
  await tv.expectScreen('PlayerScreen')
  await tv.press('1')
  await tv.expectScreen('DigitalWizardModal')
  expect(await tv.page.getByTestId('pinDot').count()).toBe(0)
})
