import { createHash } from 'node:crypto'
import { inspect } from 'node:util'
import { when } from 'mobx'
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest'
import type { Fault } from '../../../local-service/server/Faults'
import { type LocalService, startLocalService } from '../../../local-service/startLocalService'
import { DEMO_BOX_MAC } from '../../../local-service/state/demoBox'
import { buildTestCatalogue } from '../../../local-service/testCatalogue'
import { stores } from '../../container'
import { createMemoryStorage } from '../../foundation/cache/KeyValueStorage'
import { firstValue } from '../../foundation/client/firstValue'
import { QeLConfig, qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { createReadRepeater } from '../../foundation/client/repeatReads'
import { addMiddleware } from '../../foundation/client/revudaClient'
import { maskSecrets } from '../../foundation/privacy/mask'
import { holdReply } from '../../testing/holdReply'
import { startTestApplication } from '../../testing/testApplication'
import { getHousehold } from '../household/getHousehold'
import { paymentClientPost } from '../household/paymentRouter'
import { getAgeLimit } from '../user/locks'
import { updateDynamicData } from '../user/updateDynamicData'
import { getUser } from './ottUser'
import { repeatSilentLogin } from './repeatSilentLogin'

const PASSWORD = 'correct horse'
const DEVICE_KEYS = /^(partnerId|endpoint|translation|requestLanguage)/
const CONSOLE = ['log', 'info', 'warn', 'error'] as const

let service: LocalService
/** Whatever a reader of logs would see of the whole run. */
const written: string[] = []
const secrets = new Set<string>([PASSWORD, DEMO_BOX_MAC, DEMO_BOX_MAC.replaceAll(':', '')])

const signIn = (username: string) => stores.loginStore.userLogin({ form: { username, password: PASSWORD } })
const countCalls = (action: string) => service.requests.filter(request => request.action === action).length
const whoAmI = async () => (await firstValue(getUser()))?.username
const pendingErrors = () =>
  [...(stores.errorStore.innerApiError?.values() ?? [])].map(({ actionName, code }) => [actionName, code])

/** The stored keys that hold anything but what the device keeps for every viewer. */
const viewerKeys = (stored: Record<string, unknown>) =>
  Object.keys(stored).filter(key => stored[key] && !DEVICE_KEYS.test(key))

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
    expect(stores.loginStore).toMatchObject({ isAnonymous: true, zs: QeLConfig('zs') })
    expect(await whoAmI()).toBe('Guest')
    expect(viewerKeys(readStorage())).toEqual([])
  })

  it('signs in by form, puts the device into the household, and goes on after a restart', async () => {
    const { readStorage, restart } = await startTestApplication(service.url)
    await signIn('alex@lumo.example')
    expect(stores.loginStore).toMatchObject({ isAnonymous: false, isPostLoginProcessing: false })
    expect(stores.userStore.username).toBe('alex')
    expect(stores.deviceStore.householdDevice).toMatchObject({
      udid: 'test-device',
      name: 'Test box',
      householdId: 701,
    })
    expect(readStorage()).toMatchObject({ zs: stores.loginStore.zs, appTokenId: expect.any(String) })

    const { zs } = stores.loginStore
    await restart()
    expect(stores.loginStore).toMatchObject({ isAnonymous: false, zs })
    expect(stores.userStore.username).toBe('alex')
    expect(countCalls('ottuser/login')).toBe(1)
  })

  it.each([
    ['alex', 'wrong', '1011'],
    ['suspended', PASSWORD, '2001'],
  ])('keeps %s with the password "%s" out', async (username, password, code) => {
    await startTestApplication(service.url)
    void stores.loginStore.userLogin({ form: { username, password } })
    await when(() => stores.errorStore.apiError !== null)
    expect(pendingErrors()).toEqual([['LoginStore.loginByOttUsernameAndPassword', code]])
    expect(stores.loginStore.isAnonymous).toBe(true)
  })

  it.each(['apptoken/add', 'ottuser/get'])('stays without a viewer when the sign-in gets no %s', async action => {
    await startTestApplication(service.url)
    const mend = service.addFault({ action, drop: true })
    void signIn('alex')
    await when(() => stores.errorStore.apiError !== null)
    mend()
    expect(stores.loginStore).toMatchObject({ isAnonymous: true, isPostLoginProcessing: false, zs: QeLConfig('zs') })
    expect(await whoAmI()).toBe('Guest')
  })

  it.each([
    { way: 'by form', start: () => signIn('alex') },
    { way: 'by a restart', start: (restart: () => unknown) => restart() },
  ])('locks whatever has a rating until the age limit of a viewer who comes $way is there', async ({ way, start }) => {
    const { restart } = await startTestApplication(service.url)
    service.state.users.get('501')?.dynamicData.set('age_threshold', '12')
    if (way === 'by a restart') await signIn('alex')
    const settings = holdReply('ottuser/action/get')
    const isThere = start(restart)
    await settings.isHeld
    expect(stores.parentalPinStoreDepreciated).toMatchObject({ ageThreshold: 0, pinForPurchase: true })
    settings.release()
    await isThere
    expect(stores.parentalPinStoreDepreciated.ageThreshold).toBe(12)
  })

  it.each([
    ['as JSON', (body: string) => body],
    ['in a page', (body: string) => `<pre>${body.replaceAll('"', '&quot;')}</pre>`],
  ])('keeps password and token out of the error when a gateway echoes the request %s', async (_, echo) => {
    await startTestApplication(service.url)
    vi.stubGlobal(
      'fetch',
      async (_url: string, { body }: RequestInit) => new Response(echo(String(body)), { status: 502 }),
    )
    void signIn('alex')
    await when(() => stores.errorStore.apiError !== null)
    vi.unstubAllGlobals()
    const [entry] = stores.errorStore.apiError?.values() ?? []
    const shown = `${entry?.message} ${inspect(maskSecrets(entry?.error))}`
    expect(entry?.message).toContain('alex')
    expect([PASSWORD, stores.loginStore.zs].filter(secret => shown.includes(secret))).toEqual([])
  })

  it('signs in by a code that is entered on a phone', async () => {
    await startTestApplication(service.url, { flags: { LOGIN_METHOD: 'PIN_LOGIN' } })
    await stores.loginStore.userLogin()
    expect(stores.loginStore.verificationUri).toBe(`${service.url}/link`)
    const enterCode = async (username: string) => {
      const body = new URLSearchParams({ code: stores.loginStore.userCode.toLowerCase(), username, password: PASSWORD })
      return (await fetch(stores.loginStore.verificationUri, { method: 'POST', body })).status
    }
    expect(await enterCode('suspended')).toBe(401)
    expect(await enterCode('robin')).toBe(200)
    await when(() => !stores.loginStore.isAnonymous && !stores.loginStore.isPostLoginProcessing)
    expect(stores.userStore.username).toBe('robin')
  })

  it('shows a new code when the service refuses who entered the last one', async () => {
    await startTestApplication(service.url, { flags: { LOGIN_METHOD: 'PIN_LOGIN' } })
    await stores.loginStore.userLogin()
    const { userCode } = stores.loginStore
    service.addFault({ action: 'ottuser/login', code: '2001', times: 1 })
    const body = new URLSearchParams({ code: userCode, username: 'robin', password: PASSWORD })
    await fetch(stores.loginStore.verificationUri, { method: 'POST', body })
    await when(() => stores.loginStore.userCode !== userCode && stores.errorStore.apiError !== null)
    expect(pendingErrors()).toEqual([['LoginStore.loginPin', '2001']])
    stores.loginStore.loginPinStop()
  })

  it("signs in at the operator's page", async () => {
    await startTestApplication(service.url, { flags: { LOGIN_METHOD: 'EXTERNAL_LOGIN' } })
    const codeVerifier = 'a-verifier-that-nobody-guesses-so-soon-after-all'
    secrets.add(codeVerifier)
    const codeChallenge = createHash('sha256').update(codeVerifier).digest('base64url')
    const redirectUri = 'qel-rn://auth'
    const address = stores.loginStore.prepareOAuthLogin({ codeVerifier, codeChallenge, authUrl: redirectUri })
    // The viewer had to look for the password.
    vi.useFakeTimers({ now: Date.now() + 300_000, toFake: ['Date'] })
    const body = new URLSearchParams({
      ...Object.fromEntries(new URL(address).searchParams),
      username: 'alex',
      password: PASSWORD,
    })
    const reply = await fetch(`${service.url}/oauth/authorize`, { method: 'POST', body, redirect: 'manual' })
    const code = reply.headers.get('location')?.replace('qel-rn://auth?code=', '') ?? ''
    secrets.add(code)
    await stores.loginStore.userLogin({ oauth: { code, redirectUri } })
    expect(stores.userStore.username).toBe('alex')
    secrets.add(stores.loginStore.accessToken)

    // Links from a stranger: after a sign-in, after one that failed, and a day after one was left.
    await stores.loginStore.logoutUser(false)
    const { zs } = stores.loginStore
    const openLink = async () => {
      void stores.loginStore.userLogin({ oauth: { code: 'not-asked-for', redirectUri } })
      await when(() => stores.errorStore.apiError !== null)
      stores.errorStore.clearAllApiError()
      return countCalls('POST /oauth/token')
    }
    const prepare = () => stores.loginStore.prepareOAuthLogin({ codeVerifier, codeChallenge, authUrl: redirectUri })
    expect(await openLink()).toBe(1)
    prepare()
    expect([await openLink(), await openLink()]).toEqual([2, 2])
    prepare()
    vi.setSystemTime(Date.now() + 86_400_000)
    expect([await openLink(), stores.loginStore.zs]).toEqual([2, zs])
    vi.useRealTimers()
  })

  it('signs an operator’s box in by itself', async () => {
    const { analyticsEvents } = await startTestApplication(service.url, { macLan: DEMO_BOX_MAC })
    expect(stores.loginStore).toMatchObject({ isAnonymous: false, isSilentLogin: true })
    expect(stores.userStore.username).toBe('alex')
    expect(stores.transactionStore.subscriptionIds).toEqual(['1001', '1011'])
    expect(['entitlement/list', 'favorite/list', 'householdquota/get'].map(countCalls)).toEqual([1, 1, 1])
    expect(analyticsEvents).toContainEqual(expect.objectContaining({ eventType: 'USER_LOGIN' }))
  })

  it('asks again for a box whose question got lost, and for none that the operator doesn’t know', async () => {
    const mend = service.addFault({ action: 'ottuser/loginWithPin', status: 502 })
    await startTestApplication(service.url, { macLan: DEMO_BOX_MAC })
    expect(stores.loginStore).toMatchObject({ isAnonymous: true, isSilentLoginOpen: true })
    mend()
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
    const stop = repeatSilentLogin()
    await vi.advanceTimersByTimeAsync(6000)
    vi.useRealTimers()
    await when(() => !stores.loginStore.isSilentLoginOpen)
    stop()
    expect(stores.userStore.username).toBe('alex')

    await startTestApplication(service.url, { macLan: '02:00:5E:10:00:99' })
    expect(stores.loginStore).toMatchObject({ isAnonymous: true, isSilentLoginOpen: false })
  })

  it.each(['android', 'other'])(
    'lets an operator’s customer choose a service, on the platform "%s"',
    async platform => {
      await startTestApplication(service.url, { platform, flags: { LOGIN_FORM_TYPE: 'SSO' } })
      await signIn('operator-hasty')
      expect(stores.loginStore.isAnonymous).toBe(true)
      expect(stores.servicesStore.servicesList).toEqual([{ id: 'LUMO-CABIN', name: 'Cabin' }])
      secrets.add(String(stores.loginStore.jwtToken?.jwt))
      // The first token is refused: the operator's sign-in is repeated without the viewer.
      await stores.servicesStore.selectService('LUMO-CABIN')
      expect(stores.servicesStore.service?.name).toBe('Cabin')
      expect(stores.userStore.username).toBe('billed')
      expect(countCalls('POST /operator/token')).toBe(2)
      secrets.add(String(stores.loginStore.jwtToken?.jwt))
    },
  )

  it("doesn't take a service for chosen when the operator's token is gone", async () => {
    await startTestApplication(service.url, { flags: { LOGIN_FORM_TYPE: 'SSO' } })
    void stores.servicesStore.selectService('LUMO-HOME')
    await when(() => stores.errorStore.apiError !== null)
    expect(pendingErrors()).toEqual([['ServicesStore.selectService', 500]])
  })
})

describe('an expired session', () => {
  it('is renewed once for requests that fail early, late or wait for it, and all are answered', async () => {
    const { readStorage } = await startTestApplication(service.url)
    await signIn('alex')
    const { zs } = stores.loginStore
    service.expireSessions()
    const lateFailure = holdReply('household/action/get')
    const newSession = holdReply('startSession')
    const late = firstValue(getHousehold())
    const early = [whoAmI(), whoAmI(), whoAmI()]
    await newSession.isHeld
    const duringRenewal = whoAmI()
    newSession.release()
    expect(await Promise.all([...early, duringRenewal])).toEqual(['alex', 'alex', 'alex', 'alex'])
    lateFailure.release()
    expect((await late)?.id).toBe(701)
    expect(countCalls('apptoken/startSession')).toBe(1)
    expect(stores.loginStore.zs).not.toBe(zs)
    expect(readStorage().zs).toBe(stores.loginStore.zs)
    expect(QeLConfig('zs')).toBe(stores.loginStore.zs)
  })

  it('is renewed again for a request that outlasts two sessions', async () => {
    await startTestApplication(service.url)
    await signIn('alex')
    service.expireSessions()
    const lateFailure = holdReply('household/action/get')
    const late = firstValue(getHousehold())
    expect(await whoAmI()).toBe('alex')
    service.expireSessions()
    lateFailure.release()
    expect((await late)?.id).toBe(701)
  })

  it.each([
    ['is cut off', { drop: true }],
    ['meets a broken gateway', { status: 502 }],
    ['meets a general error', { code: '1' }],
    ['gets no anonymous session to begin with', { action: 'ottuser/anonymousLogin', code: '1' }],
  ])('keeps nobody waiting when its renewal %s, and tries again', async (_, fault) => {
    await startTestApplication(service.url)
    await signIn('alex')
    service.expireSessions()
    const restore = service.addFault({ action: 'apptoken/startSession', ...fault })
    const answers = await Promise.allSettled([whoAmI(), whoAmI(), firstValue(getHousehold())])
    expect(answers.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected'])
    expect(stores.loginStore.isAnonymous).toBe(false)
    restore()
    expect(await whoAmI()).toBe('alex')
  })

  it('keeps nobody waiting when its renewal gets no answer', async () => {
    await startTestApplication(service.url)
    await signIn('alex')
    service.expireSessions()
    const anonymousSession = holdReply('anonymousLogin')
    holdReply('startSession')
    const answer = whoAmI()
    await anonymousSession.isHeld
    qelUpdateConfig({ requestTimeout: 1 })
    anonymousSession.release()
    await expect(answer).rejects.toMatchObject({ code: 'client::request-network-error' })
    expect(stores.loginStore.isAnonymous).toBe(false)
  })

  it('is renewed for a viewer who hasn’t signed in', async () => {
    await startTestApplication(service.url)
    service.expireSessions()
    expect(await stores.loginStore.ssoResetPassword('alex@lumo.example')).toMatchObject({ code: '0' })
    expect(await whoAmI()).toBe('Guest')
    expect(countCalls('ottuser/anonymousLogin')).toBe(2)
    expect(stores.loginStore.zs).toBe(QeLConfig('zs'))
  })

  it('lets a sign-in succeed while the anonymous session is renewed', async () => {
    await startTestApplication(service.url)
    const anonymousZs = stores.loginStore.zs
    const login = holdReply('ottuser/action/login')
    const renewal = holdReply('anonymousLogin')
    const signedIn = signIn('alex')
    await login.isHeld
    service.expireSessions(anonymousZs)
    const anonymousCall = whoAmI()
    await renewal.isHeld
    login.release()
    await when(() => stores.loginStore.isPostLoginProcessing)
    renewal.release()
    await expect(anonymousCall).rejects.toMatchObject({ code: '500016' })
    await signedIn
    expect(await whoAmI()).toBe('alex')
  })

  it('fails the caller, and tells the viewer, when the replay finds the new session expired too', async () => {
    await startTestApplication(service.url)
    await signIn('alex')
    service.addFault({ action: 'householddevice/add', code: '500016', times: 2 })
    await expect(stores.deviceStore.addDevice()).rejects.toBeUndefined()
    const [entry] = stores.errorStore.apiError?.values() ?? []
    expect(entry).toMatchObject({ actionName: 'DeviceStore.addDevice', code: '500016' })
    await entry?.onRetry()
    expect(stores.deviceStore.householdDevice?.udid).toBe('test-device')
  })

  it("doesn't replay one viewer's request as the next viewer", async () => {
    await startTestApplication(service.url)
    await signIn('alex')
    service.addFault({ action: 'ottuser/updateDynamicData', code: '500016', times: 1 })
    const lateFailure = holdReply('updateDynamicData')
    const written = firstValue(updateDynamicData({ key: 'age_threshold', value: '18' }))
    await lateFailure.isHeld
    await stores.loginStore.logoutUser(false)
    await signIn('busy')
    lateFailure.release()
    await expect(written).rejects.toMatchObject({ code: '500016' })
    expect(await stores.userStore.getActualFromDynamicData('age_threshold')).toBeUndefined()
    expect(countCalls('apptoken/startSession')).toBe(0)
  })

  it.each([
    ['lost', () => null],
    ['cut', (text: string) => text.slice(0, -9)],
    ['another', (text: string) => text.replace(/"value":"[^"]*"/, '"value":"damaged"')],
    ['no text', (text: string) => text.replace(/"value":"[^"]*"/, '"value":{}')],
  ])('is opened anew with the credentials when its stored token is %s', async (_, damage) => {
    const storage = createMemoryStorage()
    const { restart } = await startTestApplication(service.url, { storage })
    await signIn('alex')
    const stored = damage(storage.getItem('vordal_zs') ?? '')
    if (stored === null) storage.removeItem('vordal_zs')
    else storage.setItem('vordal_zs', stored)
    await restart()
    expect(stores.loginStore.isAnonymous).toBe(false)
    expect(stores.userStore.username).toBe('alex')
    expect(countCalls('ottuser/login')).toBe(1)
  })

  it.each([
    { action: 'ottuser/get', delayMs: 0 },
    { action: 'ottuser/get', delayMs: 100, status: 502 },
  ])('ends in an anonymous boot when it was stored and cannot be renewed, also with %j', async fault => {
    const { restart } = await startTestApplication(service.url)
    await signIn('ended')
    service.expireSessions()
    service.addFault(fault)
    await Promise.allSettled([restart()])
    await when(() => stores.appStore.isReady)
    expect(stores.loginStore).toMatchObject({ isAnonymous: true, isPostLoginProcessing: false })
    expect(stores.userStore.userData).toBeUndefined()
    expect(stores.errorStore.apiError).toBeNull()
  })

  it('leaves no failed start behind when the viewer’s record comes to nothing while they are signed out', async () => {
    const { restart } = await startTestApplication(service.url)
    await signIn('ended')
    service.expireSessions()
    service.addFault({ action: 'ottuser/get', status: 502 })
    const viewer = holdReply('ottuser/action/get')
    const start = restart()
    await viewer.isHeld
    await when(() => stores.loginStore.isAnonymous)
    const nextSession = holdReply('anonymousLogin')
    await nextSession.isHeld
    viewer.release()
    await expect(start).rejects.toBeUndefined()
    nextSession.release()
    await when(() => stores.appStore.isReady)
    expect(stores.errorStore.apiError).toBeNull()
  })

  it('signs the viewer out when the service refuses to renew it', async () => {
    const { readStorage } = await startTestApplication(service.url)
    await signIn('ended')
    service.expireSessions()
    const storeCall = stores.deviceStore.getDeviceList()
    const answers = await Promise.allSettled([whoAmI(), whoAmI()])
    expect(answers.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
    await when(() => stores.loginStore.isAnonymous)
    await expect(storeCall).rejects.toBeUndefined()
    await when(() => stores.loginStore.isAnonymous && stores.loginStore.zs !== '')
    expect(await whoAmI()).toBe('Guest')
    expect(readStorage().zs).toBeUndefined()
    expect(stores.errorStore.apiError).toBeNull()
  })
})

describe('the household', () => {
  it('has no room until the viewer removes a device', async () => {
    await startTestApplication(service.url)
    await signIn('full')
    expect(stores.deviceStore).toMatchObject({
      deviceLimitExceeded: true,
      householdTotalCount: 3,
      totalStreamingDevices: 1,
    })
    expect(stores.deviceStore.householdList.map(({ name }) => name)).toEqual([
      'Living room',
      "Robin's tablet",
      'Android phone',
    ])
    expect(await stores.deviceStore.removeHouseholdDevice('demo-phone', true)).toEqual({ success: true })
    expect(stores.deviceStore.deviceLimitExceeded).toBe(false)
    expect(stores.deviceStore.householdDevice?.udid).toBe('test-device')
  })

  it('takes the place of a device that another one has just removed', async () => {
    await startTestApplication(service.url)
    await signIn('full')
    const viewer = [...service.state.users.values()].find(({ username }) => username === 'full')
    viewer?.household?.devices.delete('demo-phone')
    expect(await stores.deviceStore.removeHouseholdDevice('demo-phone', true)).toEqual({ success: true })
    expect(stores.deviceStore.householdDevice?.udid).toBe('test-device')
  })

  it('may remove devices only every so often', async () => {
    await startTestApplication(service.url)
    await signIn('full-locked')
    expect(await stores.deviceStore.removeHouseholdDevice('demo-phone')).toMatchObject({
      success: false,
      error: { code: '1014' },
    })
    expect(stores.deviceStore.deviceLimitExceeded).toBe(true)
  })

  it('keeps a device on the list that the service did not remove', async () => {
    await startTestApplication(service.url)
    await signIn('alex')
    await stores.deviceStore.getDeviceList()
    service.addFault({ action: 'householddevice/delete', status: 200, body: { result: false } })
    void stores.deviceStore.removeHouseholdDevice('demo-phone')
    await when(() => stores.errorStore.apiError !== null)
    expect(stores.deviceStore.householdList).toHaveLength(4)
    expect(stores.toastStore.list.at(-1)).toMatchObject({ label: 'removeHouseholdDevice', status: 0 })
  })

  it.each<Omit<Fault, 'action'>>([{ drop: true }, { status: 502 }, { code: '1' }])(
    'stays signed in when the question for this device meets %j at the start',
    async fault => {
      const { readStorage, restart } = await startTestApplication(service.url)
      await signIn('alex')
      const mend = service.addFault({ action: 'householddevice/get', ...fault })
      await restart()
      expect(stores.loginStore).toMatchObject({ isAnonymous: false, isPostLoginProcessing: false })
      expect(readStorage().zs).toBe(stores.loginStore.zs)
      expect(service.state.households.get(701)?.devices.has('test-device')).toBe(true)
      mend()
      await stores.missingLoads.retryAll()
      expect(stores.deviceStore.householdDevice?.udid).toBe('test-device')
    },
  )

  it.each([
    { action: 'householddevice/get', code: '50027' },
    { action: 'ottuser/get', code: '500015' },
  ])('signs a box out that is no longer part of the household: $action answers $code', async fault => {
    const { restart } = await startTestApplication(service.url)
    await signIn('alex')
    service.addFault(fault)
    await restart().catch(() => {})
    await when(() => stores.appStore.isReady)
    expect(stores.loginStore).toMatchObject({ isAnonymous: true, isPostLoginProcessing: false })
    expect(stores.errorStore.apiError).toBeNull()
    expect([stores.loginStore.takeSessionEnd(), stores.loginStore.takeSessionEnd()]).toEqual([true, false])
  })

  it('starts with the viewer of the last time while that part of the service gives no answer', async () => {
    const { restart } = await startTestApplication(service.url)
    const alex = [...service.state.users.values()].find(({ username }) => username === 'alex')
    alex?.dynamicData.set('age_threshold', '12')
    await signIn('alex')
    const { id, householdId } = stores.userStore.userData ?? {}
    const mend = service.addFault({ action: 'ottuser/get', status: 502 })
    await restart()
    expect(stores.appStore.isReady).toBe(true)
    expect(stores.loginStore.isAnonymous).toBe(false)
    expect(stores.userStore.userData).toMatchObject({ id, householdId })
    expect(stores.userStore.username).toBeUndefined()
    expect(getAgeLimit()).toBe(12)
    mend()
    await stores.missingLoads.retryAll()
    expect(stores.userStore.username).toBe('alex')
  })

  it('keeps the age limit that the service has lost, also over a start in an outage', async () => {
    const { restart } = await startTestApplication(service.url)
    const alex = [...service.state.users.values()].find(({ username }) => username === 'alex')
    alex?.dynamicData.set('age_threshold', '12')
    await signIn('alex')
    alex?.dynamicData.clear()
    await stores.userStore.loadUserData()
    const mend = service.addFault({ action: 'ottuser/get', status: 502 })
    await restart()
    mend()
    alex?.dynamicData.set('display_language', 'en')
    await stores.missingLoads.retryAll()
    expect(stores.userStore.username).toBe('alex')
    expect(getAgeLimit()).toBe(12)
  })

  it('takes a box back that the household had removed, when somebody signs in there again', async () => {
    await startTestApplication(service.url)
    service.addFault({ action: 'householddevice/get', code: '50027', times: 1 })
    await signIn('alex')
    expect(stores.loginStore.isAnonymous).toBe(false)
    expect(stores.deviceStore.householdDevice?.udid).toBe('test-device')
  })

  it('watches on while the billing service is down, and gets its rights back later', async () => {
    const { restart } = await startTestApplication(service.url)
    await signIn('nightowl')
    const { subscriptionIds } = stores.transactionStore
    const mend = ['subscription/list', 'entitlement/list', 'householdpaymentmethod/list'].map(action =>
      service.addFault({ action, status: 500 }),
    )
    await restart()
    expect(stores.appStore.isReady).toBe(true)
    expect(stores.errorStore.apiError).toBeNull()
    // Then it asks for the same channel lists as before.
    expect(stores.transactionStore).toMatchObject({ isAdultEntitled: false, wasAdultEntitled: true })
    for (const end of mend) end()
    await stores.missingLoads.retryAll()
    expect(stores.transactionStore).toMatchObject({ subscriptionIds, isAdultEntitled: true })
  })

  it.each([
    { action: 'householddevice/add', code: '1', isThere: () => stores.deviceStore.householdDevice !== undefined },
    { action: 'categorytree/get', code: '1', isThere: () => stores.appStore.rootStore !== undefined },
    { action: 'ottuser/get', code: '1', isThere: () => stores.userStore.userData !== undefined },
    { action: 'favorite/list', code: '1', isThere: () => !stores.missingLoads.isMissing('favourites') },
  ])('takes a viewer in although $action fails once, and makes up for it', async ({ action, code, isThere }) => {
    await startTestApplication(service.url)
    onTestFinished(addMiddleware(createReadRepeater()))
    service.addFault({ action, code, times: 1 })
    await signIn('alex')
    expect(stores.loginStore.isAnonymous).toBe(false)
    expect(stores.errorStore.apiError).toBeNull()
    await stores.missingLoads.retryAll()
    expect(isThere()).toBe(true)
  })

  it('signs out of a device that the operator doesn’t allow', async () => {
    await startTestApplication(service.url)
    void signIn('unsupported')
    await when(() => stores.errorStore.apiError !== null)
    expect(pendingErrors()).toEqual([['DeviceStore.addDevice', '1002']])
    expect(stores.loginStore.isAnonymous).toBe(true)
  })

  it('is told to move to this application first', async () => {
    await startTestApplication(service.url, { flags: { USER_MIGRATION_CHECK: true } })
    void signIn('unmoved')
    await when(() => stores.errorStore.apiError !== null)
    expect([...(stores.errorStore.apiError?.values() ?? [])][0]?.message).toBe('Household not migrated')
    expect(stores.loginStore.userMigrationUri).toBeTruthy()
  })

  it("has no room for this device, even when its device list can't be loaded", async () => {
    await startTestApplication(service.url)
    service.addFault({ action: 'householddevice/list', drop: true })
    const signedIn = signIn('full')
    await when(() => stores.errorStore.apiError !== null)
    stores.errorStore.clearAllApiError()
    await signedIn
    expect(stores.deviceStore.deviceLimitExceeded).toBe(true)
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
    const purchase = { productType: 'ppv', productId: 2001, contentId: 210, accessToken: stores.loginStore.accessToken }
    expect(await paymentClientPost(3001, { purchase })).toMatchObject(expected)
  })

  it("pays once the operator's token is renewed, when the first has run out", async () => {
    await startTestApplication(service.url, { flags: { LOGIN_FORM_TYPE: 'SSO' } })
    await signIn('operator-hasty')
    await stores.servicesStore.selectService('LUMO-CABIN')
    const pay = () => {
      const { accessToken } = stores.loginStore
      secrets.add(accessToken)
      return paymentClientPost(3001, {
        purchase: { productType: 'ppv', productId: 2001, contentId: 210, accessToken },
      })
    }
    vi.useFakeTimers({ now: Date.now() + 120_000, toFake: ['Date'] })
    expect(await pay()).toEqual({ state: 'ERROR', code: '999002' })
    await stores.loginStore.updateAccessToken()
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
    const { zs } = stores.loginStore
    await stores.loginStore.logoutUser(revoke)
    await vi.waitFor(() => expect(service.state.sessions.has(zs)).toBe(false))
    expect(service.state.signIns.appTokens.size).toBe(0)
    expect(household?.devices.has('test-device')).toBe(!revoke)
    expect(viewerKeys(readStorage())).toEqual([])
    expect(stores.loginStore).toMatchObject({ isAnonymous: true, accessToken: '', zs: QeLConfig('zs') })
    expect(stores.userStore).toMatchObject({ userData: undefined, customerType: '' })
    expect(stores.deviceStore).toMatchObject({ householdList: [], householdDevice: undefined })
    await restart()
    expect(await whoAmI()).toBe('Guest')
  })

  it.each([
    ['the application token', 'apptoken/action/add'],
    ['the household', 'householddevice/action/get'],
  ])('wins over a sign-in that still waits for %s', async (_, address) => {
    const { readStorage } = await startTestApplication(service.url)
    const reply = holdReply(address)
    const signedIn = signIn('alex')
    await reply.isHeld
    await stores.loginStore.logoutUser(false)
    reply.release()
    await signedIn
    expect(viewerKeys(readStorage())).toEqual([])
    expect(stores.loginStore).toMatchObject({ isAnonymous: true, isPostLoginProcessing: false, zs: QeLConfig('zs') })
    expect(await whoAmI()).toBe('Guest')
    expect(stores.errorStore.innerApiError).toBeNull()
  })

  it('ends a session that was being renewed meanwhile', async () => {
    await startTestApplication(service.url)
    await signIn('alex')
    service.expireSessions()
    const renewal = holdReply('startSession')
    const call = whoAmI()
    await renewal.isHeld
    await stores.loginStore.logoutUser(false)
    renewal.release()
    await expect(call).rejects.toMatchObject({ code: '500016' })
    const viewers = () => [...service.state.sessions.values()].filter(({ user, expiry }) => user.household && expiry)
    await vi.waitFor(() => expect(viewers()).toEqual([]))
    expect(await whoAmI()).toBe('Guest')
  })

  it("drops the operator's token when its renewal comes too late", async () => {
    const { readStorage } = await startTestApplication(service.url, { flags: { LOGIN_FORM_TYPE: 'SSO' } })
    await signIn('operator-hasty')
    await stores.servicesStore.selectService('LUMO-CABIN')
    const reply = holdReply('ssoadapterprofile')
    vi.useFakeTimers({ now: Date.now() + 120_000, toFake: ['Date'] })
    const renewed = stores.loginStore.updateAccessToken()
    vi.useRealTimers()
    await stores.loginStore.logoutUser(false)
    reply.release()
    await renewed
    expect(viewerKeys(readStorage())).toEqual([])
    expect(stores.loginStore.accessToken).toBe('')
  })

  it('leaves nothing behind without a network either', async () => {
    const { readStorage } = await startTestApplication(service.url, { flags: { LOGIN_FORM_TYPE: 'SSO' } })
    await signIn('operator')
    await stores.servicesStore.selectService('LUMO-HOME')
    service.addFault({ drop: true })
    void stores.loginStore.logoutUser()
    await when(() => stores.errorStore.apiError !== null)
    expect(viewerKeys(readStorage())).toEqual([])
    expect(QeLConfig('zs')).toBeUndefined()
    expect(stores.userStore.userData).toBeUndefined()
    expect(stores.servicesStore).toMatchObject({ servicesList: [], service: undefined, servicesListService: undefined })
  })
})

it('no secret of all this was written anywhere', () => {
  const text = written.join('\n')
  expect(text.length).toBeGreaterThan(10_000)
  expect(secrets.size).toBeGreaterThan(50)
  expect([...secrets].filter(secret => text.includes(secret))).toEqual([])
})
