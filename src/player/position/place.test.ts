import { appStore, assertPresence, Movie } from '@integration'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import type { ScriptedStream } from '@/platform/player/testing/ScriptedStream'
import { appStateStore } from '@/stores/appStateStore'
import { film } from '../../../integration/testing/demoTitles'
import { holdReply } from '../../../integration/testing/holdReply'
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

describe('a film whose place gets no answer', () => {
  const HELD = 2400

  beforeEach(() => {
    getBookmarks().set(`media:${id}`, {
      id,
      kind: 'media',
      position: HELD,
      duration: 6000,
      finishedWatching: false,
      watchedDate: Date.now(),
    })
  })

  const hasToldPause = () =>
    player.service.requests.some(
      ({ action, params }) => action === 'bookmark/add' && JSON.stringify(params).includes('"PAUSE"'),
    )

  const open = () => {
    player.openPlayerScreen()
    playVOD({ id, startPosition: { type: 'BOOKMARK' } })
    return player.startStream()
  }

  it('begins all the same, and goes on there when it comes', async () => {
    const place = holdReply('POSITION_ASC')
    const stream = await open()
    expect(stream.media.startPosition).toBe(0)
    place.release()
    await waitUntil(() => stream.progress.position === HELD)
  })

  it('stays where the viewer has begun to watch it, and the service keeps what is further on', async () => {
    const place = holdReply('POSITION_ASC')
    const stream = await open()
    await watchTo(stream, 600)
    place.release()
    pause()
    await waitUntil(hasToldPause)
    expect([stream.progress.position, getHeld()?.position]).toEqual([600, HELD])
    resumePlaying()
    await watchTo(stream, 3000)
    putAway()
    await waitUntil(() => getHeld()?.position === 3000)
  })

  it('goes on after a long pause where it was left', async () => {
    const stream = await startFilm()
    await watchTo(stream, 600)
    pause()
    await waitUntil(() => getHeld()?.position === 600)
    passNight()
    holdReply('POSITION_ASC')
    resumePlaying()
    await waitUntil(() => !stream.isPaused)
    expect([stream.isClosed, playerStore.progress]).toEqual([false, 600_000])
  })

  it('goes on where its details say', async () => {
    const { detailsStore } = assertPresence(appStore.rootStore)
    await detailsStore.init({ id, type: 'Movie' })
    const asset = assertPresence(detailsStore.asset instanceof Movie ? detailsStore.asset : undefined)
    player.service.addFault({ action: 'bookmark/list', status: 502 })
    player.openPlayerScreen()
    playAsset(asset, { type: 'BOOKMARK' })
    expect((await player.startStream()).media.startPosition).toBe(HELD)
  })
})
