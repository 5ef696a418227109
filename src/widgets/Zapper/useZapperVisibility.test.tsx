// @vitest-environment happy-dom

import { appStore, featureEnabler, Linear } from '@integration'
import { NavigationContext } from '@react-navigation/native'
import { act, cleanup, renderHook } from '@testing-library/react'
import { EventEmitter } from 'eventemitter3'
import { runInAction } from 'mobx'
import type { PropsWithChildren } from 'react'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { playerStore } from '@/player/PlayerStore'
import { linearRecord } from '../../../integration/testing/entityRecords'
import { useZapperVisibility } from './useZapperVisibility'

const events = new EventEmitter()
const navigation = {
  isFocused: () => true,
  addListener: (type: string, listener: () => void) => {
    events.on(type, listener)
    return () => events.off(type, listener)
  },
}
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={navigation as never}>{children}</NavigationContext>
)

const wait = (ms: number) => act(() => void vi.advanceTimersByTime(ms))

const openZapper = () => {
  const { result } = renderHook(useZapperVisibility, { wrapper })
  act(result.current.showZapperAndHideAfterTimeout)
  return result
}

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  cleanup()
  vi.restoreAllMocks()
  vi.useRealTimers()
})

it('hides a minute after it was last shown', () => {
  const zapper = openZapper()
  wait(30_000)
  act(zapper.current.showZapperAndHideAfterTimeout)
  wait(59_999)
  expect(zapper.current.isZapperVisible).toBe(true)
  wait(1)
  expect(zapper.current.isZapperVisible).toBe(false)
})

it('waits under another screen, and counts again from the return', () => {
  const zapper = openZapper()
  zapper.current.clearZapperHidingTimeout()
  act(() => void events.emit('blur'))
  wait(600_000)
  act(() => void events.emit('focus'))
  wait(59_999)
  expect(zapper.current.isZapperVisible).toBe(true)
  wait(1)
  expect(zapper.current.isZapperVisible).toBe(false)
})

it('hides when another asset starts, and stays when its channel goes on to the next programme', () => {
  const play = (id: number) =>
    act(() => void runInAction(() => Object.assign(playerStore, { asset: new Linear(linearRecord({ id })) })))
  play(1)
  const zapper = openZapper()
  play(1)
  expect(zapper.current.isZapperVisible).toBe(true)
  play(2)
  expect(zapper.current.isZapperVisible).toBe(false)
})

it.each([{ zapper: {}, isAvailable: true }, { isAvailable: false }])('is available: $isAvailable', root => {
  vi.spyOn(appStore, 'rootStore', 'get').mockReturnValue(root as never)
  vi.spyOn(featureEnabler, 'variation').mockReturnValue(true)
  runInAction(() => Object.assign(playerStore, { currentPlayMode: 'LIVE' }))
  expect(openZapper().current.isZapperAvailable).toBe(root.isAvailable)
})
