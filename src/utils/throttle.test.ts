import { afterEach, expect, it, vi } from 'vitest'
import { throttle } from './throttle'

afterEach(() => vi.useRealTimers())

it('runs the first call at once and the latest of an interval at its end, unless cancelled', () => {
  vi.useFakeTimers()
  const seen: number[] = []
  const report = throttle((value: number) => seen.push(value), 250)
  for (const value of [1, 2, 3]) report(value)
  expect(seen).toEqual([1])
  vi.advanceTimersByTime(250)
  report(4)
  expect(seen).toEqual([1, 3])
  report.cancel()
  report(5)
  vi.runAllTimers()
  expect(seen).toEqual([1, 3, 5])
})
