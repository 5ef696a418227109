/*
 * Checks the seek service together with the player store and a simulated stream. Each test starts
 * a film or a broadcast, sends events to a fresh machine and looks at the scrub's target or at
 * what the player does next. The clock is moved by hand, which makes the gaps between key presses
 * and the advance of the live edge exact.
 */
import { assertPresence } from '@integration'
import { runInAction } from 'mobx'
import { describe, expect, it, vi } from 'vitest'
import { playLive } from '@/player/control/play'
import { playStartOver, playVOD } from '@/player/control/playEntries'
import { playerStore } from '@/player/PlayerStore'
import { waitUntil, withPlayer } from '@/player/testing/withPlayer'
import { createSeekBarService } from './createSeekBarService'

const player = withPlayer()
const FILM = 20116
const TEN_MINUTES = 600_000

/**
 * A new machine has to be initiated before it takes scrub events.
 */
const startMachine = () => {
  const machine = createSeekBarService()
  machine.initiateSeek()
  return machine
}

/**
 * Streams are measured in seconds, the store's progress in milliseconds: an hour's film, by
 * default at ten minutes.
 */
const playFilm = async (position = TEN_MINUTES) => {
  playVOD({ id: FILM })
  await player.startStream({ duration: 3600 })
  runInAction(() => (playerStore.progress = position))
  return startMachine()
}

/** Ten minutes into a programme. */
const playBroadcast = async (mode: 'LIVE' | 'STARTOVER') => {
  const { id } = player.getChannel(1)
  const program = assertPresence((await player.getPrograms(id)).find(({ endDate }) => endDate > Date.now()))
  // Set before playback starts, so that the live edge lies exactly 600 000 ms after the
  // programme's start.
  vi.setSystemTime(program.startDate + TEN_MINUTES)
  if (mode === 'LIVE') playLive({ id })
  else playStartOver({ id: program.id })
  await player.startStream({ duration: 600 })
  return startMachine()
}

describe('key steps', () => {
  // Positions are in seconds. A normal step is 30 s; the held key's third step is 3.6% of the 3600
  // s film, 129.6 s. The last two rows show the target stopping at 0 and at the duration.
  it.each([
    { when: 'single presses', from: 600, key: 'SCRUB_RIGHT', gapMs: 400, targets: [630, 660, 690] },
    { when: 'a held key', from: 600, key: 'SCRUB_RIGHT', gapMs: 200, targets: [630, 660, 789.6] },
    { when: 'quick presses', from: 600, key: 'SCRUB_RIGHT', gapMs: 200, isReleased: true, targets: [630, 660, 690] },
    { when: 'the start', from: 40, key: 'SCRUB_LEFT', gapMs: 400, targets: [10, 0] },
    { when: 'the end', from: 3560, key: 'SCRUB_RIGHT', gapMs: 400, targets: [3590, 3600] },
  ] as const)('$when', async ({ from, key, gapMs, targets, ...press }) => {
    const { send, getSnapshot } = await playFilm(from * 1000)
    for (const target of targets) {
      vi.setSystemTime(Date.now() + gapMs)
      send(key)
      expect(getSnapshot().context.seekPosition / 1000).toBeCloseTo(target)
      // Releasing the key resets the press time, so the next press 200 ms later still takes the
      // short step.
      if ('isReleased' in press) send('KEY_RELEASED')
    }
  })

  it('lead from start-over back to live, although the edge moves on before the scrub ends', async () => {
    const { send } = await playBroadcast('STARTOVER')
    // Puts the picture 10 s behind live, so that one step of 30 s passes the edge.
    runInAction(() => (playerStore.currentProgramTime = Date.now() - 10_000))
    send('SCRUB_RIGHT')
    // The edge is now a second past the stored target. Judged by the position alone, the scrub
    // would seek within the stream and not return to live.
    vi.setSystemTime(Date.now() + 1000)
    send('SCRUB_FINISH')
    expect(playerStore.nextPlayMode).toBe('LIVE')
  })

  it('cross a broadcast as fast as a film, however short its stream is', async () => {
    await playBroadcast('LIVE')
    const { currentProgramStartDate: start, currentProgramEndDate: end, seekThreshold } = playerStore
    // Measured on the programme's length. The stream is only 600 s long, which would give a step
    // of 21.6 s.
    expect(seekThreshold).toBeCloseTo((end - start) * 0.036)
  })

  it('stop at the live edge', async () => {
    const { send, getSnapshot } = await playBroadcast('LIVE')
    send('SCRUB_RIGHT')
    // The step aims at 630 s and is cut back to the edge at 600 s.
    expect(getSnapshot().context.seekPosition).toBeCloseTo(TEN_MINUTES)
  })
})

it.each([
  { when: 'the service is asked', isOpening: false },
  { when: 'the stream opens', isOpening: true },
])('counts the steps back from live that come while $when', async ({ isOpening }) => {
  const { send } = await playBroadcast('LIVE')
  // Each step is a finished scrub of its own, so the next one has to start from the position last
  // asked for, although nothing plays there yet.
  const stepBack = () => {
    send('SCRUB_LEFT')
    send('SCRUB_FINISH')
  }
  stepBack()
  if (isOpening) await waitUntil(() => player.getOpenStreams().length > 0)
  stepBack()
  stepBack()
  const stream = await player.startStream()
  // From 600 s the three steps lead to 570, 540 and 510 s. The stream counts in seconds, the store
  // in wall-clock milliseconds.
  expect(stream.progress.position).toBe(600 - 3 * 30)
  expect(playerStore.currentProgramTime).toBe(playerStore.currentProgramStartDate + 510_000)
})

it.each(['LIVE', 'STARTOVER'] as const)('%s: a finger pulls the thumb no further than the live edge', async mode => {
  const { send, getSnapshot } = await playBroadcast(mode)
  // Aims at 900 s, while the edge is at 600 s.
  send({ type: 'SCRUB', seekPosition: 1.5 * TEN_MINUTES })
  expect(getSnapshot().context.seekPosition).toBeCloseTo(TEN_MINUTES)
  // The edge moves on before the finger lifts, yet the scrub must still end at live.
  vi.setSystemTime(Date.now() + 1000)
  send('SCRUB_FINISH')
  expect(playerStore.nextPlayMode).toBe('LIVE')
})

// A negative `behindS` aims past the edge. The rows with 29 and 30 lie on either side of the live
// vicinity's limit; start-over has no such margin and returns to live only at the edge itself.
it.each([
  { mode: 'LIVE', behindS: -5, next: 'LIVE', loads: false, isAtEdge: true },
  { mode: 'LIVE', behindS: 29, next: 'LIVE', loads: false, isAtEdge: true },
  { mode: 'LIVE', behindS: 30, next: 'STARTOVER', loads: true, isAtEdge: false },
  { mode: 'STARTOVER', behindS: 5, next: 'STARTOVER', loads: false, isAtEdge: false },
  { mode: 'STARTOVER', behindS: 0, next: 'LIVE', loads: true, isAtEdge: true },
] as const)(
  '$mode: a scrub to $behindS s behind live goes on as $next',
  async ({ mode, behindS, next, loads, isAtEdge }) => {
    const { send } = await playBroadcast(mode)
    // Cleared first, so that any other value must come from this scrub.
    runInAction(() => (playerStore.liveVicinityTime = 0))
    send({ type: 'SCRUB', seekPosition: TEN_MINUTES - behindS * 1000 })
    send('SCRUB_FINISH')
    expect(playerStore).toMatchObject({
      nextPlayMode: next,
      isLoading: loads,
      liveVicinityTime: isAtEdge ? Date.now() : 0,
      // Only where neither a load nor a seek follows is the lock released at once.
      timeEventLock: loads || mode === 'STARTOVER',
    })
  },
)

describe('a scrub that seeks nowhere lets the position run again', () => {
  const RUNNING = { progress: TEN_MINUTES, timeEventLock: false, isSeeking: false }

  it('when its last step met the fast-forward ban', async () => {
    const { send, getSnapshot } = await playFilm()
    // The left step moves the target to 570 s, and the ban then refuses the step to the right,
    // which leaves it there.
    for (const event of ['DISABLE_FF', 'SCRUB_LEFT', 'SCRUB_RIGHT'] as const) send(event)
    expect(getSnapshot().context.seekPosition).toBe(TEN_MINUTES - 30_000)
    send('SCRUB_FINISH')
    // The film goes on from 600 s, not from the target of 570 s.
    expect(playerStore).toMatchObject(RUNNING)
  })

  it('when it is abandoned', async () => {
    const { send, initiateSeek } = await playFilm()
    send('SCRUB_LEFT')
    expect(playerStore).toMatchObject({ timeEventLock: true, isSeeking: true })
    initiateSeek()
    // Comes after the scrub was abandoned, so it must not move the playback to the old target.
    send('SCRUB_FINISH')
    expect(playerStore).toMatchObject(RUNNING)
  })
})

it('drops key steps during a drag, and drags during key steps', async () => {
  const { send, getSnapshot, initiateSeek } = await playFilm()
  send({ type: 'SCRUB', seekPosition: 1000 })
  send('SCRUB_RIGHT')
  expect(getSnapshot()).toMatchObject({ value: 'scrubing', context: { seekPosition: 1000 } })
  // Abandons the drag. The film's progress is still 600 s, so the key step below leads to 630 s.
  initiateSeek()
  send('SCRUB_RIGHT')
  send({ type: 'SCRUB', seekPosition: 1000 })
  expect(getSnapshot()).toMatchObject({ value: 'scrubingRight', context: { seekPosition: 630_000 } })
})

it.each([
  { how: 'a held key', step: 'SCRUB_LEFT' as const },
  { how: 'a resting thumb', step: { type: 'SCRUB' as const, seekPosition: 1000 } },
])('$how holds no restricted programme on the screen', async ({ how, step }) => {
  await player.setAgeLimit(7)
  player.openPlayerScreen()
  const { id } = player.getChannel(1)
  const programs = await player.getPrograms(id)
  // The defaults make a missing rating, and the missing programme before the first one, count as
  // unrestricted.
  const isRestricted = ({ parentalRating = 0 } = {}) => parentalRating > 7
  // The programme before it must be unrestricted, so that playback can start a minute ahead
  // without a PIN.
  const next = assertPresence(programs.find((program, i) => isRestricted(program) && !isRestricted(programs[i - 1])))
  vi.setSystemTime(next.startDate - 60_000)
  playLive({ id })
  const stream = await player.startStream({ clockMs: Date.now() })
  const { send } = startMachine()

  send(step)
  vi.setSystemTime(next.startDate + 1000)
  await waitUntil(() => {
    // A held key keeps sending steps, whereas a resting thumb sends nothing after its first event.
    // In both cases the stream has to close once the restricted programme begins.
    if (how === 'a held key') send(step)
    stream.advance(1)
    return stream.isClosed
  })
  await player.waitForPinPopup()
})
