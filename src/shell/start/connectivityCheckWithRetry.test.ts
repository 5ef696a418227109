import { afterEach, expect, it, vi } from 'vitest'
import { connectivityCheckWithRetry } from './connectivityCheckWithRetry'

afterEach(() => void vi.useRealTimers())

it.each([
  { network: 'is there', answer: async () => true, checks: 1, seconds: 0 },
  { network: 'comes late', answer: async (check: number) => check === 3, checks: 3, seconds: 14 },
  { network: 'never comes', answer: async () => false, checks: 26, seconds: 182 },
  { network: 'cannot be read', answer: () => Promise.reject(new Error('denied')), checks: 26, seconds: 182 },
])('waits $seconds s when the network $network', async ({ answer, checks, seconds }) => {
  vi.useFakeTimers({ now: 0 })
  let count = 0
  const endMs = connectivityCheckWithRetry(() => answer(++count)).then(Date.now)
  await vi.runAllTimersAsync()
  expect([count, await endMs]).toEqual([checks, seconds * 1000])
})
