/*
 * Checks what the keyboards hold when their files fail to load, and that a later retry replaces
 * the fallback. Both tests use the shared keyboards object and the application's store, with fetch
 * replaced and time faked. The failed loads are dropped after each test, so that none is carried
 * into the next.
 */
import { appStore } from '@integration'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { keyboards } from './keyboards'

const LAYOUT = { keys: [[{ text: 'a' }]], topDomains: ['.example'] }

const fetch = vi.fn<(url: string, init: RequestInit) => Promise<Response>>()

/**
 * Settles only when the request is aborted, so this case depends on the loading code giving up by
 * itself.
 */
const stayUnanswered = (_: string, { signal }: RequestInit) =>
  new Promise<Response>((_, reject) => signal?.addEventListener('abort', reject))

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', fetch)
  vi.spyOn(console, 'warn').mockReturnValue()
})
afterEach(() => {
  appStore.missingLoads.dropAll()
  vi.useRealTimers()
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

it.each([
  ['is refused', async () => new Response('', { status: 502 })],
  ['stays unanswered', stayUnanswered],
  ['isn’t there', async () => new Response('', { status: 404 })],
])('has keys to sign in with when the file of the first keyboard %s', async (_, answer) => {
  fetch.mockImplementation(answer)
  void keyboards.getKeyboardsData()
  // Ten seconds of fake time also run the timers that are set while it passes.
  await vi.advanceTimersByTimeAsync(10_000)
  const keys = keyboards.languages[0]?.layout?.keys.flat().map(({ text }) => text)
  expect(keys).toEqual(expect.arrayContaining(['a', 'z', '0', '9', '@', '.', 'backspace']))
})

it('takes the operator’s keyboard as soon as it comes', async () => {
  fetch.mockImplementation(async () => new Response('', { status: 502 }))
  void keyboards.getKeyboardsData()
  await vi.advanceTimersByTimeAsync(10_000)
  fetch.mockImplementation(async () => Response.json(LAYOUT))
  const { missingLoads } = appStore
  // Repeats the loads by the names under which getKeyboardsData has registered them.
  await Promise.all(missingLoads.names.map(name => missingLoads.retry(name)))
  expect(keyboards.languages[0]?.layout).toEqual(LAYOUT)
})
