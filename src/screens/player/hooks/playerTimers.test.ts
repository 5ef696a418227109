// @vitest-environment happy-dom
import { NavigationContext } from '@react-navigation/native'
import { act, cleanup, renderHook } from '@testing-library/react'
import { EventEmitter } from 'eventemitter3'
import { runInAction } from 'mobx'
import { createElement, type PropsWithChildren } from 'react'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { navigationServices } from '@/navigation/navigationServices'
import { createTestNavigator } from '@/navigation/testing/createTestNavigator'
import { picture } from '@/picture/picture'
import { NOTHING, type Picture } from '@/picture/recover'
import { SubtitleInset, surface } from '@/platform/player/surface'
import { type PlayerStore, playerStore } from '@/player/PlayerStore'
import { usePlayerActivityIndicatorState } from './usePlayerActivityIndicatorState'
import { useShowingControllers } from './useShowingControllers'
import { useTogglePlayPause } from './useTogglePlayPause'

const HOUR_MS = 3_600_000

const events = new EventEmitter()
let isFocused = true
const navigation = {
  isFocused: () => isFocused,
  addListener: (type: string, listener: () => void) => {
    events.on(type, listener)
    return () => events.off(type, listener)
  },
}
const wrapper = ({ children }: PropsWithChildren) =>
  createElement(NavigationContext, { value: navigation as never }, children)
const setFocused = (isNowFocused: boolean) => {
  isFocused = isNowFocused
  act(() => void events.emit(isNowFocused ? 'focus' : 'blur'))
}

const set = (fields: Partial<PlayerStore>) => act(() => void runInAction(() => Object.assign(playerStore, fields)))
const setStream = (stream: Picture['stream']) =>
  act(() =>
    runInAction(() => {
      picture.state = { ...NOTHING, stream }
    }),
  )
const wait = (ms: number) => act(() => void vi.advanceTimersByTime(ms))

beforeEach(() => {
  vi.useFakeTimers()
  set({ state: 'IDLE', timeEventLock: false, isShowingHiddenChannels: false })
  setStream('none')
})

afterEach(() => {
  cleanup()
  vi.useRealTimers()
})

it('shows the loader a second after the tap, before the player knows of it, until the picture is there', () => {
  const { result } = renderHook(usePlayerActivityIndicatorState)
  setStream('loading')
  wait(999)
  setStream('none')
  setStream('loading')
  wait(500)
  set({ state: 'LOADING' })
  expect(result.current).toBe(false)
  wait(500)
  expect(result.current).toBe(true)
  set({ state: 'READY' })
  setStream('running')
  expect(result.current).toBe(false)
  set({ state: 'BUFFERING' })
  wait(1000)
  expect(result.current).toBe(true)
})

it('hides the controls after 5 s, brings them back for a seek, and keeps them under the stream list', () => {
  const { result } = renderHook(() => useShowingControllers(), { wrapper })
  wait(4999)
  expect(result.current.isUIVisible).toBe(true)
  wait(1)
  expect(result.current.isUIVisible).toBe(false)
  set({ timeEventLock: true })
  expect(result.current.isUIVisible).toBe(true)
  set({ isShowingHiddenChannels: true })
  wait(60_000)
  expect(result.current.isUIVisible).toBe(true)
})

it('keeps the controls for as long as a finger is on them', () => {
  const { result } = renderHook(() => useShowingControllers(), { wrapper })
  act(result.current.touchHandlers.onTouchStart)
  // A drag shows them again with each move.
  act(result.current.showControllersCallback)
  wait(60_000)
  expect(result.current.isUIVisible).toBe(true)
  act(result.current.touchHandlers.onTouchEnd)
  wait(5000)
  expect(result.current.isUIVisible).toBe(false)
})

it('keeps the subtitles above the controls, and hides them while another screen lies over the player', () => {
  const { unmount } = renderHook(() => useShowingControllers(), { wrapper })
  expect(surface.subtitleInset).toBe(SubtitleInset.controls)
  setFocused(false)
  expect(surface.subtitleInset).toBe(SubtitleInset.page)
  wait(5000)
  expect(surface.subtitleInset).toBe(SubtitleInset.page)
  setFocused(true)
  expect(surface.subtitleInset).toBe(SubtitleInset.nothing)
  unmount()
  expect(surface.subtitleInset).toBe(SubtitleInset.page)
})

describe('an hour after pausing a film', () => {
  it.each([
    { when: 'it is still paused', isPaused: true, isClosed: false, screen: 'BaseScreen' },
    { when: 'its tracks are shown', above: 'PlayerSettings', isPaused: true, isClosed: false, screen: 'BaseScreen' },
    { when: 'they search', above: 'SearchScreen', isPaused: true, isClosed: false, screen: 'SearchScreen' },
    { when: 'it was resumed in another way', isPaused: false, isClosed: false, screen: 'PlayerScreen' },
    { when: 'the screen that paused it has closed', isPaused: true, isClosed: true, screen: 'PlayerScreen' },
  ] as const)('the viewer is on $screen when $when', ({ above, isPaused, isClosed, screen }) => {
    navigationServices.setNavigator(
      createTestNavigator(['BaseScreen', 'PlayerScreen', 'PlayerSettings', 'SearchScreen']),
    )
    navigationServices.navigate('PlayerScreen')
    set({ maxiActive: false })
    if (above) navigationServices.navigate(above)
    setStream('running')
    const { result, unmount } = renderHook(useTogglePlayPause)
    result.current()
    setStream(isPaused ? 'still' : 'running')
    if (isClosed) unmount()
    wait(HOUR_MS)
    expect(navigationServices.getCurrentScreen()).toBe(screen)
  })
})
