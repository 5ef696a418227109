import { beforeEach, describe, expect, it, vi } from 'vitest'
import { playerParamsData } from '@/player/params/playerParamsData'
import {
  getIsLoading,
  getIsPaused,
  getIsPlaying,
  getMessage,
  getPauseBeforeTry,
  NOTHING,
  type Picture,
  type PictureEvent,
  recover,
} from './recover'

const SECOND = 1000
type Step = PictureEvent | number

/** Numbers are seconds that pass. */
const runThrough = (...steps: Step[]): Picture => {
  let now = 0
  let state = NOTHING
  for (const step of steps) {
    if (typeof step === 'number') now += step * SECOND
    else state = recover(state, step, now)
  }
  return state
}

const request = { playerParams: playerParamsData.live }
const asked = { type: 'asked', request } as const
const retried = { type: 'asked', request, isOwnTry: true, isRepeated: true } as const
const found = { type: 'found' } as const
const moves = { type: 'moves' } as const
const stalled = { type: 'stalled' } as const
const paused = { type: 'paused' } as const
const resumed = { type: 'resumed' } as const
const standsStill = { type: 'standsStill' } as const
const cut = { type: 'died', isOutage: true } as const
const brokenStream = { type: 'died', isOutage: false } as const
const refused = { type: 'failed', isOutage: false } as const
const outage = { type: 'failed', isOutage: true } as const
const stopped = { type: 'stopped' } as const
const left = { type: 'left' } as const
const returned = { type: 'returned' } as const
const locked = { type: 'locked' } as const
const dropped = { type: 'dropped' } as const
const home = { type: 'homeOpened' } as const

const times = (count: number, ...steps: Step[]): Step[] => Array.from({ length: count }, () => steps).flat()

beforeEach(() => {
  // The middle of each pause.
  vi.spyOn(Math, 'random').mockReturnValue(0.5)
})

describe('the picture is tried again', () => {
  it.each<{ when: string; steps: Step[]; seconds: number | undefined }>([
    { when: 'never while it runs', steps: [asked, moves], seconds: undefined },
    { when: 'at once after a cut', steps: [asked, moves, 60, cut], seconds: 0 },
    { when: 'after 2 s, the second time', steps: [asked, cut, retried, cut], seconds: 2 },
    { when: 'after 4 s, the fifth time', steps: [asked, ...times(5, cut, retried)].slice(0, -1), seconds: 4 },
    { when: '3 s after the sixth cut', steps: [asked, ...times(5, cut, retried), cut], seconds: 3 },
    {
      when: '3 s after six short pictures',
      steps: [asked, ...times(6, moves, 1, cut, retried).slice(0, -1)],
      seconds: 3,
    },
    {
      when: 'at once after six long ones',
      steps: [asked, ...times(6, moves, 11, cut, retried).slice(0, -1)],
      seconds: 0,
    },
    { when: 'after 20 s if nothing follows what was stopped', steps: [asked, found, moves, stopped], seconds: 20 },
    {
      when: 'after a pause when it has only stalled for long',
      steps: [asked, moves, 60, stalled, 25, cut],
      seconds: 3,
    },
    { when: 'every minute in a long outage', steps: [asked, ...times(20, outage, retried), outage], seconds: 60 },
    {
      when: 'soon after the next cut, however many there were',
      steps: [...times(11, asked, moves, 60, asked, outage)],
      seconds: 3,
    },
    { when: 'never after a refusal', steps: [asked, refused], seconds: undefined },
    {
      when: 'never if its decoder fails six times',
      steps: [asked, ...times(5, brokenStream, retried), brokenStream],
      seconds: undefined,
    },
    {
      when: 'never while paused, after an outage',
      steps: [asked, moves, paused, standsStill, outage],
      seconds: undefined,
    },
    {
      when: 'paused, when the network is back',
      steps: [asked, moves, paused, standsStill, outage, returned],
      seconds: 0,
    },
    { when: 'never after a refusal, when the network is back', steps: [asked, refused, returned], seconds: undefined },
    { when: 'at once after a refusal and the background', steps: [asked, refused, left, returned], seconds: 0 },
    { when: 'never once nobody wants it', steps: [asked, moves, dropped], seconds: undefined },
    { when: 'not in the background', steps: [asked, moves, left], seconds: undefined },
    { when: 'at once after the background', steps: [asked, moves, left, returned], seconds: 0 },
    {
      when: 'at once after the background, paused',
      steps: [asked, moves, paused, standsStill, left, returned],
      seconds: 0,
    },
    {
      when: 'at once when the network is back',
      steps: [asked, ...times(9, outage, retried), outage, returned],
      seconds: 0,
    },
    { when: 'never if it outlasted the network', steps: [asked, moves, returned], seconds: undefined },
    { when: 'at once if it stalled without the network', steps: [asked, moves, stalled, returned], seconds: 0 },
    { when: 'never while the PIN is asked for', steps: [asked, locked], seconds: undefined },
    { when: 'never then, when the network is back', steps: [asked, locked, returned], seconds: undefined },
    { when: 'not when the system has paused it', steps: [asked, moves, standsStill], seconds: undefined },
    { when: 'on the home page although it was refused', steps: [home, asked, refused], seconds: 3 },
    { when: 'on the home page where nothing plays', steps: [home], seconds: 3 },
    { when: 'on the home page when the system has paused it', steps: [home, asked, moves, standsStill], seconds: 3 },
    {
      when: 'after an hour on the home page when the viewer has',
      steps: [home, asked, moves, paused, standsStill],
      seconds: 3600,
    },
    { when: 'each minute on the home page while it is locked', steps: [home, asked, moves, locked], seconds: 60 },
  ])('$when', ({ steps, seconds }) => {
    const pause = getPauseBeforeTry(runThrough(...steps))
    expect(pause).toBe(seconds === undefined ? undefined : seconds * SECOND)
  })
})

/** What the full-screen player shows. */
const getView = (state: Picture, isConnected: boolean): string => {
  const message = getMessage(state, isConnected)
  if (message) return message
  if (getIsPlaying(state)) return 'picture'
  if (getIsLoading(state)) return 'spinner'
  return getIsPaused(state) ? 'pause' : 'nothing'
}

describe('the viewer sees', () => {
  const sixCuts = [asked, ...times(5, cut, retried), cut]
  it.each<{ view: string; when: string; steps: Step[]; isOffline?: boolean }>([
    { view: 'nothing', when: 'nothing is wanted', steps: [] },
    { view: 'spinner', when: 'something is looked up', steps: [asked] },
    { view: 'spinner', when: 'the asset before it is dropped meanwhile', steps: [asked, dropped] },
    { view: 'nothing', when: 'it is cancelled', steps: [asked, { type: 'cancelled' }] },
    { view: 'picture', when: 'it moves', steps: [asked, moves] },
    { view: 'pause', when: 'the viewer pauses, before the player says so', steps: [asked, moves, paused] },
    { view: 'picture', when: 'the viewer resumes', steps: [asked, moves, paused, standsStill, resumed] },
    { view: 'spinner', when: 'it is stopped for what follows', steps: [asked, found, moves, stopped] },
    { view: 'spinner', when: 'a reload is due', steps: [asked, cut, retried, cut] },
    { view: 'failure', when: 'it has been cut six times', steps: sixCuts },
    { view: 'failure', when: 'the application tries again', steps: [...sixCuts, retried] },
    { view: 'spinner', when: 'it has stalled for a moment', steps: [asked, moves, 60, stalled, 10, cut] },
    { view: 'failure', when: 'it has stalled for long', steps: [asked, moves, 60, stalled, 25, stopped, cut] },
    { view: 'failure', when: 'its reload takes long', steps: [asked, moves, 60, stopped, cut, retried, 25, cut] },
    {
      view: 'spinner',
      when: 'it is cut soon after a long pause',
      steps: [asked, moves, paused, standsStill, 3600, cut, retried, 5, cut],
    },
    { view: 'spinner', when: 'it is cut soon after its return', steps: [...sixCuts, 600, returned, retried, 5, cut] },
    { view: 'picture', when: 'that has helped', steps: [...sixCuts, retried, moves] },
    { view: 'spinner', when: 'the viewer asks for something else', steps: [...sixCuts, asked] },
    { view: 'limit', when: 'others watch too much', steps: [asked, { ...refused, isLimit: true }] },
    { view: 'nothing', when: 'a phone call pauses the home page', steps: [home, asked, moves, standsStill] },
    { view: 'noConnection', when: 'it stalls offline', steps: [asked, moves, stalled], isOffline: true },
    { view: 'picture', when: 'it goes on offline', steps: [asked, moves, stalled, moves], isOffline: true },
    { view: 'spinner', when: 'the connection is back', steps: [...sixCuts, returned] },
  ])('$view when $when', ({ steps, view, isOffline }) => {
    expect(getView(runThrough(...steps), !isOffline)).toBe(view)
  })

  it('a picture, a spinner or a message, whatever happens in whatever order', () => {
    vi.mocked(Math.random).mockRestore()
    const events: PictureEvent[] = [asked, retried, found, { type: 'loads' }, paused, resumed, moves, stalled]
    events.push(standsStill, cut, brokenStream, refused, outage, { type: 'replaced' }, { type: 'changes' }, stopped)
    events.push(left, returned, locked, dropped, { type: 'cancelled' }, { type: 'told' })
    for (let round = 0; round < 2000; round++) {
      const steps: Step[] = []
      for (let step = 0; step < 12; step++) {
        steps.push(events[Math.floor(Math.random() * events.length)] as PictureEvent, step % 3 ? 1 : 11)
        const state = runThrough(...steps)
        const { wish, stream, isAway, obstacle } = state
        const view = getView(state, round % 2 === 0)
        const story = `${view} after ${JSON.stringify(steps)}`
        if (stream === 'running' || stream === 'still') expect(view, story).toMatch(/picture|pause/)
        if (!wish || isAway || obstacle === 'locked') continue
        expect(view, story).not.toBe('nothing')
        // Nobody waits for nothing.
        if (view === 'spinner' && stream !== 'loading') expect(getPauseBeforeTry(state), story).toBeDefined()
      }
    }
  })
})

it('tells the viewer of a failure once, and again after a short picture', () => {
  const told = { type: 'told' } as const
  const first = [asked, ...times(5, cut, retried), cut]
  expect(runThrough(...first).isTold).toBe(false)
  expect(runThrough(...first, told, retried, cut).isTold).toBe(true)
  expect(runThrough(...first, told, asked, outage).isTold).toBe(false)
  expect(runThrough(...first, told, retried, moves, 2, stalled, 30, cut).isTold).toBe(false)
  expect(runThrough(home, ...first, told, retried, moves, 2, cut).isTold).toBe(true)
})
