import { action, actionBound, observable, observableRef, runInAction } from 'mobx'
import { Subject } from 'rxjs'
import type { RevudaOTTUser } from '../../../service-client'
import { type Stores, stores } from '../../container'
import { LoginType, PerformanceEventArgs, UserLoginEventArgs } from '../../foundation/analytics/events'
import { KEPT_MS } from '../../foundation/cache/cacheKeys'
import { getCacheValue, setCacheValue, vordalGetLocalCache } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { QelError } from '../../foundation/errors/QelError'
import { authParameters, buildSignInAddress, type PreparedSignIn } from '../../foundation/flags/authParameters'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { MigrateOperation, sendMigrationEvent } from '../../foundation/migration/sendMigrationEvent'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { SERVICE_LIST_ERROR } from '../services/ServicesListService'
import { getActualAccessToken } from './accessToken'
import { checkMigrationStatus } from './checkMigrationStatus'
import { endSession } from './endSession'
import { anonymousUserLogin } from './flows/anonymousUserLogin'
import { jwtTokenLogin } from './flows/jwtTokenLogin'
import { loginByPin } from './flows/loginByPin'
import { oAuthLogin } from './flows/oAuthLogin'
import { silentLogin } from './flows/silentLogin'
import { usernamePasswordLogin } from './flows/usernamePasswordLogin'
import { getFormatedMacAddress } from './getFormatedMacAddress'
import { getNewZs } from './getNewZs'
import { LOGIN_FORM_TYPE, LOGIN_METHOD, makeKey } from './loginMethods'
import type { OperatorToken } from './operatorToken'
import { type AccessTokenLogin, type Credentials, userLogin } from './ottUser'
import { postLogin } from './postLogin'
import { signInSettings } from './signInSettings'
import { type SignMethod, signingCertificate } from './signingCertificate'
import { brelouserResetPassword } from './ssoAdapter'
import { readCredentials, readOperatorToken, storeCredentials, storeOperatorToken } from './storedCredentials'

export interface LoginRequest {
  /** From the redirect of the operator's sign-in page. */
  oauth?: { code: string; redirectUri: string }
  form?: Credentials
}

/** Long enough to find a password. A code that comes later was asked for by somebody else. */
export const CODE_VERIFIER_MS = 600_000

const endProcessing = (_error: unknown, store: LoginStore) => store.errorHandlerCallback()
const SIGN_IN = { type: ErrorPriority.high, skipRetry: true, callback: endProcessing }

/** The session with the operator's service, and all sign-in methods. */
export class LoginStore {
  static moduleName = 'LoginStore'
  /** The platform's signer, where it has one. */
  static certificateSignMethod?: SignMethod

  /** The session token. Requests read its copy in `QeLConfig`. */
  @observable accessor zs = ''
  /** The pairing code, and the address where the viewer enters it. */
  @observable accessor userCode = ''
  @observable accessor verificationUri = ''
  @observable accessor isAnonymous = true
  /** The operator's access token; empty when the sign-in method has none. */
  @observable accessor accessToken = ''
  @observableRef accessor jwtToken: OperatorToken | undefined
  /** A silent login has succeeded since the application started. */
  @observable accessor isSilentLogin = false
  /** The service has yet to say whether it knows the device: `repeatSilentLogin` asks again. */
  @observable accessor isSilentLoginOpen = false
  /** The migration page for a household that hasn't been migrated yet. */
  @observable accessor userMigrationUri: string | undefined
  @observable accessor isPostLoginProcessing = false

  /** Read once by the home page. */
  firstSTBAppliedSettings = false
  isUserMigrationBlock = false
  /** The service has ended the viewer's session, and nobody has told them yet. */
  isSessionEnded = false
  stbMigrationDone = false
  isLoginBySSOProcessing = false
  /** Emits to stop the polling of the running pairing. */
  sessionSubject = new Subject<void>()
  /** The operator credentials, kept in memory only until the viewer has chosen a service. */
  username?: string
  password?: string

  readonly loginFlowMap = new Map<string, (request: LoginRequest) => unknown>([
    [makeKey(LOGIN_METHOD.PIN_LOGIN), () => this.loginPin()],
    [makeKey(LOGIN_METHOD.EXTERNAL_LOGIN), request => this.loginOAuthUser(request)],
    [makeKey(LOGIN_METHOD.LOGIN_FORM), request => this.loginByOttUsernameAndPassword(request)],
    [makeKey(LOGIN_METHOD.LOGIN_FORM, LOGIN_FORM_TYPE.SSO), request => this.loginBySSOUsernameAndPassword(request)],
  ])

  #signOut?: Promise<void>
  #isDisposed = false
  readonly #viewer = new LatestCall()

  get appStore(): Stores['appStore'] {
    return stores.appStore
  }

  get dmsStore(): Stores['dmsStore'] {
    return stores.dmsStore
  }

  /** The operator allows login events, and the household isn't over its device limit. */
  get deviceLoginEventsAllowed() {
    const { allowDeviceUserActionEvents } = this.dmsStore.dms?.analytics?.events ?? {}
    return Boolean(allowDeviceUserActionEvents) && !stores.deviceStore.deviceLimitExceeded
  }

  /** Nothing to prepare: the other stores are read when they are needed. */
  async init() {}

  /** Runs the sign-in method that the flags select; returns undefined when they select none. */
  @action userLogin(request: LoginRequest = {}) {
    const method = featureEnabler.variation('LOGIN_METHOD')
    const formType = featureEnabler.variation('LOGIN_FORM_TYPE')
    return this.loginFlowMap.get(makeKey(method, formType))?.(request)
  }

  /** The address of the operator's sign-in page. The caller makes the PKCE pair. */
  @action
  @errorHandling()
  prepareOAuthLogin({ codeVerifier, ...prepared }: PreparedSignIn & { codeVerifier: string }) {
    setCacheValue('codeVerifier', codeVerifier, CODE_VERIFIER_MS)
    return buildSignInAddress(prepared)
  }

  @actionBound
  @errorHandling(SIGN_IN)
  async loginOAuthUser({ oauth }: LoginRequest) {
    if (!oauth) return
    const login = this.loginRecord()
    const codeVerifier = await getCacheValue<string>('codeVerifier', '')
    // Anyone can make a link with a code. It would sign this viewer in to the account of whoever made it.
    if (!codeVerifier) throw new QelError('This device has asked for no sign-in code')
    // It is good for one code, whatever becomes of it.
    await vordalGetLocalCache().removeItem('codeVerifier')
    const { zs, accessToken, userData } = await oAuthLogin({ ...oauth, codeVerifier }, login)
    await this.postLogin(zs, accessToken, userData)
    this.sendLoginEvent(LoginType.externalLogin)
    return zs
  }

  /** Starts a pairing by code. Resolves once the first code is set; polling continues in the background. */
  @actionBound
  @errorHandling(SIGN_IN)
  async loginPin() {
    this.loginPinStop()
    const { partnerId, udid } = this.loginRecord()
    await new Promise<void>((resolve, reject) => {
      let isShown = false
      loginByPin(partnerId, udid, this.sessionSubject, this.setPinData).subscribe({
        next: login => {
          isShown = true
          resolve()
          if (login !== false) void this.completePairing({ login })
        },
        // Replacing an expired code failed after this call had resolved: a new call retries and reports the error.
        error: error => {
          this.setPinData('', '')
          if (isShown) void this.loginPin()
          else reject(error)
        },
        complete: resolve,
      })
    })
  }

  loginPinStop() {
    this.sessionSubject.next()
    this.sessionSubject.complete()
    this.sessionSubject = new Subject()
  }

  @actionBound setPinData(userCode: string, verificationUri: string) {
    this.userCode = userCode
    this.verificationUri = verificationUri
  }

  @actionBound
  @errorHandling(SIGN_IN)
  async loginByOttUsernameAndPassword({ form }: LoginRequest) {
    if (!form) {
      console.warn('Params for OTT login is not defined!')
      return
    }
    const { udid } = stores.appParamsStore.currentDevice
    const reply = await firstValue(userLogin({ ...form, partnerId: this.loginRecord().partnerId, udid }))
    await this.postLogin(assertPresence(reply?.loginSession?.zs))
    this.sendLoginEvent(LoginType.internalLogin)
    return this.zs
  }

  /** Gets the operator's token and the viewer's services, of which they choose one. */
  @actionBound
  @errorHandling({ type: ErrorPriority.high, skipRetry: true })
  async loginBySSOUsernameAndPassword({ form }: LoginRequest, skipServices = false) {
    if (!form) {
      console.warn('Params for SSO login is not defined!')
      return
    }
    const { udid } = stores.appParamsStore.currentDevice
    if (!udid || this.isLoginBySSOProcessing) return
    this.isLoginBySSOProcessing = true
    try {
      return await this.signInAtOperator(form, udid, skipServices)
    } finally {
      this.isLoginBySSOProcessing = false
    }
  }

  /** Signs in at the operator again, while the viewer is still choosing a service. */
  async refreshJwtToken() {
    const { username, password } = this
    return username && password ? this.loginBySSOUsernameAndPassword({ form: { username, password } }, true) : undefined
  }

  /** False without an operator token. */
  @action async loginByJwtToken(serviceId: string) {
    const jwt = this.jwtToken?.jwt
    if (!jwt) return false
    const login = this.loginRecord()
    const { brandId, udid } = stores.appParamsStore.currentDevice
    const { zs, userData } = await jwtTokenLogin(login, jwt, assertPresence(brandId), assertPresence(udid), serviceId)
    await this.postLogin(zs, jwt, userData)
    this.sendLoginEvent(LoginType.externalLogin)
    return true
  }

  /** Refreshes the operator's token if it has expired. */
  async updateAccessToken() {
    const { jwt, refreshToken } = this.jwtToken ?? {}
    if (!jwt || !refreshToken) return
    const pair = await getActualAccessToken(this.loginRecord().partnerId, jwt, refreshToken)
    // The viewer may have signed out meanwhile.
    if (this.jwtToken?.refreshToken !== refreshToken) return
    runInAction(() => {
      this.accessToken = pair.accessToken
    })
    this.setJwtToken({ jwt: pair.accessToken, refreshToken: pair.refreshToken })
  }

  @actionBound async loginAnonymousUser(
    { dmsSetting, udid, featureEnabledOptions }: Partial<ApplicationParameters> = stores.appParamsStore.params,
  ) {
    await this.appStore.clearAllCache()
    this.resetStore()
    const zs = await anonymousUserLogin({ ...assertPresence(dmsSetting) })
    this.toggleAnonymous(true)
    this.setZs(zs)
    qelUpdateConfig({ zs, customerType: undefined })
    // An anonymous token isn't stored: the next start opens a new session.
    this.setCredentials('', '', '')
    stores.servicesStore.init(zs)
    if (this.dmsStore.dms?.launchDarkly && featureEnabledOptions)
      await featureEnabler.updateUser({ key: udid, name: 'anonymous', anonymous: true })
  }

  /** Signs in by the device's identity. False when the operator doesn't know the device, no value when nobody has said. */
  @actionBound
  @errorHandling({ ...SIGN_IN, type: ErrorPriority.low })
  async loginSilentUser() {
    const { silentLoginParams } = stores.appParamsStore.params
    const { silentLoginSettings, isSTBMigrationOperation, stbMigrationUrl } = this.dmsStore.dms ?? {}
    const isOffered = silentLoginParams && silentLoginSettings?.structure && !stores.deviceStore.isDeviceRefused
    this.setSilentLoginOpen(Boolean(isOffered))
    if (!isOffered) return false
    const isSameViewer = this.watchViewer()
    const login = await silentLogin(this.loginRecord(), silentLoginSettings, silentLoginParams)
    if (!isSameViewer()) {
      // Somebody has signed in by hand meanwhile.
      if (login) qelUpdateConfig({ zs: this.zs })
      return false
    }
    if (!login) {
      this.setSilentLoginOpen(false)
      if (isSTBMigrationOperation && !(await this.getSTBMigrationFlag()))
        void sendMigrationEvent(MigrateOperation.UNSUCCESSFULL_SILENT_LOGIN, {
          stbMigrationUrl,
          mac: getFormatedMacAddress(silentLoginParams.macLan),
          isSTBMigrationOperation,
        })
      return false
    }
    runInAction(() => {
      this.isSilentLogin = true
    })
    await this.timePostLogin(login.zs)
    this.setSilentLoginOpen(false)
    this.sendLoginEvent(LoginType.silentLogin)
    return true
  }

  /** The last step of every sign-in: stores the credentials and loads the viewer's data. */
  postLogin(zs: string, accessToken = '', user?: RevudaOTTUser) {
    return postLogin(this, zs, accessToken, user)
  }

  /** Sets `isUserMigrationBlock`, and imports the settings of the replaced box once. */
  checkMigrationStatus() {
    return checkMigrationStatus(this)
  }

  async getSTBMigrationFlag() {
    return Boolean(await getCacheValue<boolean>('STB_MIGRATION_DONE', true))
  }

  async setSTBMigrationFlag() {
    this.firstSTBAppliedSettings = true
    const { stbMigrationUrl, isSTBMigrationOperation } = this.dmsStore.dms ?? {}
    const mac = getFormatedMacAddress(stores.appParamsStore.params.silentLoginParams?.macLan)
    void sendMigrationEvent(MigrateOperation.SETTINGS_APPLIED, { stbMigrationUrl, mac, isSTBMigrationOperation })
    setCacheValue('STB_MIGRATION_DONE', true, KEPT_MS)
  }

  /**
   * Ends the viewer's session and reboots anonymously. `revoke` also removes this device from the household.
   * A call during a running sign-out joins it.
   */
  @actionBound
  @errorHandling()
  async logoutUser(revoke = true, clearRoute = true) {
    if (this.#signOut) return this.#signOut
    this.#signOut = endSession(this, { revoke, clearRoute })
    try {
      await this.#signOut
    } finally {
      // Cleared before the reboot, which may itself sign out.
      this.#signOut = undefined
    }
    await this.appStore.rebootApp()
  }

  /** Whether to tell the viewer why they are back at the start. True once. */
  takeSessionEnd() {
    const isEnded = this.isSessionEnded
    this.isSessionEnded = false
    return isEnded
  }

  /** Opens a new session with the stored app token. Undefined when the reply has no token. */
  getNewZs() {
    return getNewZs(this)
  }

  async getCredentials() {
    const jwtToken = await readOperatorToken()
    runInAction(() => {
      this.jwtToken = jwtToken
    })
    this.stbMigrationDone = await this.getSTBMigrationFlag()
    return readCredentials()
  }

  setCredentials(zs: string, appTokenId: string, appTokenHash: string, jwt = '', refreshToken = '') {
    storeCredentials({ zs, appTokenId, appTokenHash })
    this.setJWTCredentials(jwt, refreshToken)
  }

  setJWTCredentials(jwt = '', refreshToken = '') {
    storeOperatorToken(jwt, refreshToken)
  }

  @action toggleAnonymous(isAnonymous: boolean) {
    this.isAnonymous = isAnonymous
  }

  @action setZs(zs: string) {
    this.zs = zs
  }

  @action setPostLoginProcessing(isProcessing: boolean) {
    this.isPostLoginProcessing = isProcessing
  }

  /** The returned function is true until the next sign-in or sign-out. */
  watchViewer() {
    const isSameViewer = this.#viewer.watch()
    return () => isSameViewer() && !this.#isDisposed
  }

  /** Switches to the new viewer's session and drops the operator's password. Returns `watchViewer()`. */
  @action beginPostLogin(zs: string, accessToken: string) {
    this.isSessionEnded = false
    this.isPostLoginProcessing = true
    this.username = ''
    this.password = ''
    this.zs = zs
    this.accessToken = accessToken
    this.#viewer.dropPending()
    return this.watchViewer()
  }

  /** Restores the previous session token after a failed sign-in. */
  @action restorePreviousSession(zs: string) {
    this.#viewer.dropPending()
    this.isPostLoginProcessing = false
    this.zs = zs
    this.accessToken = ''
    qelUpdateConfig({ zs })
  }

  @action forgetViewer() {
    this.#viewer.dropPending()
    this.resetStore()
    this.setJWTCredentials()
    this.isPostLoginProcessing = false
    this.isAnonymous = true
    this.zs = ''
    this.accessToken = ''
    this.username = ''
    this.password = ''
  }

  @action blockMigration(migrationUri?: string) {
    this.isUserMigrationBlock = true
    this.userMigrationUri = migrationUri
  }

  /** Asks the operator to send a new password. */
  @action
  @errorHandling({ type: ErrorPriority.low, skipRetry: true })
  async ssoResetPassword(email: string) {
    return brelouserResetPassword(email, this.loginRecord().partnerId)
  }

  @actionBound resetStore() {
    this.userCode = ''
    this.verificationUri = ''
    this.jwtToken = undefined
    stores.deviceStore.resetStore()
    stores.userStore.resetStore()
  }

  /** For a store that is being replaced: stops the pairing, and keeps its requests from renewing or ending a session. */
  dispose() {
    this.loginPinStop()
    this.#isDisposed = true
  }

  @actionBound errorHandlerCallback() {
    this.isPostLoginProcessing = false
  }

  sendLoginEvent(type?: LoginType, isRenewal = false) {
    if (this.deviceLoginEventsAllowed) this.appStore.qelAnalytics.send(new UserLoginEventArgs(type, isRenewal))
  }

  /** Runs when the viewer has entered the code, after `loginPin` has resolved. */
  @errorHandling({ ...SIGN_IN, aliasMethod: 'loginPin' })
  private async completePairing(pairing: { login?: AccessTokenLogin | Error }) {
    const { login } = pairing
    if (login instanceof Error) {
      // The code is used up: show a new one, and leave a retry of this call nothing to do.
      pairing.login = undefined
      void this.loginPin()
      throw login
    }
    if (!login) return
    this.loginPinStop()
    qelUpdateConfig({ zs: login.zs })
    await this.timePostLogin(login.zs, login.accessToken)
    this.sendLoginEvent(LoginType.pinCode)
  }

  private async signInAtOperator(form: Credentials, udid: string, skipServices: boolean) {
    const { servicesStore } = stores
    const { username, password } = form
    // The default is applied here because the signature must cover it.
    const { BreloAuthServiceParam = signInSettings().USERNAME_PASSWORD_SERVICE_URL } = authParameters()
    const signature = await this.signLogin(form, udid, BreloAuthServiceParam)
    const { token } = await usernamePasswordLogin({ username, password, udid, BreloAuthServiceParam, ...signature })
    this.username = username
    this.password = password
    this.setJwtToken(token)
    if (!skipServices) await servicesStore.fetchServicesListPage(token.jwt)
    if (servicesStore.servicesList.length === 0) throw new QelError(SERVICE_LIST_ERROR, 500)
    return { token }
  }

  @action private setSilentLoginOpen(isOpen: boolean) {
    this.isSilentLoginOpen = isOpen
  }

  private async timePostLogin(zs: string, accessToken?: string) {
    const start = Date.now()
    await this.postLogin(zs, accessToken)
    if (this.dmsStore.dms?.analytics?.events?.loginSuccesses)
      this.appStore.qelAnalytics.send(
        new PerformanceEventArgs({ metric: 'Login Success', value: (Date.now() - start) / 1000 }),
      )
  }

  private loginRecord() {
    const { dmsSetting, udid } = stores.appParamsStore.params
    return { partnerId: assertPresence(dmsSetting).partnerId, udid }
  }

  /** No signature in browsers, which can't protect a key, or when the operator has configured none. */
  private async signLogin(form: Credentials, udid: string, serviceParam?: string) {
    const { CKEY: privateKey, clientId } = this.dmsStore.dms ?? {}
    if (stores.appParamsStore.params.dmsSetting?.platform === 'other' || !privateKey || !clientId) return undefined
    const { signedString, signatureTimestamp } = await signingCertificate({
      ...form,
      privateKey,
      serviceParam,
      udid,
      clientId,
      signMethod: LoginStore.certificateSignMethod,
    })
    return { digSign: signedString, clientId, currentDate: signatureTimestamp }
  }

  private setJwtToken(token: OperatorToken) {
    runInAction(() => {
      this.jwtToken = token
    })
    this.setJWTCredentials(token.jwt, token.refreshToken)
  }
}
