// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { afterEach, describe, expect, it, vi } from 'vitest'
import { ErrorType } from '../../../errors/ErrorType'
import { useErrorFlash } from './useErrorFlash'

const showFlash = (displayDuration: number | null) => {
  vi.useFakeTimers()
  const onCompleted = vi.fn()
  const hook = renderHook(errorType => useErrorFlash({ errorType, displayDuration, onCompleted }), {
    initialProps: ErrorType.RecordingError,
  })
  const after = (milliseconds: number) => {
    act(() => vi.advanceTimersByTime(milliseconds))
    if (onCompleted.mock.calls.length > 0) return 'completed'
    return hook.result.current.isFading ? 'fading' : 'shown'
  }
  return { after, showAnother: hook.rerender }
}

afterEach(() => vi.useRealTimers())

describe('useErrorFlash', () => {
  it('fades after its time, which an error of the same kind does not restart', () => {
    const { after, showAnother } = showFlash(5000)
    expect(after(4999)).toBe('shown')
    showAnother(ErrorType.RecordingError)
    expect([after(1), after(499), after(1)]).toEqual(['fading', 'fading', 'completed'])
  })

  it('gives its full time to another kind that arrives during the fade', () => {
    const { after, showAnother } = showFlash(5000)
    expect(after(5200)).toBe('fading')
    showAnother(ErrorType.PageNotFoundError)
    expect([after(0), after(4999), after(501)]).toEqual(['shown', 'shown', 'completed'])
  })

  it('stays without a time', () => expect(showFlash(null).after(3_600_000)).toBe('shown'))
})
