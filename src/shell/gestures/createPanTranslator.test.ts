import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { createPanTranslator } from './createPanTranslator'

const { RCU_LEFT_KEY: LEFT, RCU_RIGHT_KEY: RIGHT, RCU_UP_KEY: UP, RCU_DOWN_KEY: DOWN } = rcuKeys
const STILL = { translationX: 0, translationY: 0, velocityX: 0, velocityY: 0 }

const rest = (x: number, y: number, ms: number) => ({ x, y, ms })

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

it.each([
  { finger: 'stays near its start', path: [rest(200, -200, 2000)], keys: [] },
  { finger: 'flicks', path: [rest(40, 0, 50)], end: { velocityX: 6000, velocityY: -7000 }, keys: [RIGHT] },
  { finger: 'flicks upwards', path: [], end: { velocityY: -5001 }, keys: [UP] },
  { finger: 'trembles to the right', path: [rest(300, 0, 400), rest(310, 0, 700)], keys: [RIGHT, RIGHT] },
  { finger: 'goes far', path: [rest(0, 300, 100), rest(0, 800, 450)], keys: [DOWN, DOWN, DOWN] },
  { finger: 'returns past its start', path: [rest(300, 0, 500), rest(-10, 0, 500)], keys: [RIGHT, LEFT] },
  { finger: 'drifts off its axis', path: [rest(300, 0, 100), rest(20, 400, 400)], keys: [RIGHT] },
])('translates a finger that $finger', ({ path, end, keys }) => {
  const fired: number[] = []
  const translator = createPanTranslator(key => fired.push(key))
  for (const { x, y, ms } of path) {
    translator.onMove({ ...STILL, translationX: x, translationY: y })
    vi.advanceTimersByTime(ms)
  }
  translator.onEnd({ ...STILL, ...end })
  vi.advanceTimersByTime(5000)
  expect(fired).toEqual(keys)
})
