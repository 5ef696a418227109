import { afterEach, beforeEach, vi } from 'vitest'
import { qelSetConfig } from '../foundation/client/QeLConfig'

/** The network of a test file: each test says what its requests are answered with. */
export const scriptFetch = () => {
  const fetch = vi.fn(async (_url: string, _init?: RequestInit) => new Response())
  beforeEach(() => {
    vi.stubGlobal('fetch', fetch)
    qelSetConfig({ endpointUrl: 'https://service.example', clientTag: 'test' })
  })
  afterEach(() => {
    vi.unstubAllGlobals()
    fetch.mockReset()
  })
  return fetch
}

/** What was sent with the latest request, as far as it was JSON. */
export const lastBodyOf = (fetch: ReturnType<typeof scriptFetch>) => JSON.parse(String(fetch.mock.lastCall?.[1]?.body))
