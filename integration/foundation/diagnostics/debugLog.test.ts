/*
 * Covers the search for the path to an object and the way recorded actions reach the collector.
 * The second test drives the one-second send loop with fake timers and a stubbed `fetch`, then
 * reads the posted form back to see the path, the masking, the session id and what a failed post
 * leaves behind.
 */
import { actionBound, observable, observableRef } from 'mobx'
import { afterEach, expect, it, vi } from 'vitest'
import { freshStores } from '../../testing/freshStores'
import { debugLog } from './debugLog'
import { findPath } from './findPath'

class Session {
  @observable accessor zs = ''
  @actionBound login(_name: string, _details: object) {
    this.zs = 'x'
  }
}

class Application {
  @observableRef accessor root: { session: Session; application?: Application } = { session: new Session() }
}

/**
 * Decodes the body as a form, so a value such as "a&b=c+d" comes back whole only if it was
 * percent-encoded before it was sent.
 */
const traceOf = (body: unknown) => {
  const form = new URLSearchParams(String(body))
  return { session: form.get('session'), records: JSON.parse(form.get('trace') ?? '') }
}

afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

class Facade {
  readonly #store: object
  constructor(store: object) {
    this.#store = store
  }
  get originalStore() {
    return this.#store
  }
}

it('finds what is at most five keys away, also through observable fields, circles and facades', () => {
  const application = new Application()
  application.root.application = application
  expect(findPath(application.root.session, { appStore: application })).toEqual(['appStore', 'root', 'session'])
  const store = new Session()
  expect(findPath(store, { loginStore: new Facade(store) })).toEqual(['loginStore', 'originalStore'])
  const deep = { a: { b: { c: { d: { e: { f: {} } } } } } }
  expect(findPath(deep.a.b.c.d.e, deep)).toEqual(['a', 'b', 'c', 'd', 'e'])
  // The sixth key is out of reach: the search arrives at `e` with depth 5 and stops there before
  // it reads the keys.
  expect(findPath(deep.a.b.c.d.e.f, deep)).toBeUndefined()
})

it('posts the actions of the application store in batches, without what could be a password', async () => {
  vi.useFakeTimers()
  const error = vi.spyOn(console, 'error')
  const fetch = vi.fn(async (_url: string, _init: RequestInit) => new Response('{"sessionId":"a&b"}'))
  vi.stubGlobal('fetch', fetch)
  const stores = freshStores({ appStore: Application })
  const { session } = (stores as unknown as { appStore: Application }).appStore.root

  debugLog.init({ url: 'https://trace.example' })
  // The application store doesn't hold this session, so no path is found and the batch below has
  // one record, not two.
  new Session().login('not reachable', {})
  session.login('1234', { pin: '1234', page: 'a&b=c+d' })
  await vi.advanceTimersByTimeAsync(1000)
  const first = traceOf(fetch.mock.lastCall?.[1].body)
  expect(first.session).toBe('')
  expect(first.records).toMatchObject([
    {
      type: 'action',
      params: { arguments: ['***', { pin: '***', page: 'a&b=c+d' }], path: ['appStore', 'root', 'session', 'login'] },
    },
  ])

  // The batch that fails here goes back in front of the queue, so the post after it carries both
  // records.
  fetch.mockRejectedValueOnce(new TypeError('offline'))
  session.login('', {})
  await vi.advanceTimersByTimeAsync(1000)
  session.login('', {})
  await vi.advanceTimersByTimeAsync(1000)
  const later = traceOf(fetch.mock.lastCall?.[1].body)
  expect(later.session).toBe('a&b')
  expect(later.records).toHaveLength(2)
  expect(error).not.toHaveBeenCalled()
})
