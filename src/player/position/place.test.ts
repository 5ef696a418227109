import { appStore, assertPresence } from '@integration'
import { describe, expect, it, vi } from 'vitest'
import type { ScriptedStream } from '@/platform/player/testing/ScriptedStream'
import { appStateStore } from '@/stores/appStateStore'
import { film } from '../../../integration/testing/demoTitles'
import { playAsset } from '../control/playAsset'
import { pause, resumePlaying } from '../control/playbackControls'
import { playVOD } from '../control/playEntries'
import { playerStore } from '../PlayerStore'
import { waitUntil, withPlayer } from '../testing/withPlayer'

const player = withPlayer()
const { id } = film('Harbour Lights')
const NIGHT_MS = 10 * 3_600_000

const getBookmarks = () =>
  assertPresence([...player.service.state.users.values()].find(({ username }) => username === 'nightowl')).bookmarks
const getHeld = () => getBookmarks().get(`media:${id}`)

const putAway = () => appStateStore.setAppState('background')
const takeOut = () => appStateStore.setAppState('active')

const startFilm = async () => {
  player.openPlayerScreen()
  playVOD({ id })
  const stream = await player.startStream()
  await waitUntil(getHeld)
  return stream
}

const watchTo = async (stream: ScriptedStream, place: number) => {
  stream.advance(place - stream.progress.position)
  await waitUntil(() => playerStore.progress === place * 1000)
}

/** Another device goes on with the film, and it is the next day. */
const passNight = (elsewhere?: { position: number }) => {
  if (elsewhere) Object.assign(getHeld() ?? {}, elsewhere)
  vi.setSystemTime(Date.now() + NIGHT_MS)
}

describe('a film that two devices watch by turns goes on where either has left it last', () => {
  it.each([
    { how: 'when the application returns', leave: putAway, goOn: takeOut },
    { how: 'at "Play", after a pause', leave: pause, goOn: resumePlaying },
    {
      how: 'at "Resume", after a pause',
      leave: pause,
      goOn: () => playAsset(assertPresence(playerStore.asset), { type: 'BOOKMARK' }),
    },
  ])('$how', async ({ leave, goOn }) => {
    let stream = await startFilm()
    // The other device's last turn ends where this one's first did.
    for (const { place, elsewhere } of [
      { place: 600, elsewhere: 2400 },
      { place: 3000, elsewhere: 600 },
    ]) {
      await watchTo(stream, place)
      leave()
      await waitUntil(() => getHeld()?.position === place)
      passNight({ position: elsewhere })
      goOn()
      stream = await player.startStream()
      expect(stream.media.startPosition).toBe(elsewhere)
    }
  })

  it('at "Play" without a new load, if no other device has watched it', async () => {
    const stream = await startFilm()
    await watchTo(stream, 600)
    pause()
    await waitUntil(() => getHeld()?.position === 600)
    passNight()
    resumePlaying()
    await waitUntil(() => !stream.isPaused)
    expect([stream.isClosed, playerStore.progress]).toEqual([false, 600_000])
  })

  it('on this device, however old the place of the service', async () => {
    const stream = await startFilm()
    const endFault = player.service.addFault({ action: 'bookmark/add', code: '4711' })
    await watchTo(stream, 600)
    putAway()
    endFault()
    passNight()
    takeOut()
    expect((await player.startStream()).media.startPosition).toBe(600)
  })
})

it('a film that another device has watched to its end waits for the viewer, and counts as watched', async () => {
  const stream = await startFilm()
  await watchTo(stream, 600)
  putAway()
  await waitUntil(() => getHeld()?.position === 600)
  const { duration = 0 } = assertPresence(getHeld())
  passNight({ position: duration })
  takeOut()
  const next = await waitUntil(() => player.getOpenStreams()[0])
  next.start()
  await waitUntil(() => playerStore.isPaused && !playerStore.isLoading)
  putAway()
  expect([next.media.startPosition, getHeld()?.position]).toEqual([0, duration])
})

it.each([
  { what: 'reaches the service once it is back', elsewhere: undefined, held: 600 },
  { what: 'is dropped where another device has gone on', elsewhere: 3600, held: 3600 },
])('a last place that got lost in an outage $what', async ({ elsewhere, held }) => {
  const stream = await startFilm()
  const endFault = player.service.addFault({ action: 'bookmark/add', code: '4711' })
  await watchTo(stream, 600)
  putAway()
  await waitUntil(() => appStore.missingLoads.isMissing(`place in ${id}`))
  if (elsewhere) Object.assign(getHeld() ?? {}, { position: elsewhere })
  endFault()
  await appStore.missingLoads.retryAll()
  expect(getHeld()?.position).toBe(held)
})
