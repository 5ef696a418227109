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

it('does not lose the viewer’s approval when signing in takes longer than the pause', async () => {
  grants = [{ access_token: 'granted' }]
  loginDelayMs = [6000]
  start()
  await vi.advanceTimersByTimeAsync(11_000)
  expect(calls).toEqual(['0 device', '5 token', '5 login', '10 login'])
  expect(seen.at(-1)).toBe('new')
})
