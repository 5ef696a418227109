// @vitest-environment happy-dom

import { featureEnabler } from '@integration'
import { act, renderHook } from '@testing-library/react'
import { runInAction } from 'mobx'
import { expect, it, vi } from 'vitest'
import { getDevtoolsEnabled, useDevtoolsFlag } from './useDevtoolsFlag'

// Hoisted above the imports, so the variable is set before any imported module can read it.
vi.hoisted(() => vi.stubEnv('EXPO_PUBLIC_IS_PRODUCTION', 'true'))

it('enables the tools of a production build only while the remote flag is on', () => {
  const { result } = renderHook(useDevtoolsFlag)
  expect([result.current, getDevtoolsEnabled()]).toEqual([false, false])
  // Switching off is checked as well: the hook and the store must both follow the flag back to
  // false.
  for (const isOn of [true, false]) {
    act(() =>
      runInAction(() => {
        featureEnabler.variations = new Map([['debug_category_tree', isOn]])
      }),
    )
    expect([result.current, getDevtoolsEnabled()]).toEqual([isOn, isOn])
  }
})
