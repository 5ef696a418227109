// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { ErrorType } from '@/errors/ErrorType'
import { useErrorFlash } from './useErrorFlash'

const showFlash = (displayDuration: number | null) => {
  vi.useFakeTimers()
  const onCompleted = vi.fn()
  const hook = renderHook(errorType => useErrorFlash({ errorType, displayDuration, onCompleted }), {
    initialProps: ErrorType.RecordingError,
  })
  const wait = (milliseconds: number) => {
    act(() => vi.advanceTimersByTime(milliseconds))
    if (onCompleted.mock.calls.length > 0) return 'completed'
    return hook.result.current.isFading ? 'fading' : 'shown'
  }
  return { wait, showAnother: hook.rerender }
}

afterEach(() => vi.useRealTimers())

describe('useErrorFlash', () => {
  it('fades after its time, which an error of the same kind does not restart', () => {
    const { wait, showAnother } = showFlash(5000)
    expect(wait(4999)).toBe('shown')
    showAnother(ErrorType.RecordingError)
    expect([wait(1), wait(499), wait(1)]).toEqual(['fading', 'fading', 'completed'])
  })

  it('gives its full time to another kind that arrives during the fade', () => {
    const { wait, showAnother } = showFlash(5000)
    expect(wait(5200)).toBe('fading')
    showAnother(ErrorType.PageNotFoundError)
    expect([wait(0), wait(4999), wait(501)]).toEqual(['shown', 'shown', 'completed'])
  })

  it('stays without a time', () => expect(showFlash(null).wait(3_600_000)).toBe('shown'))
})
