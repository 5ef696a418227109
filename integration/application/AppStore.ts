import { action, actionBound, computed, observable, observableRef, runInAction } from 'mobx'
import { getNow } from '../../service-client/core/serviceTime'
import { clearFilePrices } from '../account/commerce/filePrices'
import { clearChannelCache } from '../catalogue/caches/channelCache'
import { clearEpgCacheDays, setEpgLimitCache } from '../catalogue/caches/epgCache'
import { clearFavoriteCache } from '../catalogue/caches/favoriteCache'
import type { MergedCategory } from '../catalogue/categories/MergedCategory'
import { stores } from '../container'
import { isSessionStorageSupported } from '../foundation/browser/isSessionStorageSupported'
import type { CacheService } from '../foundation/cache/CacheService'
import { CACHING_PREFIX, LS_ROOT_CATEGORY_ID } from '../foundation/cache/cacheKeys'
import { getCacheValue, vordalGetLocalCache, vordalSetCacheService } from '../foundation/cache/localCache'
import { zoneDecorator } from '../foundation/client/debugNetwork'
import { qelSetConfig } from '../foundation/client/QeLConfig'
import { QuotaStatusEnum } from '../foundation/constants/household'
import { DebugMenuStore } from '../foundation/developerMenu/DebugMenuStore'
import { clearDebugDataStorage, mergeConfigs } from '../foundation/developerMenu/debugConfiguration'
import { asyncSentryLogger } from '../foundation/diagnostics/asyncSentryLogger'
import { DEFAULT_SERVER_TIMEOUT, type DmsRecord } from '../foundation/dms/toDmsRecord'
import { assertPresence } from '../foundation/errors/assertPresence'
import { ErrorPriority } from '../foundation/errors/ErrorStore'
import { errorHandling } from '../foundation/errors/errorHandling'
import { HouseholdMigrationErrorMessage } from '../foundation/errors/QelError'
import { featureEnabler } from '../foundation/flags/featureEnabler'
import type { ApplicationParameters } from '../foundation/parameters/ApplicationParameters'
import { isOpenableAddress, isWebAddress } from '../foundation/utils/addresses'
import { LatestCall } from '../foundation/utils/LatestCall'
import { RailStoreV2 } from '../pages/rails/RailStoreV2'
import type { RootStore } from '../pages/tree/RootStore'
import { type ChannelStatsStore, channelStats } from '../viewing/channels/ChannelStatsStore'
import { EpgStore } from '../viewing/guide/EpgStore'
import { bootApp, bootAppOffline, loadMissingChannels } from './boot/bootApp'
import { checkActualCache } from './boot/checkActualCache'
import { configureClient } from './boot/configureClient'
import { createCategoryTree, createRootStore, lastCreateCategoryTree } from './boot/createCategoryTree'
import { readCachedLogo } from './boot/loadCustomerLogo'
import { loadWhenSignedIn } from './boot/loadWhenSignedIn'
import { setupDMS } from './boot/setupDMS'
import { setupFlags } from './boot/setupFlags'
import { startAnalytics } from './boot/startAnalytics'
import { findPreloadStores } from './maintenance/findStores'
import { preloadAfterLoad } from './maintenance/preload'
import { reInitTotalNpvrRail, reInitWidget, resetWidgets } from './maintenance/resetWidgets'
import { recalculateInterestsIfDue } from './maintenance/suggestedRecalculation'
import type { TopShelfStore } from './topShelf/TopShelfStore'

const RECALCULATION_DELAY_MS = 60_000
const ROUTE_KEY = 'applicationRoute'

/** Boots the integration layer, keeps it current, and is the screens' one way into it. */
export class AppStore {
  static moduleName = 'AppStore'

  readonly errorStore = stores.errorStore
  readonly missingLoads = stores.missingLoads
  readonly favoriteRepository = stores.favoriteRepository
  readonly cookieStore = stores.cookiesStoreFacade
  readonly concurrencyStore = stores.concurrencyStoreFacade
  readonly loginStore = stores.loginStoreFacade
  readonly deviceStore = stores.deviceStoreFacade
  readonly servicesStore = stores.servicesStoreFacade
  readonly recordRepository = stores.recordRepositoryFacade
  readonly toastStore = stores.toastStoreFacade
  readonly parentalPinStoreDepreciated = stores.parentalPinStoreFacadeDepreciated
  readonly parentalPinStore = stores.parentalPinStoreFacade
  readonly playoutStoreV2 = stores.playoutStoreFacade
  readonly keyboardStore = stores.keyboardStore
  readonly localizationStore = stores.localizationStoreFacade
  readonly gridPageStoreV2 = stores.gridPageStoreFacade
  readonly transactionStore = stores.transactionStoreFacade
  readonly exponeaStore = stores.exponeaStore
  readonly qelAnalytics = stores.analytics
  readonly appParamsStore = stores.appParamsStore
  readonly dmsStore = stores.dmsStore
  readonly lastWatchedLinear = stores.lastWatchedLinearStore
  readonly userStore = stores.userStore

  /** True between the end of a complete boot and the start of the next. */
  @observable accessor isReady = false
  @observable accessor isForceUpdate = false
  @observable accessor forcedUpdateURL = ''
  @observable accessor _applicationRoute: string | undefined
  @observableRef accessor cookiePopupDetails: { loadExternalCookiePopup?: boolean; externalPopupUrl?: string } = {}
  @observableRef accessor categoryTree: MergedCategory | undefined
  /** Replaced by every boot, sign-in and reload of the tree: read it at each use. */
  @observableRef accessor rootStore: RootStore | undefined
  @observableRef accessor topShelfStore: TopShelfStore | undefined
  @observableRef accessor debugMenuStore: DebugMenuStore | undefined
  @observable accessor staticAssetsUrl: string | undefined
  /** A data URL, or "". */
  @observable accessor customerLogo: string | undefined
  @observableRef accessor channelStats: ChannelStatsStore | undefined

  suggestedRecalculationTimeout?: ReturnType<typeof setTimeout>
  /** Stops the last boot's wait for a sign-in. */
  disposer?: () => void

  #stopAnalyticsWait?: () => void
  #runningInit?: Promise<string | undefined>
  #runningBoot?: Promise<string | undefined>
  readonly #boots = new LatestCall()
  readonly #treeLoads = new LatestCall()

  /** Empty before `init`. */
  @computed get params() {
    return this.appParamsStore.params
  }

  @computed get dms() {
    return this.dmsStore.dms
  }

  get primeTime() {
    return EpgStore.primeTime
  }

  @computed get apiError() {
    return this.errorStore.apiError
  }

  @computed get apiErrorRetrying() {
    return this.errorStore.isRetrying
  }

  get applicationRoute() {
    return isSessionStorageSupported() ? (sessionStorage.getItem(ROUTE_KEY) ?? undefined) : this._applicationRoute
  }

  /** The PIN store in force. */
  get _vordalParentalPinStore() {
    return this.params.useParentalPinStoreDepreciated ? this.parentalPinStoreDepreciated : this.parentalPinStore
  }

  /** A boot is under way. It loads the languages, the page tree and the viewer's lists after any sign-in of its own. */
  get isBooting() {
    return this.#runningBoot !== undefined
  }

  /** Until the service answers, the texts of the last start have to do. Call it before `init`. */
  async restoreTexts(cacheService: CacheService) {
    vordalSetCacheService(cacheService)
    await stores.localizationStore.restoreTexts()
  }

  /** Resolves with the session token, or with nothing for a forced update. A call during another joins that one. */
  @action
  @errorHandling({ type: ErrorPriority.high })
  @zoneDecorator(() => 'appStore.init')
  async init(params: ApplicationParameters): Promise<string | undefined> {
    if (this.#runningInit) {
      // The first caller's entry reports a failure; `undefined` keeps this call from adding another.
      return this.#runningInit.catch(() => Promise.reject(undefined))
    }
    this.#runningInit = this.start(params)
    try {
      return await this.#runningInit
    } finally {
      this.#runningInit = undefined
    }
  }

  /**
   * A boot can cause the next one, as when the stored session has ended and the viewer is signed out. So the next
   * can't wait for it: it overtakes, and the older call ends as the newer does.
   */
  @actionBound
  @asyncSentryLogger('AppBoot')
  async boot(params: ApplicationParameters, update = false, dms = this.dms): Promise<string | undefined> {
    const isLatest = this.#boots.begin()
    const running = this.runBoot(params, update, dms, isLatest)
    this.#runningBoot = running
    try {
      const zs = await running
      if (isLatest()) return zs
    } catch (error) {
      if (isLatest()) throw error
    } finally {
      if (this.#runningBoot === running) this.#runningBoot = undefined
    }
    await this.#runningBoot?.catch(() => {})
    return this.isReady ? this.loginStore.zs : Promise.reject(undefined)
  }

  /** With `update`, the client keeps its session token and language. */
  @action
  @errorHandling({ type: ErrorPriority.high })
  async rebootApp(update = false): Promise<string | undefined> {
    this.isReady = false
    await this.clearAllCache()
    return this.boot({ ...this.params } as ApplicationParameters, update)
  }

  async clearAllCache() {
    await vordalGetLocalCache().removeAllBySubPrefix(CACHING_PREFIX)
    clearFilePrices()
    clearEpgCacheDays()
    await clearFavoriteCache()
    clearChannelCache()
  }

  @errorHandling({ type: ErrorPriority.high })
  async returnFromSleep() {
    const isCheckDue = featureEnabler.variation('USER_MIGRATION_CHECK') && this.dms?.isBGMigrationCheckNeeded
    if (isCheckDue && !this.loginStore.isAnonymous) {
      await this.userStore.loadUserData()
      await this.checkMigration()
    }
    await this.transactionStore.loadMainSubscriptions()
  }

  /** Builds all page stores anew. With `keepTree`, from the tree at hand unless the service has another. */
  @action
  @errorHandling({ type: ErrorPriority.high, reads: true })
  reloadCategoryTree(keepTree = false) {
    return this.reloadPages(keepTree)
  }

  /** `reloadCategoryTree` for those who deal with a failure themselves. */
  async reloadPages(keepTree = false) {
    const before = this.rootStore
    await this.clearAllCache()
    try {
      await this.reloadTree(keepTree)
    } finally {
      // Also when the service has failed: the old pages may be another viewer's.
      if (this.categoryTree && this.rootStore === before) this.installRoot(createRootStore(this.categoryTree).rootStore)
    }
  }

  /** With `keepTree`, changes nothing while the service serves the tree at hand. */
  async reloadTree(keepTree = true) {
    const isLatest = this.#treeLoads.begin()
    const tree = await createCategoryTree(assertPresence(this.dms), this.params, keepTree ? this.categoryTree?.id : 0)
    if (!tree) return
    await this.clearAllCache()
    if (isLatest()) this.installRoot(tree.rootStore, tree.categoryTree)
    else tree.rootStore.dispose()
  }

  @action
  @errorHandling({ type: ErrorPriority.low })
  async refreshData() {
    const periodMs = featureEnabler.variation('refresh_data_ttl')
    if (periodMs && getNow() - lastCreateCategoryTree > periodMs) await this.reloadTree(true)
  }

  @errorHandling({ type: ErrorPriority.low })
  @zoneDecorator(() => 'preloadAfterLoad')
  async preloadAfterLoad(subtypes?: readonly string[]) {
    if (!featureEnabler.variation('PERFORMANCE_PRELOAD_AFTER_LOAD') || this.loginStore.isAnonymous) return
    await preloadAfterLoad(this.params, assertPresence(this.dms), this.rootStore?.children, subtypes)
  }

  /**
   * After a purchase or a cancellation: every rail loads again when it is next shown. The channels of guide and zapper
   * follow the household's rights by themselves.
   */
  @action async resetWidgets() {
    if (!this.rootStore?.children.length) return
    await this.clearAllCache()
    await this.reInitSearchRail()
    runInAction(() => resetWidgets(this.rootStore?.children, [], ['widget']))
  }

  /** For channels that the operator has added, that have come late, or that the household has just got a plan for. */
  async reloadChannelLists() {
    const { children, zapper } = this.rootStore ?? {}
    const guides = findPreloadStores(children, ['epg']).filter(store => store instanceof EpgStore)
    await Promise.all([zapper?.reloadTvChannels(), ...guides.map(guide => guide.reloadTvChannels())])
  }

  @action async resetBookmarkDependentWidgets() {
    resetWidgets(this.rootStore?.children, ['cw', 'suggested'], [])
  }

  @action reInitRecommendations() {
    return reInitWidget(this.rootStore?.children, ['suggested'], [])
  }

  @action reInitEpg() {
    return reInitWidget(this.rootStore?.children, ['epg'], [])
  }

  @action async reInitSearchRail() {
    const rail = this.rootStore?.search?.railStore
    if (rail) await reInitWidget([rail], ['collection'], [])
  }

  @actionBound async reInitRecordings() {
    // The series page below an episode lists its recordings, too.
    this.rootStore?.detailsStore.clearCache()
    await reInitTotalNpvrRail(this.rootStore?.children)
    await reInitWidget(this.rootStore?.children, ['npvr'], [], ({ type }) => type === 'widget')
  }

  @action saveApplicationRoute(route: string) {
    if (isSessionStorageSupported()) sessionStorage.setItem(ROUTE_KEY, route)
    else this._applicationRoute = route
    return route
  }

  @action clearApplicationRoute() {
    if (isSessionStorageSupported()) sessionStorage.removeItem(ROUTE_KEY)
    else this._applicationRoute = undefined
  }

  @action
  @errorHandling({ type: ErrorPriority.low })
  async suggestedRecalculation(force = false) {
    if (!this.loginStore.isAnonymous) await recalculateInterestsIfDue(assertPresence(this.dms), force)
  }

  async loadUserChannelStats() {
    const userId = this.userStore.userData?.id
    if (!userId) return
    await channelStats.loadChannelStats(userId)
    runInAction(() => {
      this.channelStats = channelStats
    })
  }

  async getExponeaUiData(bannerType: string, page: string) {
    await this.exponeaStore.init(bannerType, page)
    return this.exponeaStore.isReady ? this.exponeaStore.bannerData : null
  }

  @action setCookiePopupData() {
    const { useExternalPopup, externalPopupScriptUrl: url } = this.dms?.gdpr ?? {}
    const externalPopupUrl = url && !isWebAddress(url) ? undefined : url
    this.cookiePopupDetails = {
      loadExternalCookiePopup: Boolean(useExternalPopup && externalPopupUrl),
      externalPopupUrl,
    }
  }

  clearApiError(id: number) {
    return this.errorStore.clearApiError(id)
  }

  clearAllApiError() {
    return this.errorStore.clearAllApiError()
  }

  /** Ends the timer and the reactions of the last boot. */
  reset() {
    clearTimeout(this.suggestedRecalculationTimeout)
    this.disposer?.()
    this.#stopAnalyticsWait?.()
  }

  @action private async start(params: ApplicationParameters) {
    const { cacheService, debugMenu, designParams, dmsSetting, deviceAttributes } = params
    this.appParamsStore.params = params
    this.isReady = false
    EpgStore.epgScreenLength = designParams.epgScreenLength
    RailStoreV2.defaultSizeIndex = designParams.defaultSizeIndex
    setEpgLimitCache(featureEnabler.variation('epgCacheChannelPerDay', 0))
    vordalSetCacheService(cacheService)

    await (debugMenu ? mergeConfigs(params) : clearDebugDataStorage(cacheService))
    // Before anything else is read from the cache.
    await checkActualCache(cacheService, dmsSetting.partnerId, dmsSetting.endpoint, params.release)
    DebugMenuStore.customRootID = (await getCacheValue<number>(LS_ROOT_CATEGORY_ID, 0)) ?? 0
    const cachedLogo = await readCachedLogo()
    runInAction(() => {
      this.customerLogo = cachedLogo
      if (debugMenu) this.debugMenuStore = new DebugMenuStore(dmsSetting.applicationName)
    })

    qelSetConfig({
      endpointUrl: dmsSetting.endpoint,
      clientTag: dmsSetting.clientTag,
      brandId: deviceAttributes.brandId,
      isDebug: debugMenu,
      requestTimeout: DEFAULT_SERVER_TIMEOUT * 1000,
    })
    const dms = await setupDMS(params)
    this.clearAllApiError()
    await setupFlags(params, dms)
    return this.boot(params, false, dms)
  }

  @action private async runBoot(
    params: ApplicationParameters,
    update: boolean,
    givenDms: DmsRecord | undefined,
    isLatest: () => boolean,
  ) {
    this.appParamsStore.params = params
    this.isReady = false
    this.reset()
    this.missingLoads.dropAll()
    this.#treeLoads.dropPending()
    const dms = assertPresence(givenDms)
    if (!featureEnabler.variation('FEATURE_nPVR'))
      stores.recordRepository.setQuotaStatus(QuotaStatusEnum.NpvrServiceNotAllowed)
    configureClient(params, dms, update)
    this.dmsStore.dms = dms
    this.setCookiePopupData()
    this._vordalParentalPinStore.init()
    if (this.stopsForUpdate(dms)) return undefined

    const initAnalytics = () => {
      if (isLatest()) this.#stopAnalyticsWait = startAnalytics(params, dms)
    }
    const booted = await (params.isOffline ? bootAppOffline(params) : bootApp(params, dms, initAnalytics))
    if (!isLatest()) return void booted.rootStore.dispose()
    runInAction(() => {
      this.rootStore?.dispose()
      this.rootStore = booted.rootStore
      this.categoryTree = booted.categoryTree
      this.topShelfStore = booted.topShelfStore
      this.customerLogo = booted.customerLogo
      this.staticAssetsUrl = dms.staticAssetsUrl
    })
    this.suggestedRecalculationTimeout = setTimeout(() => this.suggestedRecalculation(), RECALCULATION_DELAY_MS)
    this.disposer = loadWhenSignedIn()

    stores.transactionStore.checkAllowingOnPurchase()
    await this.checkMigration()
    runInAction(() => {
      if (isLatest()) this.isReady = true
    })
    return this.loginStore.zs
  }

  private stopsForUpdate({ isForceUpdate, forcedUpdateURLObject }: DmsRecord) {
    const key = featureEnabler.variation('forcedUpdateKey')
    const url = isForceUpdate && key ? forcedUpdateURLObject?.[key] : undefined
    if (typeof url !== 'string' || !url) return false
    this.isForceUpdate = true
    this.forcedUpdateURL = isOpenableAddress(url) ? url : ''
    return true
  }

  private async checkMigration() {
    await stores.loginStore.checkMigrationStatus()
    if (stores.loginStore.isUserMigrationBlock) throw new Error(HouseholdMigrationErrorMessage)
    // The check may have brought another language over from the earlier box, which drops the channels.
    await loadMissingChannels()
  }

  @action private installRoot(rootStore: RootStore, categoryTree = this.categoryTree) {
    this.rootStore?.dispose()
    this.rootStore = rootStore
    this.categoryTree = categoryTree
    void rootStore.assetDetailsPages.init(assertPresence(this.dms))
  }
}
