/*
 * Tests sign-in from outside, over HTTP, against a running service with the test catalogue. One
 * service is shared by the tests and reset before each, so codes, sessions and purchases from one
 * test don't reach the next. The form helper posts to the pages and OAuth addresses, and call
 * posts JSON to the API and unwraps its result.
 */
import { createHash } from 'node:crypto'
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest'
import { type LocalService, startLocalService } from '../startLocalService'
import { buildTestCatalogue } from '../testCatalogue'

let service: LocalService
beforeAll(async () => {
  service = await startLocalService({ port: 0, buildCatalogue: buildTestCatalogue })
})
afterAll(() => service.close())
beforeEach(() => service.reset())

const form = async (path: string, fields: Record<string, string>) => {
  const body = new URLSearchParams(fields)
  // Redirects aren't followed, because the tests read the code from the location header and the
  // application's own scheme can't be fetched.
  const reply = await fetch(service.url + path, { method: 'POST', body, redirect: 'manual' })
  return { status: reply.status, location: reply.headers.get('location') ?? '', text: await reply.text() }
}

const call = async (name: string, params: object) => {
  const [subject, action] = name.split('/')
  const url = `${service.url}/api_v3/service/${subject}/action/${action}`
  return (await (await fetch(url, { method: 'POST', body: JSON.stringify(params) })).json()).result
}

describe('the sign-in page', () => {
  const verifier = 'a verifier'
  const request = {
    client_id: 'lumo',
    redirect_uri: 'qel-rn://auth',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
  }
  const signIn = () => form('/oauth/authorize', { ...request, username: 'alex', password: 'demo' })

  it.each([
    ['the right verifier', {}, 200],
    ['another verifier', { code_verifier: 'a guess' }, 400],
    ['another address', { redirect_uri: 'http://localhost/' }, 400],
  ])('gives a code that is good for %s, once', async (_, changes, status) => {
    const code = (await signIn()).location.split('code=')[1] ?? ''
    const { client_id, redirect_uri } = request
    const exchange = { grant_type: 'authorization_code', client_id, redirect_uri, code, code_verifier: verifier }
    expect((await form('/oauth/token', { ...exchange, ...changes })).status).toBe(status)
    expect((await form('/oauth/token', exchange)).status).toBe(400)
  })

  it.each(['https://elsewhere.example/', 'javascript:alert(1)', ''])('sends no code to "%s"', async redirect_uri => {
    const { status, location } = await form('/oauth/authorize', {
      ...request,
      redirect_uri,
      username: 'alex',
      password: 'demo',
    })
    // An empty location matters as much as the status: it shows that no redirect, and so no code,
    // was sent.
    expect([status, location]).toEqual([400, ''])
  })

  it('shows what it was given as text', async () => {
    // No device has this code, so the page comes back with the typed values, which must appear
    // escaped.
    const { text } = await form('/link', { code: '"><script>', username: '<b>' })
    expect(text).toContain('value="&quot;&gt;&lt;script&gt;"')
    expect(text).not.toContain('<b>')
  })
})

it('handles a button that is pressed twice only once', async () => {
  const { user_code: code } = JSON.parse((await form('/oauth/device', {})).text)
  const connect = () => form('/link', { code, username: 'robin', password: 'demo' })
  // The form is sent twice: the first reply is checked for its status, the second for its text, so
  // the repeat must still welcome the same user.
  expect([(await connect()).status, (await connect()).text]).toEqual([200, expect.stringContaining('Welcome, Robin')])

  const { loginSession } = await call('ottuser/login', { username: 'redirect', password: 'demo' })
  const purchase = { productType: 'subscription', productId: '1012' }
  const body = JSON.stringify({ zs: loginSession.zs, purchase })
  const reply = await fetch(`${service.url}/payment-router/3001/purchase`, { method: 'POST', body })
  const { pathname } = new URL((await reply.json()).id)
  // The purchase reply's id is a URL, whose path is posted to twice. Both posts succeed, yet the
  // list afterwards holds the product once.
  expect([(await form(pathname, {})).status, (await form(pathname, {})).status]).toEqual([200, 200])
  const { objects } = await call('entitlement/list', { zs: loginSession.zs })
  expect(objects.filter((bought: { productId: string }) => bought.productId === '1012')).toHaveLength(1)
})

it('opens a session only for a caller that knows the application token', async () => {
  const { loginSession } = await call('ottuser/login', { username: 'alex', password: 'demo', udid: 'u' })
  const { id, token } = await call('apptoken/add', { zs: loginSession.zs })
  const { zs } = await call('ottuser/anonymousLogin', {})
  const hash = (text: string) => createHash('sha256').update(text).digest('hex')
  const start = (tokenHash: string) => call('apptoken/startSession', { zs, id, tokenHash, udid: 'u' })
  // The hash of the token alone is refused; it has to cover the zs of the calling session followed
  // by the token. The session that opens belongs to alex, who added the token, and not to the
  // anonymous caller.
  expect(await start(hash(token))).toMatchObject({ error: { code: '50022' } })
  const session = await start(hash(zs + token))
  expect(await call('ottuser/get', { zs: session.zs })).toMatchObject({ username: 'alex' })
})

it('signs a device out when the household removes it', async () => {
  const login = async (udid: string) =>
    (await call('ottuser/login', { username: 'alex', password: 'demo', udid })).loginSession.zs
  // Both logins are the same user on different devices, so the refusal below must come from
  // removing the device and not from the account.
  const [own, other] = [await login('own'), await login('demo-phone')]
  await call('householddevice/delete', { zs: own, udid: 'demo-phone' })
  expect(await call('ottuser/get', { zs: other })).toMatchObject({ error: { code: '500016' } })
  expect(await call('ottuser/get', { zs: own })).toMatchObject({ username: 'alex' })
})
