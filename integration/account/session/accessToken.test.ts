import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { scriptFetch } from '../../testing/scriptedFetch'
import { getActualAccessToken, isValidAccessToken } from './accessToken'

const NOW = Date.UTC(2026, 2, 5, 12)
const token = (exp?: number) => `x.${Buffer.from(JSON.stringify({ exp, name: 'Zoë' })).toString('base64url')}.y`
const EXPIRED = token(NOW / 1000 - 1)
const VALID = token(NOW / 1000 + 60)

const fetch = scriptFetch()
const text = (value: string) => ({ objectType: 'RevudaStringValue', value })
const reply = (accessToken?: string) => {
  const adapterData = accessToken && { access_token: text(accessToken), refresh_token: text('next') }
  return Response.json({ result: { objectType: 'RevudaSSOAdapterProfileInvoke', adapterData } })
}

beforeEach(() => {
  vi.useFakeTimers({ now: NOW })
})
afterEach(() => {
  vi.useRealTimers()
})

describe('isValidAccessToken', () => {
  it.each([
    ['that ends now', token(NOW / 1000), 0, true],
    ['that ended a millisecond ago', token(NOW / 1000), 1, false],
    ['without an end', token(), 0, true],
  ])('of one %s', (_, text, laterMs, isValid) => {
    vi.setSystemTime(NOW + laterMs)
    expect(isValidAccessToken(text)).toBe(isValid)
  })

  it('refuses what is no token', () => expect(() => isValidAccessToken('abc')).toThrow())
})

describe('getActualAccessToken', () => {
  it.each([
    ['keeps a valid token', VALID, [], VALID],
    ['renews an expired one', EXPIRED, [VALID], VALID],
    ['tries twice at most', EXPIRED, [EXPIRED, EXPIRED], EXPIRED],
  ])('%s', async (_, given, renewed, expected) => {
    for (const accessToken of renewed) fetch.mockResolvedValueOnce(reply(accessToken))
    const pair = await getActualAccessToken(3001, given, 'refresh')
    expect(pair.accessToken).toBe(expected)
    expect(fetch).toHaveBeenCalledTimes(renewed.length)
    for (const [, init] of fetch.mock.calls)
      expect(JSON.parse(String(init?.body)).adapterData).toMatchObject([
        { key: 'access_token', value: given },
        { key: 'refresh_token', value: 'refresh' },
      ])
  })

  it('fails when the operator gives no new token', async () => {
    fetch.mockResolvedValueOnce(reply())
    await expect(getActualAccessToken(3001, EXPIRED, 'refresh')).rejects.toThrow()
  })
})
