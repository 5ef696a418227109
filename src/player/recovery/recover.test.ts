import { beforeEach, describe, expect, it, vi } from 'vitest'
import { getPauseBeforeTry, NOTHING, type Recovery, type RecoveryEvent, recover } from './recover'

const SECOND = 1000
type Step = RecoveryEvent | number

/** Numbers are seconds that pass. */
const after = (...steps: Step[]): Recovery => {
  let now = 0
  let state = NOTHING
  for (const step of steps) {
    if (typeof step === 'number') now += step * SECOND
    else state = recover(state, step, now)
  }
  return state
}

const asked = { type: 'asked' } as const
const retried = { type: 'asked', isOwnTry: true } as const
const moves = { type: 'moves' } as const
const stalled = { type: 'stalled' } as const
const paused = { type: 'paused' } as const
const standsStill = { type: 'standsStill' } as const
const cut = { type: 'died', isOutage: true } as const
const brokenStream = { type: 'died', isOutage: false } as const
const refused = { type: 'failed', isOutage: false } as const
const outage = { type: 'failed', isOutage: true } as const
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
    { when: 'at once, the fifth time', steps: [asked, ...times(5, cut, retried)].slice(0, -1), seconds: 0 },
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
    {
      when: 'after a pause when each picture only stalls',
      steps: [asked, ...times(6, moves, stalled, 31, cut, retried).slice(0, -1)],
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
    const pause = getPauseBeforeTry(after(...steps))
    expect(pause).toBe(seconds === undefined ? undefined : seconds * SECOND)
  })
})

it('tells the viewer of a failure once, and again after a short picture', () => {
  const first = [asked, ...times(5, cut, retried), cut]
  expect(after(...first).isKnown).toBe(false)
  expect(after(...first, retried, cut).isKnown).toBe(true)
  expect(after(...first, asked, outage).isKnown).toBe(false)
  expect(after(...first, retried, moves, 2, stalled, 30, cut).isKnown).toBe(false)
  expect(after(home, ...first, retried, moves, 2, cut).isKnown).toBe(true)
})
