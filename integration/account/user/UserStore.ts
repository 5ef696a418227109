import { action, actionBound, computed, observable, observableRef, runInAction } from 'mobx'
import type { RevudaOTTUser } from '../../../service-client'
import { setEpgLimitCache } from '../../catalogue/caches/epgCache'
import { type Stores, stores } from '../../container'
import { KEPT_MS } from '../../foundation/cache/cacheKeys'
import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { qelUpdateConfig } from '../../foundation/client/QeLConfig'
import { HouseholdDeviceGetErrorCodeEnum } from '../../foundation/constants/errorCodes'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { codeOf } from '../../foundation/errors/codeOf'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { hasFailedAfterRenewal } from '../../foundation/errors/expiredSession'
import { QelError } from '../../foundation/errors/QelError'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { awaitBriefly } from '../../foundation/loads/awaitBriefly'
import { toast } from '../../foundation/toasts/toast'
import { RequestOrder } from '../../foundation/utils/RequestOrder'
import { getUser } from '../session/ottUser'
import { areCredentialsRefused } from '../session/storedCredentials'
import { loadViewerData } from '../session/viewerData'
import { keepViewer, readEarlierSettings, readKeptViewer, restoreLostSettings, toUser } from './keptViewer'
import { keepAgeLimit } from './locks'

/** How long a start waits for the service's answer about a user whom the device remembers. */
const KNOWN_USER_WAIT_MS = 10_000

/** Also when a session that the credentials have just opened is none: every later start would end like this one. */
const isSignedOut = (error: unknown) =>
  areCredentialsRefused(error) ||
  (codeOf(error) === HouseholdDeviceGetErrorCodeEnum.InvalidZs && hasFailedAfterRenewal(error))

/** The signed-in user, their dynamic data and their video quality settings. */
export class UserStore {
  static moduleName = 'UserStore'

  @observableRef accessor userData: RevudaOTTUser | undefined
  /** Some of their settings are only what the device has remembered. */
  hasKeptSettings = false
  /** Megabits per second; 0 is "Auto", the best quality. */
  @observable accessor userBitrate: number | undefined
  @observable accessor dataSavingMode = false
  @observable accessor customerType = ''
  /** A user has been loaded in this run. */
  @observable accessor isReady = false
  /** "UHD", "HD" or another name of the operator's. */
  @observable accessor multiCastQuality: string | undefined

  readonly #users = new RequestOrder()

  get appParametersStore(): Stores['appParamsStore'] {
    return stores.appParamsStore
  }

  get dmsStore(): Stores['dmsStore'] {
    return stores.dmsStore
  }

  get deviceStore(): Stores['deviceStore'] {
    return stores.deviceStore
  }

  get recordRepository(): Stores['recordRepository'] {
    return stores.recordRepository
  }

  @computed get username() {
    return this.userData?.username
  }

  /** Nothing to prepare: the other stores are read when they are needed. */
  async init() {}

  /** At boot: restores the stored session, or opens a new one. An expired one is renewed by the first request. */
  async setupUser() {
    const { details } = await this.openSession()
    await details
  }

  /** `setupUser` for a caller that has something to do until the viewer's `details` are there, too. */
  async openSession(): Promise<{ details?: Promise<void> }> {
    const { loginStore } = stores
    const { zs, appTokenId } = await loginStore.getCredentials()
    if (!zs && !appTokenId) {
      await loginStore.loginAnonymousUser()
      if (loginStore.isAnonymous) await loginStore.loginSilentUser()
      return {}
    }
    loginStore.setPostLoginProcessing(true)
    loginStore.toggleAnonymous(false)
    loginStore.setZs(zs)
    qelUpdateConfig({ zs })
    try {
      // The token was damaged or lost, but the credentials are still there.
      if (!zs) assertPresence(await loginStore.getNewZs())
      return await this.loadStoredViewer()
    } catch (error) {
      // After a success the boot clears the flag, when it ends.
      loginStore.setPostLoginProcessing(false)
      if (isSignedOut(error)) {
        loginStore.isSessionEnded = true
        await loginStore.logoutUser(false)
      }
      throw error
    }
  }

  /**
   * Takes the given user, or fetches the current one. False when there is none.
   * @param isKept The device has remembered the given one, which says nothing about what the service knows.
   */
  async loadUserData(given?: RevudaOTTUser, { withRecordingSpace = true, isKept = false } = {}) {
    const isCurrent = this.#users.begin()
    const user = given ?? (await firstValue(getUser()))
    if (!user) return false
    const earlier = await readEarlierSettings()
    if (!isCurrent()) return Boolean(this.userData)
    const isIncomplete = restoreLostSettings(user, earlier)
    keepAgeLimit(user, earlier)
    if (!isKept) keepViewer(user, earlier, isIncomplete)
    const customerType = this.getFromDynamicData(DynamicDataTypeEnum.customerType, user) ?? ''
    runInAction(() => {
      this.customerType = customerType
    })
    qelUpdateConfig({ customerType })
    await this.getMultiCastQuality(user)
    if (!isCurrent()) return Boolean(this.userData)
    runInAction(() => {
      this.userData = user
    })
    this.hasKeptSettings = isKept || isIncomplete
    if (withRecordingSpace) await this.loadRecordingSpace()
    runInAction(() => {
      this.isReady = true
    })
    return true
  }

  getFromDynamicData(key: `${DynamicDataTypeEnum}` | (string & {}), user = this.userData): string | undefined {
    return user?.dynamicData?.[key]?.value
  }

  /** Fetches the user again first. */
  async getActualFromDynamicData(key: `${DynamicDataTypeEnum}` | (string & {})) {
    await this.loadUserData()
    return this.getFromDynamicData(key)
  }

  /** Sets `multiCastQuality` from the household's bandwidth, else from the chosen bitrate. */
  async getMultiCastQuality(user?: RevudaOTTUser) {
    const bandwidth = this.getFromDynamicData(DynamicDataTypeEnum.householdBandwidth, user)
    const { dms, highestBitrate } = this.dmsStore
    const table = dms?.bitrateLimitationManagement.localVqSettings
    if (!bandwidth && !table) return
    const quality = bandwidth || (await this.findQuality(table ?? {}, highestBitrate))
    runInAction(() => {
      this.multiCastQuality = quality
    })
  }

  /** Identifies the user to the feature-flag service. False while nobody is signed in. */
  async updateLaunchdarklyUser() {
    const { udid, featureEnabledOptions } = this.appParametersStore.params
    if (!this.userData || !this.dmsStore.dms?.launchDarkly || !featureEnabledOptions) return false
    const { username, email } = this.userData
    await featureEnabler.updateUser(
      { anonymous: false, name: username, key: String(udid) },
      { consumerEmail: email || username },
    )
    setEpgLimitCache(featureEnabler.variation('epgCacheChannelPerDay'))
    return true
  }

  /** A stored bitrate that the operator no longer offers is ignored. */
  async initBitrate() {
    const { dms, videoQualitySettings } = this.dmsStore
    const stored = await getCacheValue<number>('userBitrate', 0)
    const isOffered = stored === 0 || videoQualitySettings.some(([, tier]) => tier.top_range_bitrate === stored)
    runInAction(() => {
      if (this.dataSavingMode) this.userBitrate = dms?.bitrateLimitationManagement.bitrateLimit
      else this.userBitrate = isOffered ? (stored ?? undefined) : undefined
    })
  }

  @action
  @errorHandling({ type: ErrorPriority.low })
  @toast('setBitrate')
  async setBitrate(bitrate?: number) {
    this.userBitrate = bitrate
    setCacheValue('userBitrate', bitrate, KEPT_MS)
    await this.getMultiCastQuality(this.userData)
  }

  @action
  @errorHandling({ type: ErrorPriority.low })
  @toast('setDataSavingMode')
  async setDataSavingMode(isOn: boolean) {
    this.dataSavingMode = isOn
    await this.initBitrate()
    setCacheValue('dataSavingMode', isOn, KEPT_MS)
  }

  async initDataSavingMode() {
    const isOn = await getCacheValue<boolean>('dataSavingMode', false)
    runInAction(() => {
      this.dataSavingMode = isOn ?? false
    })
    await this.initBitrate()
  }

  @actionBound resetStore() {
    this.#users.dropPending()
    this.userData = undefined
  }

  @actionBound forgetHousehold() {
    this.customerType = ''
    this.multiCastQuality = undefined
  }

  /** The page tree needs the user, their flags and the languages. The rest is asked for until it is there. */
  private async loadStoredViewer() {
    const isSameViewer = stores.loginStore.watchViewer()
    await Promise.all([loadViewerData('channels'), this.requireUser(), stores.localizationStore.preloadLanguageList()])
    const flags = this.updateLaunchdarklyUser()
    const details = this.loadDetails(flags, isSameViewer)
    details.catch(() => {})
    await flags
    return { details }
  }

  /** Without the user's settings nothing would be locked. Those of the last time will do while nobody tells them. */
  private async requireUser() {
    const isSameViewer = stores.loginStore.watchViewer()
    const kept = await readKeptViewer()
    // The codes that end a session look like those of a part that is away.
    let signOut: unknown
    const load = this.loadUserData(undefined, { withRecordingSpace: false }).catch(error => {
      if (isSignedOut(error)) signOut = error
      throw error
    })
    const isThere = await (kept ? awaitBriefly(load, KNOWN_USER_WAIT_MS, undefined) : load)
    if (signOut) throw signOut
    if (isThere === false) throw new QelError('The service knows no user')
    if (isThere || !kept) return
    // Without an error, which would be told to the viewer: the sign-out starts anew.
    if (!isSameViewer()) return Promise.reject(undefined)
    await this.loadUserData(toUser(kept), { withRecordingSpace: false, isKept: true })
    void loadViewerData('viewer')
  }

  private async loadDetails(flags: Promise<unknown>, isSameViewer: () => boolean) {
    await Promise.all([
      loadViewerData('device'),
      loadViewerData('channel statistics'),
      // The user's own flags tell whether there are recordings.
      flags.then(() => loadViewerData('recording space')),
    ])
    if (!isSameViewer()) throw new Error('The viewer has been signed out')
  }

  /** Nothing to do where the operator has no recordings. The flag may differ from user to user. */
  async loadRecordingSpace() {
    if (featureEnabler.variation('FEATURE_nPVR')) await this.recordRepository.getAvailableSpace()
  }

  private async findQuality(table: Record<string, { top_range_bitrate: number }>, highestBitrate?: number) {
    const names = new Map(
      Object.entries(table).map(([name, tier]) => [
        tier.top_range_bitrate,
        name.toLowerCase() === '4k' ? 'UHD' : name.toUpperCase(),
      ]),
    )
    const stored = await getCacheValue<number>('userBitrate', 0)
    return names.get((stored === 0 ? highestBitrate : stored) ?? -1) ?? 'HD'
  }
}
