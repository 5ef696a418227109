// @vitest-environment happy-dom
import { act, renderHook } from '@testing-library/react'
import { afterEach, expect, it } from 'vitest'
import { appStateStore } from '@/stores/appStateStore'
import { usePinCode } from './usePinCode'

// The application state is shared, and the test leaves it in the background.
afterEach(() => appStateStore.setAppState('active'))

it('forgets in standby what has been typed, as somebody else may come back', () => {
  const { result } = renderHook(usePinCode)
  act(() => result.current.setValue('43'))
  // Inactive alone isn't standby: the digits stay until the state is background.
  act(() => appStateStore.setAppState('inactive'))
  expect(result.current.pin).toBe('43')
  act(() => appStateStore.setAppState('background'))
  expect(result.current.pin).toBe('')
})
