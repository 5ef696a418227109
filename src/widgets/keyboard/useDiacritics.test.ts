// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { DIACRITICS_DELAY_MS, useDiacritics } from './useDiacritics'

const E_KEY = { text: 'e', diacritics: ['é'] }

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/**
 * The hook's one argument is the initial prop, so rerender(false) switches e-mail mode on.
 */
const focusOnE = (isEnabled = true) => {
  const hook = renderHook(useDiacritics, { initialProps: isEnabled })
  act(() => hook.result.current.onKeyFocused(E_KEY))
  return hook
}

it('offers accents after a rest, until another key has the focus', () => {
  const { result } = focusOnE()
  // At 799 ms nothing may show yet; the next millisecond completes the 800.
  act(() => vi.advanceTimersByTime(DIACRITICS_DELAY_MS - 1))
  expect(result.current.diacritics).toBeUndefined()
  act(() => vi.advanceTimersByTime(1))
  expect(result.current.diacritics).toEqual(['é'])
  act(() => result.current.onKeyFocused({ text: 'r' }))
  expect(result.current.diacritics).toBeUndefined()
})

// The first case must not start a timer at all; the other two start one that the effect's cleanup
// has to clear.
it.each([
  { when: 'in e-mail mode', run: () => focusOnE(false) },
  { when: 'once e-mail mode starts', run: () => focusOnE().rerender(false) },
  { when: 'after unmounting', run: () => focusOnE().unmount() },
])('has no timer $when', ({ run }) => {
  run()
  // Counts timers because a forgotten one would not show in the hook's result before it fires.
  expect(vi.getTimerCount()).toBe(0)
})
