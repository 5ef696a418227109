/*
 * Checks getBarState for a programme that starts at 1000, with the elapsed time inside, after and
 * before its range, and for one without a length.
 */
import { expect, it } from 'vitest'
import { getBarState } from './getBarState'

// Being 100 ms early leaves 1000 + 100 = 1100 ms, while the percentage stays at 0.
it.each([
  { when: 'halfway', elapsed: 500, end: 2000, initialValue: 50, animationDuration: 500 },
  { when: 'past the end', elapsed: 1500, end: 2000, initialValue: 100, animationDuration: 0 },
  { when: 'before the start', elapsed: -100, end: 2000, initialValue: 0, animationDuration: 1100 },
  { when: 'without a length', elapsed: 0, end: 1000, initialValue: 0, animationDuration: 0 },
])('is $initialValue percent $when', ({ elapsed, end, initialValue, animationDuration }) => {
  expect(getBarState(elapsed, { start: 1000, end })).toEqual({ initialValue, animationDuration })
})
