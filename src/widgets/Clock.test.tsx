// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { afterEach, expect, it, vi } from 'vitest'
import { Clock } from './Clock'

// Runs after a failed test as well, so fake timers never leak into the next one.
afterEach(() => {
  vi.useRealTimers()
})

it('changes with each full minute, whenever it has opened', () => {
  // Starts at 8:58:40: 19 seconds lead to 8:58:59, one more to 8:59:00 and another 60 to 9:00:00.
  vi.useFakeTimers({ now: new Date(2030, 0, 1, 8, 58, 40) })
  const { container, unmount } = render(<Clock />)
  for (const { seconds, minutes } of [
    { seconds: 19, minutes: ':58' },
    { seconds: 1, minutes: ':59' },
    { seconds: 60, minutes: ':00' },
  ]) {
    act(() => vi.advanceTimersByTime(seconds * 1000))
    expect(container.textContent).toContain(minutes)
  }
  // A timer that outlived the component would be counted here.
  unmount()
  expect(vi.getTimerCount()).toBe(0)
})
