// @vitest-environment happy-dom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { runState } from '@/stores/runState'
import { getCurrentEnvironmentParams, getEnvironmentIdFromConfig } from './environment'
import { isInternetReachable } from './isInternetReachable'

const SERVICE = {
  answers: async () => new Response(null, { status: 404 }),
  refuses: () => Promise.reject(new TypeError('Failed to fetch')),
  hangs: (_url: string, { signal }: RequestInit) =>
    new Promise((_, reject) => signal?.addEventListener('abort', reject)),
}

const setNetwork = (onLine: boolean, service: keyof typeof SERVICE) => {
  const fetch = vi.fn(SERVICE[service])
  vi.stubGlobal('navigator', { onLine })
  vi.stubGlobal('fetch', fetch)
  return fetch
}

beforeEach(() => {
  vi.useFakeTimers()
  runState.environmentId = getEnvironmentIdFromConfig()
})

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

describe('reachability', () => {
  it.each([
    { onLine: true, service: 'refuses', isReachable: true },
    { onLine: false, service: 'answers', isReachable: true },
    { onLine: false, service: 'refuses', isReachable: false },
    { onLine: false, service: 'hangs', isReachable: false },
  ] as const)('is $isReachable when online is $onLine and the service $service', async row => {
    const fetch = setNetwork(row.onLine, row.service)
    const answer = isInternetReachable()
    await vi.runAllTimersAsync()
    expect(await answer).toBe(row.isReachable)
    expect(fetch.mock.calls.map(([url]) => url)).toEqual(row.onLine ? [] : [getCurrentEnvironmentParams().endpoint])
  })
})
