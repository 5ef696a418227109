import { Subject } from 'rxjs'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { qelSetConfig } from '../../../foundation/client/QeLConfig'
import { loginByPin } from './loginByPin'

const SESSION = {
  user: { objectType: 'RevudaOTTUser', username: 'ann' },
  loginSession: { objectType: 'RevudaLoginSession', zs: 'new' },
}
const loginReply = { result: { objectType: 'RevudaLoginResponse', ...SESSION } }

let codes: number
/** What the token endpoint answers at each poll; pending once it is empty. */
let grants: object[]
let loginDelayMs: number[]
const calls: string[] = []

const fetch = vi.fn(async (url: string, { signal }: RequestInit) => {
  calls.push(`${(Date.now() - START) / 1000} ${url.split('?')[0]?.split('/').at(-1)}`)
  if (url.endsWith('device'))
    return Response.json({ device_code: 'd', user_code: `code ${++codes}`, interval: '5', expires_in: '600' })
  if (url.endsWith('token'))
    return grants.length
      ? Response.json(grants.shift())
      : Response.json({ error: 'authorization_pending' }, { status: 400 })
  await new Promise((resolve, reject) => {
    setTimeout(resolve, loginDelayMs.shift() ?? 0)
    signal?.addEventListener('abort', () => reject(new Error('aborted')))
  })
  return Response.json(loginReply)
})

const START = Date.UTC(2026, 2, 5)
const seen: unknown[] = []
let stop: Subject<void>
const start = () =>
  loginByPin(3001, 'udid', stop, userCode => seen.push(userCode)).subscribe(value =>
    seen.push(value && 'zs' in value ? value.zs : value),
  )

beforeEach(() => {
  vi.useFakeTimers({ now: START })
  vi.stubGlobal('fetch', fetch)
  qelSetConfig({
    endpointUrl: 'https://x',
    clientTag: 't',
    oAuthEndpoint: 'https://x/',
    authDevicePath: 'device',
    authTokenPath: 'token',
  })
  codes = 0
  grants = []
  loginDelayMs = []
  calls.length = 0
  seen.length = 0
  stop = new Subject()
})
afterEach(() => {
  stop.next()
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

it('polls at the pace of the server until somebody has entered the code', async () => {
  start()
  await vi.advanceTimersByTimeAsync(9000)
  expect(seen).toEqual(['code 1', false])
  grants = [{ access_token: 'granted' }]
  await vi.advanceTimersByTimeAsync(2000)
  expect(seen).toEqual(['code 1', false, 'new'])
  expect(calls).toEqual(['0 device', '5 token', '10 token', '10 login'])
})

it('shows a new code when the old one has run out', async () => {
  start()
  await vi.advanceTimersByTimeAsync(601_000)
  expect(seen).toEqual(['code 1', false, 'code 2', false])
})

it('asks for nothing more once it is stopped', async () => {
  start()
  await vi.advanceTimersByTimeAsync(1000)
  stop.next()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(calls).toEqual(['0 device'])
})

it.each([
  { login: 'takes longer than the pause', delaysMs: [12_000], logins: ['5 login'], endMs: 18_000 },
  { login: 'gets no answer', delaysMs: [3_600_000], logins: ['5 login', '50 login'], endMs: 51_000 },
  { login: 'outlives the code', delaysMs: [12_000], logins: ['595 login'], endMs: 608_000, grantMs: 591_000 },
])('signs the viewer in when the login $login', async ({ delaysMs, logins, endMs, grantMs = 0 }) => {
  loginDelayMs = delaysMs
  start()
  await vi.advanceTimersByTimeAsync(grantMs)
  grants = [{ access_token: 'granted' }]
  await vi.advanceTimersByTimeAsync(endMs - grantMs)
  expect(calls.filter(call => call.endsWith('login'))).toEqual(logins)
  expect(seen).toContain('new')
})

it('fails when the request for a code gets no answer', async () => {
  fetch.mockImplementationOnce(() => new Promise(() => {}))
  const onError = vi.fn()
  loginByPin(3001, 'udid', stop, () => {}).subscribe({ error: onError })
  await vi.advanceTimersByTimeAsync(10_000)
  expect(onError).toHaveBeenCalled()
})
