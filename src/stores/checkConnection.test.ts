// @vitest-environment happy-dom
import { reaction } from 'mobx'
import { expect, it, vi } from 'vitest'
import { getEnvironmentIdFromConfig } from '@/environment/environment'
import { checkConnection, watchConnection } from './checkConnection'
import { connectivityStore } from './connectivityStore'
import { runState } from './runState'

const setNetwork = (isOnline: boolean) => {
  vi.stubGlobal('navigator', { onLine: isOnline })
  vi.stubGlobal('fetch', vi.fn(isOnline ? async () => new Response() : () => Promise.reject(new TypeError())))
}

it('tells everybody of the connection, whoever has asked, also of its return, and leaves no timer', async () => {
  vi.useFakeTimers()
  runState.environmentId = getEnvironmentIdFromConfig()
  const reports: boolean[] = []
  const stopReading = reaction(
    () => connectivityStore.isConnectedToNetwork,
    isConnected => reports.push(isConnected),
  )
  setNetwork(true)
  const stopWatching = watchConnection()
  await vi.advanceTimersByTimeAsync(0)
  // No event tells of a cut behind the router, but a picture that stalls makes the player ask.
  setNetwork(false)
  expect(await checkConnection()).toBe(false)
  await vi.advanceTimersByTimeAsync(30_000)
  setNetwork(true)
  await vi.advanceTimersByTimeAsync(7000)
  stopWatching()
  stopReading()
  expect(reports).toEqual([true, false, true])
  expect(vi.getTimerCount()).toBe(0)
  vi.useRealTimers()
  vi.unstubAllGlobals()
})
