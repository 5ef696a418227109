// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { AnimatedProgressBar } from './AnimatedProgressBar'

afterEach(() => {
  vi.useRealTimers()
})

describe('AnimatedProgressBar', () => {
  it.each([
    { when: 'a programme is on air', initialValue: 20, duration: 80_000, widths: [20, 60, 100] },
    { when: 'it has ended', initialValue: 130, duration: -5000, widths: [100, 100, 100] },
    { when: 'it has no length', initialValue: Number.NaN, duration: 0, widths: [0, 0, 0] },
  ])('is $widths percent wide when $when', ({ initialValue, duration, widths }) => {
    vi.useFakeTimers()
    const { container } = render(
      <AnimatedProgressBar initialValue={initialValue} animationDuration={duration} barWidth={100} />,
    )
    for (const width of widths) {
      expect(container.querySelector<HTMLElement>('[style*=width]')?.style.width).toBe(`${width}%`)
      act(() => vi.advanceTimersByTime(40_000))
    }
    expect(vi.getTimerCount()).toBe(0)
  })
})
