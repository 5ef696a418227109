import { appStore, assertPresence, Movie } from '@integration'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { knownPlaces } from '@/platform/player/knownPlaces'
import type { ScriptedStream } from '@/platform/player/testing/ScriptedStream'
import { appStateStore } from '@/stores/appStateStore'
import { film } from '../../../integration/testing/demoTitles'
import { holdReply } from '../../../integration/testing/holdReply'
import { endPlayback } from '../control/endPlayback'
import { playLive } from '../control/play'
import { playAsset } from '../control/playAsset'
import { pause, replay, resumePlaying } from '../control/playbackControls'
import { playCatchup, playVOD } from '../control/playEntries'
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

describe('a film that goes on at the place of this device, as the service is slow', () => {
  const OWN = 600

  /** It is left here at `OWN`, another device goes on, and the answer about its place waits. */
  const leaveFor = async (elsewhere: number, leave: () => void) => {
    const stream = await startFilm()
    await watchTo(stream, OWN)
    leave()
    await waitUntil(() => getHeld()?.position === OWN)
    passNight({ position: Math.min(elsewhere, getHeld()?.duration ?? 0) })
    return { stream, answer: holdReply('POSITION_ASC') }
  }

  it.each([
    { what: 'goes on at one that is further on', elsewhere: 2400, place: 2400 },
    { what: 'goes back to one that is newer, but earlier', elsewhere: 60, place: 60 },
    { what: 'stays at its own', elsewhere: OWN, place: OWN + 5 },
    { what: 'stays if it was watched to its end elsewhere', elsewhere: Number.POSITIVE_INFINITY, place: OWN + 5 },
  ])('$what', async ({ elsewhere, place }) => {
    const { answer } = await leaveFor(elsewhere, putAway)
    takeOut()
    const stream = await player.startStream()
    expect(stream.media.startPosition).toBe(OWN)
    stream.advance(5)
    answer.release()
    await waitUntil(() => knownPlaces.getAwaitedFrom(String(id)) === undefined)
    stream.advance(10)
    await waitUntil(() => playerStore.progress === (place + 10) * 1000)
    putAway()
    await waitUntil(() => getHeld()?.position === place + 10)
  })

  it('goes on at the newer one also at "Play", after a pause', async () => {
    const { stream, answer } = await leaveFor(2400, pause)
    resumePlaying()
    await waitUntil(() => !stream.isPaused)
    answer.release()
    await waitUntil(() => stream.progress.position === 2400)
  })

  it('goes on at the newer one also if the viewer was away when it came', async () => {
    const { answer } = await leaveFor(2400, putAway)
    takeOut()
    ;(await player.startStream()).advance(5)
    putAway()
    answer.release()
    takeOut()
    const stream = await player.startStream()
    await waitUntil(() => stream.progress.position === 2400)
    expect(getHeld()?.position).toBe(2400)
  })

  it('goes on at the newer one also if that came while the paused film was out of sight', async () => {
    const { stream, answer } = await leaveFor(2400, pause)
    resumePlaying()
    await waitUntil(() => !stream.isPaused)
    pause()
    putAway()
    answer.release()
    await waitUntil(() => assertPresence(playerStore.asset).bookmark?.position === 2400)
    takeOut()
    const next = await waitUntil(() => player.getOpenStreams()[0])
    next.start()
    await waitUntil(() => next.progress.position === 2400)
  })

  it('stays at the beginning, if the viewer has gone back there', async () => {
    const { answer } = await leaveFor(2400, putAway)
    takeOut()
    const stream = await player.startStream()
    replay()
    answer.release()
    await watchTo(stream, 20)
    putAway()
    await waitUntil(() => getHeld()?.position === 20)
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

it('a last place that got lost in an outage reaches the service although the film has begun anew meanwhile', async () => {
  const stream = await startFilm()
  await watchTo(stream, 600)
  pause()
  await waitUntil(() => getHeld()?.position === 600)
  resumePlaying()
  const endFault = player.service.addFault({ action: 'bookmark/*', status: 502 })
  await watchTo(stream, 3000)
  playLive({ id: player.getChannel(1).id })
  await player.startStream()
  await waitUntil(() => appStore.missingLoads.isMissing(`place in ${id}`))
  playVOD({ id, startPosition: { type: 'BOOKMARK' } })
  await player.startStream()
  endFault()
  await appStore.missingLoads.retryAll()
  expect(getHeld()?.position).toBe(3000)
})

describe('a film that is opened again before the service has taken its last place', () => {
  const openAgain = () => {
    playVOD({ id, startPosition: { type: 'BOOKMARK' } })
    return player.startStream()
  }

  it.each([
    { what: 'says an earlier one', unanswered: '"STOP"', isLate: false },
    { what: 'says an earlier one only later', unanswered: '"STOP"', isLate: true },
    { what: 'has yet to answer the first', unanswered: '"FIRST_PLAY"', isLate: false },
  ])('goes on there while the service $what', async ({ unanswered, isLate }) => {
    const answer = holdReply(unanswered)
    await watchTo(await startFilm(), 600)
    endPlayback()
    await answer.isHeld
    Object.assign(getHeld() ?? {}, { position: 300 })
    const earlier = isLate ? holdReply('POSITION_ASC') : undefined
    const stream = await openAgain()
    expect(stream.media.startPosition).toBe(600)
    answer.release()
    earlier?.release()
    await waitUntil(() => assertPresence(playerStore.asset).bookmark?.position === 300)
    stream.advance(10)
    await waitUntil(() => playerStore.progress === 610_000)
    endPlayback()
    await waitUntil(() => getHeld()?.position === 610)
  })

  it('begins anew if it was watched to its end', async () => {
    const finish = holdReply('"FINISH"')
    ;(await startFilm()).listener.onEnded()
    await finish.isHeld
    Object.assign(getHeld() ?? {}, { position: 0 })
    endPlayback()
    const stream = await openAgain()
    finish.release()
    expect(stream.media.startPosition).toBe(0)
  })
})

it('a catch-up programme that is opened again right after the next has followed it begins anew', async () => {
  player.openPlayerScreen()
  const programs = await player.getPrograms(player.getChannel(1).id)
  const program = assertPresence(programs.filter(({ endDate }) => endDate < Date.now() - 7_200_000).at(-1))
  const open = () => {
    playCatchup({ id: program.id, startPosition: { type: 'BOOKMARK' } })
    return player.startStream()
  }
  const stream = await open()
  const stop = holdReply('"STOP"')
  stream.advance((program.endDate - program.startDate) / 1000)
  await player.startStream()
  await stop.isHeld
  const again = await open()
  stop.release()
  expect(again.media.startPosition).toBe(0)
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

  /** The details know the place, and then the service no longer says it. */
  const openFromDetails = async () => {
    const { detailsStore } = assertPresence(appStore.rootStore)
    await detailsStore.init({ id, type: 'Movie' })
    const asset = assertPresence(detailsStore.asset instanceof Movie ? detailsStore.asset : undefined)
    const endFault = player.service.addFault({ action: 'bookmark/list', status: 502 })
    player.openPlayerScreen()
    playAsset(asset, { type: 'BOOKMARK' })
    return { stream: await player.startStream(), endFault }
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

  it('counts as watched if its end comes soon', async () => {
    Object.assign(getHeld() ?? {}, { position: 3300 })
    const { stream } = await openFromDetails()
    stream.listener.onEnded()
    await waitUntil(() => getHeld()?.finishedWatching)
  })

  it('counts as begun again if it had been watched to its end', async () => {
    Object.assign(getHeld() ?? {}, { position: 6100, finishedWatching: true })
    const { stream, endFault } = await openFromDetails()
    endFault()
    await watchTo(stream, 500)
    putAway()
    await waitUntil(() => getHeld()?.position === 500)
  })

  it.each([
    { how: 'back', place: 900 },
    { how: 'on', place: 3600 },
  ])('goes on where its details say, and keeps the place of a viewer who goes $how', async ({ place }) => {
    const { stream } = await openFromDetails()
    expect(stream.media.startPosition).toBe(HELD)
    await watchTo(stream, place)
    putAway()
    await waitUntil(() => getHeld()?.position === place)
  })
})
