import { createHash } from 'node:crypto'
import { inspect } from 'node:util'
import { when } from 'mobx'
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest'
import { type LocalService, startLocalService } from '../../../local-service/startLocalService'
import { DEMO_BOX_MAC } from '../../../local-service/state/caseAccounts'
import { buildTestCatalogue } from '../../../local-service/testCatalogue'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { QeLConfig } from '../../foundation/client/QeLConfig'
import { startTestApplication } from '../../testing/testApplication'
import { getHousehold } from '../household/getHousehold'
import { paymentClientPost } from '../household/paymentRouter'
import { getUser } from './ottUser'

const PASSWORD = 'correct horse'
const CONSOLE = ['log', 'info', 'warn', 'error'] as const

let service: LocalService
/** Whatever a reader of logs would see of the whole run. */
const written: string[] = []
const secrets = new Set<string>([PASSWORD, DEMO_BOX_MAC, DEMO_BOX_MAC.replaceAll(':', '')])

const { loginStore, userStore, deviceStore, servicesStore, errorStore } = stores

const signIn = (username: string) => loginStore.userLogin({ form: { username, password: PASSWORD } })
const countCalls = (action: string) => service.requests.filter(request => request.action === action).length
const whoAmI = async () => (await firstValue(getUser()))?.username
const pendingErrors = () =>
  [...(errorStore.innerApiError?.values() ?? [])].map(({ actionName, code }) => [actionName, code])

beforeAll(async () => {
  service = await startLocalService({ port: 0, buildCatalogue: buildTestCatalogue })
  for (const level of CONSOLE)
    vi.spyOn(console, level).mockImplementation((...values) => {
      written.push(inspect(values, { depth: 10, maxStringLength: null }))
    })
})

beforeEach(() => {
  service.reset()
  for (const user of service.state.users.values()) user.password = PASSWORD
  for (const account of service.state.signIns.operatorAccounts) account.password = PASSWORD
})

afterEach(() => {
  const { sessions, signIns } = service.state
  for (const zs of sessions.keys()) secrets.add(zs)
  for (const { token } of signIns.appTokens.values()) secrets.add(token)
  for (const code of signIns.deviceCodes.keys()) secrets.add(code)
  written.push(JSON.stringify(service.requests))
})

afterAll(async () => {
  vi.restoreAllMocks()
  await service.close()
})

describe('getting a session', () => {
  it('begins without a viewer and keeps nothing of it', async () => {
    const { readStorage } = await startTestApplication(service.url)
    expect(loginStore).toMatchObject({ isAnonymous: true, zs: QeLConfig('zs') })
    expect(await whoAmI()).toBe('Guest')
    expect(Object.values(readStorage()).filter(Boolean)).toEqual([])
  })

  it('signs in by form, puts the device into the household, and goes on after a restart', async () => {
    const { readStorage, restart } = await startTestApplication(service.url)
    await signIn('alex@lumo.example')
    expect(loginStore).toMatchObject({ isAnonymous: false, isPostLoginProcessing: false })
    expect(userStore.username).toBe('alex')
    expect(deviceStore.householdDevice).toMatchObject({ udid: 'test-device', name: 'Test box', householdId: 701 })
    expect(readStorage()).toMatchObject({ zs: loginStore.zs, appTokenId: expect.any(String) })

    const { zs } = loginStore
    await restart()
    expect(loginStore).toMatchObject({ isAnonymous: false, zs })
    expect(userStore.username).toBe('alex')
    expect(countCalls('ottuser/login')).toBe(1)
  })

  it.each([
    ['alex', 'wrong', '1011'],
    ['suspended', PASSWORD, '2001'],
  ])('keeps %s with the password "%s" out', async (username, password, code) => {
    await startTestApplication(service.url)
    void loginStore.userLogin({ form: { username, password } })
    await when(() => errorStore.apiError !== null)
    expect(pendingErrors()).toEqual([['LoginStore.loginByOttUsernameAndPassword', code]])
    expect(loginStore.isAnonymous).toBe(true)
  })

  it('stays without a viewer when the sign-in breaks off', async () => {
    await startTestApplication(service.url)
    service.addFault({ action: 'apptoken/add', drop: true })
    void signIn('alex')
    await when(() => errorStore.apiError !== null)
    expect(loginStore).toMatchObject({ isAnonymous: true, isPostLoginProcessing: false, zs: QeLConfig('zs') })
    expect(await whoAmI()).toBe('Guest')
  })

  it('signs in by a code that is entered on a phone', async () => {
    await startTestApplication(service.url, { flags: { LOGIN_METHOD: 'PIN_LOGIN' } })
    await loginStore.userLogin()
    expect(loginStore.verificationUri).toBe(`${service.url}/link`)
    const enterCode = async (username: string) => {
      const body = new URLSearchParams({ code: loginStore.userCode.toLowerCase(), username, password: PASSWORD })
      return (await fetch(loginStore.verificationUri, { method: 'POST', body })).status
    }
    expect(await enterCode('suspended')).toBe(401)
    expect(await enterCode('robin')).toBe(200)
    await when(() => !loginStore.isAnonymous && !loginStore.isPostLoginProcessing)
    expect(userStore.username).toBe('robin')
  })

  it('shows a new code when the service refuses who entered the last one', async () => {
    await startTestApplication(service.url, { flags: { LOGIN_METHOD: 'PIN_LOGIN' } })
    await loginStore.userLogin()
    const { userCode } = loginStore
    service.addFault({ action: 'ottuser/login', code: '2001', times: 1 })
    const body = new URLSearchParams({ code: userCode, username: 'robin', password: PASSWORD })
    await fetch(loginStore.verificationUri, { method: 'POST', body })
    await when(() => loginStore.userCode !== userCode && errorStore.apiError !== null)
    expect(pendingErrors()).toEqual([['LoginStore.loginPin', '2001']])
    loginStore.loginPinStop()
  })

  it("signs in at the operator's page", async () => {
    await startTestApplication(service.url, { flags: { LOGIN_METHOD: 'EXTERNAL_LOGIN' } })
    const codeVerifier = 'a-verifier-that-nobody-guesses-so-soon-after-all'
    secrets.add(codeVerifier)
    const codeChallenge = createHash('sha256').update(codeVerifier).digest('base64url')
    const redirectUri = 'qel-rn://auth'
    const address = loginStore.prepareOAuthLogin({ codeVerifier, codeChallenge, authUrl: redirectUri })
    const body = new URLSearchParams({
      ...Object.fromEntries(new URL(address).searchParams),
      username: 'alex',
      password: PASSWORD,
    })
    const reply = await fetch(`${service.url}/oauth/authorize`, { method: 'POST', body, redirect: 'manual' })
    const code = reply.headers.get('location')?.replace('qel-rn://auth?code=', '') ?? ''
    secrets.add(code)
    await loginStore.userLogin({ oauth: { code, redirectUri } })
    expect(userStore.username).toBe('alex')
    secrets.add(loginStore.accessToken)
  })

  it('signs an operator’s box in by itself', async () => {
    const { analyticsEvents } = await startTestApplication(service.url, { macLan: DEMO_BOX_MAC })
    expect(loginStore).toMatchObject({ isAnonymous: false, isSilentLogin: true })
    expect(userStore.username).toBe('box')
    expect(analyticsEvents).toContainEqual(expect.objectContaining({ eventType: 'USER_LOGIN' }))
  })

  it.each(['android', 'other'])(
    'lets an operator’s customer choose a service, on the platform "%s"',
    async platform => {
      await startTestApplication(service.url, { platform, flags: { LOGIN_FORM_TYPE: 'SSO' } })
      await signIn('operator-hasty')
      expect(loginStore.isAnonymous).toBe(true)
      expect(servicesStore.servicesList).toEqual([{ id: 'LUMO-CABIN', name: 'Cabin' }])
      secrets.add(String(loginStore.jwtToken?.jwt))
      // The first token is refused: the operator's sign-in is repeated without the viewer.
      await servicesStore.selectService('LUMO-CABIN')
      expect(servicesStore.service?.name).toBe('Cabin')
      expect(userStore.username).toBe('billed')
      expect(countCalls('POST /operator/token')).toBe(2)
      secrets.add(String(loginStore.jwtToken?.jwt))
    },
  )

  it("doesn't take a service for chosen when the operator's token is gone", async () => {
    await startTestApplication(service.url, { flags: { LOGIN_FORM_TYPE: 'SSO' } })
    void servicesStore.selectService('LUMO-HOME')
    await when(() => errorStore.apiError !== null)
    expect(pendingErrors()).toEqual([['ServicesStore.selectService', 500]])
  })
})

describe('an expired session', () => {
  it('is renewed once for ten requests at once, and all ten are answered', async () => {
    const { readStorage } = await startTestApplication(service.url)
    await signIn('alex')
    const { zs } = loginStore
    service.addFault({ action: 'household/get', delayMs: 60, times: 4 })
    service.addFault({ action: 'apptoken/startSession', delayMs: 30 })

    const early = Array.from({ length: 3 }, whoAmI)
    const late = Array.from({ length: 4 }, () => firstValue(getHousehold()))
    expect(await Promise.all(early)).toEqual(['alex', 'alex', 'alex'])
    service.expireSessions()
    const first = whoAmI()
    await vi.waitFor(() => expect(countCalls('ottuser/anonymousLogin')).toBe(2))
    const duringRenewal = [whoAmI(), whoAmI()]

    expect(await Promise.all([first, ...duringRenewal])).toEqual(['alex', 'alex', 'alex'])
    expect((await Promise.all(late)).map(household => household?.id)).toEqual([701, 701, 701, 701])
    expect(countCalls('apptoken/startSession')).toBe(1)
    expect(loginStore.zs).not.toBe(zs)
    expect(readStorage().zs).toBe(loginStore.zs)
    expect(QeLConfig('zs')).toBe(loginStore.zs)
  })

  it('is renewed again for a request that outlasts two sessions', async () => {
    await startTestApplication(service.url)
    await signIn('alex')
    service.addFault({ action: 'household/get', delayMs: 250, times: 1 })
    const late = firstValue(getHousehold())
    service.expireSessions()
    expect(await whoAmI()).toBe('alex')
    service.expireSessions()
    expect((await late)?.id).toBe(701)
  })

  it.each([
    ['gets no answer', { delayMs: 1500 }],
    ['is cut off', { drop: true }],
    ['meets a broken gateway', { status: 502 }],
  ])('keeps nobody waiting when its renewal %s, and tries again', async (_, fault) => {
    await startTestApplication(service.url)
    await signIn('alex')
    service.expireSessions()
    const restore = service.addFault({ action: 'apptoken/startSession', ...fault })
    const answers = await Promise.allSettled([whoAmI(), whoAmI(), firstValue(getHousehold())])
    expect(answers.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected'])
    expect(loginStore.isAnonymous).toBe(false)
    restore()
    expect(await whoAmI()).toBe('alex')
  })

  it('makes way for a viewer who signs in while nobody could renew the anonymous one', async () => {
    await startTestApplication(service.url)
    service.addFault({ action: 'ottuser/login', delayMs: 50 })
    service.addFault({ action: 'apptoken/startSession', delayMs: 100 })
    const signedIn = signIn('alex')
    service.expireSessions()
    expect(await whoAmI()).toBe('alex')
    await signedIn
    expect(loginStore.isAnonymous).toBe(false)
  })

  it('signs the viewer out when the service refuses to renew it', async () => {
    const { readStorage } = await startTestApplication(service.url)
    await signIn('ended')
    service.expireSessions()
    const storeCall = deviceStore.getDeviceList()
    const answers = await Promise.allSettled([whoAmI(), whoAmI()])
    expect(answers.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
    await when(() => loginStore.isAnonymous)
    await expect(storeCall).rejects.toBeUndefined()
    await vi.waitFor(async () => expect(await whoAmI()).toBe('Guest'))
    expect(readStorage().zs).toBe('')
    expect(errorStore.apiError).toBeNull()
  })
})

describe('the household', () => {
  it('has no room until the viewer removes a device', async () => {
    await startTestApplication(service.url)
    await signIn('full')
    expect(deviceStore).toMatchObject({ deviceLimitExceeded: true, householdTotalCount: 3, totalStreamingDevices: 1 })
    expect(deviceStore.householdList.map(({ name }) => name)).toEqual([
      'Living room',
      "Robin's tablet",
      'Android phone',
    ])
    expect(await deviceStore.removeHouseholdDevice('demo-phone', true)).toEqual({ success: true })
    expect(deviceStore.deviceLimitExceeded).toBe(false)
    expect(deviceStore.householdDevice?.udid).toBe('test-device')
  })

  it('may remove devices only every so often', async () => {
    await startTestApplication(service.url)
    await signIn('full-locked')
    expect(await deviceStore.removeHouseholdDevice('demo-phone')).toMatchObject({
      success: false,
      error: { code: '1014' },
    })
    expect(deviceStore.deviceLimitExceeded).toBe(true)
  })

  it('keeps a device on the list that the service did not remove', async () => {
    await startTestApplication(service.url)
    await signIn('alex')
    await deviceStore.getDeviceList()
    service.addFault({ action: 'householddevice/delete', status: 200, body: { result: false } })
    void deviceStore.removeHouseholdDevice('demo-phone')
    await when(() => errorStore.apiError !== null)
    expect(deviceStore.householdList).toHaveLength(4)
    expect(stores.toastStore.list.at(-1)).toMatchObject({ label: 'removeHouseholdDevice', status: 0 })
  })

  it('stays signed in when it can’t be reached at the start', async () => {
    const { readStorage, restart } = await startTestApplication(service.url)
    await signIn('alex')
    service.addFault({ action: 'householddevice/get', drop: true })
    await expect(restart()).rejects.toMatchObject({ code: 'client::request-network-error' })
    expect(readStorage().zs).toBe(loginStore.zs)
    expect(service.state.households.get(701)?.devices.has('test-device')).toBe(true)
  })

  it('signs out of a device that the operator doesn’t allow', async () => {
    await startTestApplication(service.url)
    void signIn('unsupported')
    await when(() => errorStore.apiError !== null)
    expect(pendingErrors()).toEqual([['DeviceStore.addDevice', '1002']])
    expect(loginStore.isAnonymous).toBe(true)
  })

  it('is told to move to this application first', async () => {
    await startTestApplication(service.url, { flags: { USER_MIGRATION_CHECK: true } })
    void signIn('unmoved')
    await when(() => errorStore.apiError !== null)
    expect([...(errorStore.apiError?.values() ?? [])][0]?.message).toBe('Household not migrated')
    expect(loginStore.userMigrationUri).toBeTruthy()
  })

  it.each([
    ['alex', { state: 'OK' }],
    ['declined', { state: 'ERROR', code: '6014' }],
    ['pending', { state: 'Pending' }],
    ['redirect', { state: 'Redirect', id: expect.stringContaining('/pay/') }],
    ['billed', { state: 'ERROR', code: '999001' }],
  ])('pays as %s: %j', async (username, expected) => {
    await startTestApplication(service.url)
    await signIn(username)
    const purchase = { productType: 'ppv', productId: 2001, contentId: 210, accessToken: loginStore.accessToken }
    expect(await paymentClientPost(3001, { purchase })).toMatchObject(expected)
  })

  it("pays once the operator's token is renewed, when the first has run out", async () => {
    await startTestApplication(service.url, { flags: { LOGIN_FORM_TYPE: 'SSO' } })
    await signIn('operator-hasty')
    await servicesStore.selectService('LUMO-CABIN')
    const pay = () => {
      const { accessToken } = loginStore
      secrets.add(accessToken)
      return paymentClientPost(3001, {
        purchase: { productType: 'ppv', productId: 2001, contentId: 210, accessToken },
      })
    }
    vi.useFakeTimers({ now: Date.now() + 120_000, toFake: ['Date'] })
    expect(await pay()).toEqual({ state: 'ERROR', code: '999002' })
    await loginStore.updateAccessToken()
    expect(await pay()).toEqual({ state: 'OK' })
    vi.useRealTimers()
  })
})

describe('signing out', () => {
  it.each([
    ['and takes the device out of the household', true],
    ['and keeps the device in the household', false],
  ])('leaves nothing of the viewer behind, %s', async (_, revoke) => {
    const { readStorage, restart } = await startTestApplication(service.url)
    await signIn('alex')
    const household = service.state.households.get(701)
    await loginStore.logoutUser(revoke)
    expect(household?.devices.has('test-device')).toBe(!revoke)
    expect(Object.values(readStorage()).filter(Boolean)).toEqual([])
    expect(loginStore).toMatchObject({ isAnonymous: true, accessToken: '', zs: QeLConfig('zs') })
    expect(userStore).toMatchObject({ userData: undefined, customerType: '' })
    expect(deviceStore).toMatchObject({ householdList: [], householdDevice: undefined })
    await restart()
    expect(await whoAmI()).toBe('Guest')
  })

  it.each([
    ['the application token', 'ottuser/login', 'apptoken/add'],
    ['the household', 'ottuser/get', 'householddevice/get'],
  ])('wins over a sign-in that still waits for %s', async (_, last, next) => {
    const { readStorage } = await startTestApplication(service.url)
    service.addFault({ action: next, delayMs: 100 })
    const signedIn = signIn('alex')
    await vi.waitFor(() => expect(countCalls(last)).toBe(1))
    await loginStore.logoutUser(false)
    await signedIn
    expect(Object.values(readStorage()).filter(Boolean)).toEqual([])
    expect(loginStore).toMatchObject({ isAnonymous: true, isPostLoginProcessing: false, zs: QeLConfig('zs') })
    expect(await whoAmI()).toBe('Guest')
    expect(errorStore.innerApiError).toBeNull()
  })

  it("drops the operator's token when its renewal comes too late", async () => {
    const { readStorage } = await startTestApplication(service.url, { flags: { LOGIN_FORM_TYPE: 'SSO' } })
    await signIn('operator-hasty')
    await servicesStore.selectService('LUMO-CABIN')
    service.addFault({ action: 'ssoadapterprofile/invoke', delayMs: 100 })
    vi.useFakeTimers({ now: Date.now() + 120_000, toFake: ['Date'] })
    const renewed = loginStore.updateAccessToken()
    vi.useRealTimers()
    await loginStore.logoutUser(false)
    await renewed
    expect(Object.values(readStorage()).filter(Boolean)).toEqual([])
    expect(loginStore.accessToken).toBe('')
  })

  it('leaves nothing behind without a network either', async () => {
    const { readStorage } = await startTestApplication(service.url)
    await signIn('alex')
    service.addFault({ drop: true })
    void loginStore.logoutUser()
    await when(() => errorStore.apiError !== null)
    expect(Object.values(readStorage()).filter(Boolean)).toEqual([])
    expect(QeLConfig('zs')).toBeUndefined()
    expect(userStore.userData).toBeUndefined()
  })
})

it('no secret of all this was written anywhere', () => {
  const text = written.join('\n')
  expect(text.length).toBeGreaterThan(10_000)
  expect(secrets.size).toBeGreaterThan(50)
  expect([...secrets].filter(secret => text.includes(secret))).toEqual([])
})
