// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { useMountedRange } from './useMountedRange'

const SIZE = 100
const FIT = 6

// The hook settles a single step after a timeout, so the fake clock must be in place before
// anything renders.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/** Checks at every render that nothing on screen is missing. */
const renderList = (initialProps: number) =>
  renderHook(
    focusedItemIndex => {
      const range = useMountedRange({ focusedItemIndex, itemsFitInScreen: FIT, dataSize: SIZE }, true)
      // The row stops sliding at 100 - 6 + 1 = 95, so with focus 99 the first position still shows
      // item 95, and item 94 must be mounted before it.
      const firstOnScreen = Math.min(focusedItemIndex, SIZE - FIT + 1)
      expect(range?.first).toBeLessThanOrEqual(Math.max(0, firstOnScreen - 1))
      expect(range?.end).toBeGreaterThanOrEqual(Math.min(SIZE, firstOnScreen + FIT))
      return range
    },
    { initialProps },
  )

// Steps forth end at focus 58: passed items are kept from 58 - 6 - 2 = 50, and the end is 58 + 6 +
// 2 = 66.
it.each([
  { when: 'at the start', path: [0], first: 0, end: 8 },
  { when: 'in a list that is mounted further on', path: [50], first: 47, end: 58 },
  { when: 'after steps forth', path: [50, 52, 54, 56, 58], first: 50, end: 66 },
  { when: 'after a few steps back', path: [50, 52, 54, 56, 58, 57, 56, 55], first: 50, end: 63 },
  { when: 'after more steps back', path: [50, 49, 48, 47], first: 44, end: 55 },
  { when: 'at the end', path: [90, 93, 96, 99], first: 91, end: 100 },
  { when: 'after a jump to the start', path: [50, 0], first: 0, end: 8 },
])('rests on items $first to $end $when', ({ path: [start = 0, ...steps], first, end }) => {
  const { result, rerender } = renderList(start)
  for (const index of steps) rerender(index)
  // Lets a last step of one item settle, such as the one from 56 to 55.
  act(() => void vi.runAllTimers())
  expect(result.current).toEqual({ first, end })
})

it('mounts nothing for a single move until the keys rest', () => {
  const { result, rerender } = renderList(50)
  const before = result.current
  // Focus 51 needs items 50 to 56, which the range from 47 to 58 already holds.
  rerender(51)
  expect(result.current).toEqual(before)
})
