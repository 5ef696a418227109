// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react'
import { expect, it, vi } from 'vitest'
import { callbackManager } from './callbackManager'
import { useBackAndConfirm } from './useBackAndConfirm'

it('binds the latest callback while mounted, and leaves ids alone that it was not given', () => {
  const [first, second, back] = [vi.fn(), vi.fn(), vi.fn()]
  callbackManager.subscribe([{ id: 'back', cb: back }])
  // Each render passes a new object, so the effect runs again: the first callback is unsubscribed
  // before the second takes the id.
  const hook = renderHook(onConfirm => useBackAndConfirm({ id: 'confirm', onConfirm }), { initialProps: first })
  hook.rerender(second)
  callbackManager.propagate('confirm')
  callbackManager.propagate('confirm', 'result')
  hook.unmount()
  callbackManager.propagate('confirm')

  expect(first).not.toHaveBeenCalled()
  // Two calls, not three: the last propagate comes after the unmount. The argument 'result' is
  // handed on to the callback.
  expect(second.mock.calls).toEqual([[], ['result']])
  expect(callbackManager.hasCallback('back')).toBe(true)
})
