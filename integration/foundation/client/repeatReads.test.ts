import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { FavoriteAddAction, FavoriteListAction } from '../../../service-client'
import { firstValue } from './firstValue'
import { limitRequests } from './limitRequests'
import { qelSetConfig } from './QeLConfig'
import { createReadRepeater } from './repeatReads'
import { addMiddleware, revudaClient } from './revudaClient'

type Reply = 'favourites' | 'late favourites' | 'gateway page' | 'silence' | `error ${string}`

const LATE_MS = 2000

/** One for each request; the last one stays. */
let replies: Reply[]
const answer = async (): Promise<Response> => {
  const reply = replies.length > 1 ? replies.shift() : replies[0]
  if (reply === 'silence') return new Promise(() => {})
  if (reply === 'late favourites') await new Promise(resolve => setTimeout(resolve, LATE_MS))
  if (reply === 'gateway page') return new Response('<html></html>', { status: 502 })
  const result = reply?.startsWith('error')
    ? { error: { objectType: 'RevudaAPIException', code: reply.slice(6), message: 'Refused' } }
    : { objectType: 'RevudaFavoriteListResponse', totalCount: 2, objects: [] }
  return new Response(JSON.stringify({ result }))
}
const fetch = vi.fn(answer)
let remove: (() => void)[]

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', fetch)
  qelSetConfig({ endpointUrl: 'https://ott.example', clientTag: 'tv' })
  remove = [limitRequests, createReadRepeater()].map(addMiddleware)
})
afterEach(() => {
  for (const removeOne of remove) removeOne()
  vi.useRealTimers()
  vi.unstubAllGlobals()
  fetch.mockClear()
})

const ask = async (action = new FavoriteListAction()) => {
  const outcome = firstValue(revudaClient().request(action)).then(
    reply => reply?.totalCount,
    (error: { code: string }) => error.code,
  )
  await vi.advanceTimersByTimeAsync(60_000)
  return outcome
}

describe('a request that only reads', () => {
  it.each<{ first: Reply; next: Reply; requests: number; outcome: unknown }>([
    { first: 'favourites', next: 'silence', requests: 1, outcome: 2 },
    { first: 'error 1', next: 'favourites', requests: 2, outcome: 2 },
    { first: 'gateway page', next: 'favourites', requests: 2, outcome: 2 },
    { first: 'silence', next: 'favourites', requests: 2, outcome: 2 },
    { first: 'error 1', next: 'error 1', requests: 2, outcome: '1' },
    // The renewal of the session deals with this one.
    { first: 'error 500016', next: 'favourites', requests: 1, outcome: '500016' },
  ])('that meets "$first" and then "$next" is sent $requests times', async ({ first, next, requests, outcome }) => {
    replies = [first, next]
    expect(await ask()).toBe(outcome)
    expect(fetch).toHaveBeenCalledTimes(requests)
  })

  it('is not sent again on a slow service, where it has waited for one of the connections', async () => {
    replies = ['favourites']
    for (const delayMs of [3500, 7200])
      fetch.mockImplementationOnce(async () => {
        await new Promise(resolve => setTimeout(resolve, delayMs))
        return answer()
      })
    await ask()
    await ask()
    expect(fetch).toHaveBeenCalledTimes(2)
    // The next test's service is quick again.
    await ask()
  })

  it('is sent again as often as a change has overtaken it', async () => {
    // The list is asked for three times, with a quick change during the first two.
    replies = ['late favourites', 'favourites', 'late favourites', 'favourites', 'late favourites']
    const list = firstValue(revudaClient().request(new FavoriteListAction()))
    for (const _change of [1, 2]) {
      await vi.advanceTimersByTimeAsync(LATE_MS / 2)
      firstValue(revudaClient().request(new FavoriteAddAction()))
      await vi.advanceTimersByTimeAsync(LATE_MS / 2)
    }
    await vi.advanceTimersByTimeAsync(LATE_MS)
    expect(fetch).toHaveBeenCalledTimes(5)
    expect((await list)?.totalCount).toBe(2)
  })

  it('is hardly ever sent twice while the service is down', async () => {
    replies = ['gateway page']
    for (let count = 0; count < 50; count++) await ask()
    expect(fetch.mock.calls.length).toBeLessThan(60)
  })
})

it.each<{ reply: Reply; waitMs: number }>([
  { reply: 'gateway page', waitMs: 0 },
  { reply: 'silence', waitMs: 10_000 },
])('sends a change once, and fails it after $waitMs ms of $reply', async ({ reply, waitMs }) => {
  replies = [reply]
  const failed = vi.fn()
  firstValue(revudaClient().request(new FavoriteAddAction())).catch(failed)
  await vi.advanceTimersByTimeAsync(waitMs + 1)
  expect(failed).toHaveBeenCalled()
  expect(fetch).toHaveBeenCalledTimes(1)
})
