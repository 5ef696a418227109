// @vitest-environment happy-dom
import { act, cleanup, renderHook } from '@testing-library/react'
import { runInAction } from 'mobx'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { SplashExtensionEnum } from '@/config/config'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { useSplash } from './useSplash'

const { NOT_INITIALIZED, INITIALIZING, LOADED, LOADED_OFFLINE } = AppStoreState
const { jpg, gif, mp4 } = SplashExtensionEnum

/**
 * The state is set before the first render, so the hook's effects start their timers from it. The
 * returned object is live: its `current` follows later renders.
 */
const show = (type: SplashExtensionEnum, appStoreState: AppStoreState) => {
  runInAction(() => Object.assign(runState, { appStoreState }))
  return renderHook(() => useSplash(type)).result
}

/**
 * Checks both sides of the limit: for 250 it is still visible at 249 and hidden one millisecond
 * later.
 */
const expectHiddenAfter = (splash: ReturnType<typeof show>, ms: number) => {
  act(() => vi.advanceTimersByTime(ms - 1))
  expect(splash.current.isVisible).toBe(true)
  act(() => vi.advanceTimersByTime(1))
  expect(splash.current.isVisible).toBe(false)
}

beforeEach(() => void vi.useFakeTimers())
// Unmounting comes first, so that the hook's cleanups clear their timers while the fake clock is
// still installed.
afterEach(() => {
  cleanup()
  errorStore.clearAllErrors()
  vi.useRealTimers()
})

// INITIALIZING takes 180,000 plus the extension of 60,000. The mp4 runs to the maximum because
// nothing reports its end here.
it.each([
  { type: jpg, state: LOADED, ms: 250 },
  { type: gif, state: LOADED_OFFLINE, ms: 250 },
  { type: jpg, state: NOT_INITIALIZED, ms: 180_000 },
  { type: jpg, state: INITIALIZING, ms: 240_000 },
  { type: mp4, state: LOADED, ms: 180_000 },
])('hides a $type after $ms ms in the state $state', ({ type, state, ms }) => {
  expectHiddenAfter(show(type, state), ms)
})

// The 250 ms count from the end of the video, not from the mount.
it('lets a video play to its end', () => {
  const splash = show(mp4, LOADED)
  act(() => vi.advanceTimersByTime(2000))
  act(() => splash.current.setIsVideoCompleted(true))
  expectHiddenAfter(splash, 250)
})

it('uncovers a critical error of the start', () => {
  errorStore.addError({ type: ErrorType.Critical })
  expectHiddenAfter(show(jpg, INITIALIZING), 250)
})
