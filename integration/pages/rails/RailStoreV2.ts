import { action, computed, observable, observableRef, runInAction, when } from 'mobx'
import { type Observable, Subject, takeUntil } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import type { RevudaAsset } from '../../../service-client/types/assets'
import { assetsToType } from '../../catalogue/assets/assetToType'
import { getMediaAssetsByAssetHistory } from '../../catalogue/assets/getMediaAssetsByAssetHistory'
import type { RailPage } from '../../catalogue/assets/RailPage'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import { CardPlaceholder } from '../../catalogue/entities/CardPlaceholder'
import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { stores } from '../../container'
import { zoneDecorator } from '../../foundation/client/debugNetwork'
import { firstValue } from '../../foundation/client/firstValue'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { nameLoad } from '../../foundation/loads/nameLoad'
import { startOfDay } from '../../foundation/utils/time'
import { DEFAULT_PAGE_SIZE, getItemsInPage, getPageIndexByIndex } from './paging'
import { isEntity, type RailItem, toPlaceholder } from './RailItem'
import { RailWidgetStore } from './RailWidgetStore'
import { endRailLoad, inBackground, LOW_PRIORITY_LOAD } from './railFailures'

export interface RailData {
  /** All items of the rail. */
  items: RailItem[]
  /** Items on all of the service's pages. */
  totalCount: number
  /** The items that this page added. */
  newItems: Entity[]
}

/** The next page is requested when the viewer is this many items from the end of the loaded ones. */
const LOOKAHEAD = 2

/** Additional data that is this young isn't asked for again when its cards first come on screen. */
const FRESH_MS = 30_000

/** How many pages from the screen a page is evicted; 0 turns eviction off. */
const evictionDistance = () => Number(featureEnabler.variation('NUMBER_OF_SAVED_PAGES_IN_RAIL'))

const requestTag = (prefix: string) =>
  function (this: RailWidgetStore, _pageIndex: number) {
    return `${prefix}-${this.name}/${this.id}/${this.subtype}`
  }

/** Base class of all rails: loads items page by page as they come on screen. Subclasses supply the requests. */
export abstract class RailStoreV2 extends RailWidgetStore {
  static moduleName = 'RailStoreV2'
  /** Scales all rail images. Set at start, before any rail is built. */
  static defaultSizeIndex = 1

  @observableRef accessor innerItems: RailItem[] = []
  /** The first load has ended, even if it failed. */
  @observable accessor _isReady = false
  @observable accessor isInitializing = false
  @observable accessor isLoadingState = false
  /** As the service last reported it; survives a reset. */
  @observable accessor totalItemsCount = 0
  /** The operator's limit, lowered to the service's total. */
  @observable accessor variableItemsLimit = this.opcItemsLimit

  /** The highest page requested. */
  lastLoadedDataPageIndex = 0
  visibleItemsIndexes = new Set<number>()
  /** Pages whose entities are present or on their way. */
  loadedDataPageIndexes = new Set<number>()
  loadedAdditionalDataPageIndexes = new Set<number>()
  pageIndexesForPlaceholders = new Set<number>()
  /** When the additional data of a page was last requested with its items, in milliseconds since 1970. */
  private readonly additionalDataTimes = new Map<number, number>()
  /** False for rails that never evict pages. */
  _removeInvisible = true

  /** From before a refresh: they stay on the screen while the new items can't be loaded. */
  @observableRef private accessor earlierItems: RailItem[] = []

  private readonly loadName = nameLoad(`rail "${this.name}"`)

  /** Cancels the running requests at a reset. */
  protected readonly resetSignal = new Subject<void>()
  private resetCount = 0
  private initializedAt = 0
  private pendingAppend: Promise<unknown> | undefined
  private evictionTimer: ReturnType<typeof setTimeout> | undefined

  constructor(node: CategoryNode, parent?: CategoryNode, children: TreeStore[] = []) {
    super(node, parent, children, RailStoreV2.defaultSizeIndex)
  }

  /** Appends one page to `innerItems`, usually with `appendPage`. Gives undefined when a reset cancelled it. */
  abstract getData(pageIndex: number, currentItems: RailItem[]): Promise<RailData | undefined>

  /** Loads what cards show besides the asset itself: bookmarks, prices, current programmes. */
  async getAdditionData(_items: Entity[]): Promise<void> {}

  async restoreAdditionData(pageIndex: number, items: RailItem[]): Promise<void> {
    await this.getAdditionData(getItemsInPage(items, pageIndex).filter(isEntity))
  }

  /** Narrows the request that fetches an evicted page again. */
  getRestoreDataWsql(): string | undefined {
    return undefined
  }

  // `items` and `isReady` are plain getters so that subclasses can override them with computed ones.
  get items(): RailItem[] {
    return this.shownItems
  }

  get isReady() {
    return this._isReady
  }

  @computed get fullyLoaded() {
    return this.variableItemsLimit === this.innerItems.length
  }

  /** No further page will come. Unlike `fullyLoaded`, also when dropped assets keep the rail below its limit. */
  get hasAllItems() {
    return this.fullyLoaded || (this._isReady && !this.isLoadingState && !this.hasMorePages)
  }

  /** The first load has ended without a page. */
  get hasLoadFailed() {
    return this._isReady && this.lastLoadedDataPageIndex === 0
  }

  @computed get isOpcItemsLimitReached() {
    return this.opcItemsLimit <= this.items.length
  }

  @computed get presentShowMore() {
    const isCutShort = this.isOpcItemsLimitReached && this.totalItemsCount > this.opcItemsLimit
    return isCutShort && this.opcPresentShowMore && this.showMoreItem !== undefined
  }

  @computed get isRailEmpty() {
    return this.isReady && this.items.length === 0
  }

  /** How many items the next page may add. */
  get pageSize() {
    return Math.max(0, Math.min(DEFAULT_PAGE_SIZE, this.variableItemsLimit - this.innerItems.length))
  }

  get removeInvisible() {
    return this._removeInvisible && evictionDistance() > 0
  }

  get topShelfStore() {
    return stores.appStore.topShelfStore
  }

  protected get shownItems() {
    return this._isReady && this.innerItems.length === 0 ? this.earlierItems : this.innerItems
  }

  /** The service has pages that were not requested yet. */
  protected get hasMorePages() {
    return this.lastLoadedDataPageIndex * DEFAULT_PAGE_SIZE < this.totalItemsCount
  }

  @action errorHandlerCallback(_error?: unknown) {
    this.isLoadingState = false
    this._isReady = true
  }

  @errorHandling(LOW_PRIORITY_LOAD)
  async init() {
    await this.initialize(() => this.loadWithAdditionalData(1))
  }

  isInitRequired() {
    return !this._isReady
  }

  /** Call when the viewer comes back: a first page that has failed is asked for at once. */
  retryFailedLoad(): Promise<void> {
    return stores.missingLoads.retry(this.loadName)
  }

  /** Resolves when no `init` is running. */
  whenInitialized(): Promise<void> {
    return when(() => !this.isInitializing)
  }

  /** The rail is on the screen, perhaps again after `onInvisible`. */
  onVisible() {}

  /** The rail has left the screen. */
  onInvisible() {
    this.expireAdditionData()
  }

  @action resetStore() {
    this.cancelLoads()
    this.innerItems = []
    this.lastLoadedDataPageIndex = 0
    this.variableItemsLimit = this.opcItemsLimit
    this.loadedDataPageIndexes.clear()
    this.expireAdditionData()
    this._isReady = false
    this.earlierItems = []
  }

  /** A reset for newer items. Where they can't be loaded, the earlier ones return meanwhile. */
  @action resetForRefresh() {
    const items = this.shownItems
    this.resetStore()
    this.earlierItems = items
  }

  /** What is new, was missed or is still rented changes by the day, and a box stays on for weeks. */
  resetIfOutdated() {
    if (this._isReady && this.initializedAt < startOfDay()) this.resetForRefresh()
  }

  override dispose() {
    this.cancelLoads()
    clearTimeout(this.evictionTimer)
    super.dispose()
  }

  @errorHandling({ type: ErrorPriority.low })
  setVisibleIndex(index: number): void | Promise<void> {
    this.visibleItemsIndexes.add(index)
    inBackground(this.recalculateVisiblePageIndex())
  }

  /** With `isDeferred`, pages are evicted only once no item is on screen. */
  setInvisibleIndex(index: number, isDeferred = false) {
    this.visibleItemsIndexes.delete(index)
    if (!this.removeInvisible) return
    const page = getPageIndexByIndex(index)
    const farPages = [page - evictionDistance(), page + evictionDistance()]
    if (!isDeferred) return this.createPlaceHolders(farPages)

    for (const farPage of farPages) this.pageIndexesForPlaceholders.add(farPage)
    if (this.visibleItemsIndexes.size > 0) return
    clearTimeout(this.evictionTimer)
    this.evictionTimer = setTimeout(() => {
      this.createPlaceHolders([...this.pageIndexesForPlaceholders], true)
      this.pageIndexesForPlaceholders.clear()
    }, 0)
  }

  async setFocusedItem(item: Entity) {
    if (this.isTopShelf) await this.topShelfStore?.setAsset(item)
  }

  @action setNewItemsLimit(totalCount: number) {
    this.earlierItems = []
    this.totalItemsCount = totalCount
    this.variableItemsLimit = Math.min(this.variableItemsLimit, totalCount)
  }

  async recalculateVisiblePageIndex() {
    if (this.visibleItemsIndexes.size === 0 || this.earlierItems.length > 0) return
    const largest = Math.max(...this.visibleItemsIndexes)
    const firstUnrequested = this.lastLoadedDataPageIndex + 1
    const wanted = this.getWantedPage(largest + LOOKAHEAD)
    if (wanted >= firstUnrequested && this.canLoadData(wanted)) {
      // A grid lets the viewer jump over pages. They are needed too, or later items would take their positions.
      for (let page = firstUnrequested; page <= wanted; page++) inBackground(this.loadWithAdditionalData(page))
      return
    }
    const top = getPageIndexByIndex(largest)
    const bottom = getPageIndexByIndex(Math.min(...this.visibleItemsIndexes))
    for (const page of [bottom, top]) {
      const isFresh = getNow() - (this.additionalDataTimes.get(page) ?? 0) < FRESH_MS
      if (isFresh) this.loadedAdditionalDataPageIndexes.add(page)
      else inBackground(this.loadAdditionalData(page))
    }
    for (const page of [top, bottom]) inBackground(this.restoreData(page))
  }

  canLoadData(pageIndex: number) {
    return !this.fullyLoaded && pageIndex > this.lastLoadedDataPageIndex && this.pageSize > 0
  }

  /** Without a count, loads up to the rail's limit or the service's last page. */
  async loadDataPaginated(pageCount = Number.POSITIVE_INFINITY) {
    for (let page = 1; page <= pageCount; page++) {
      if (!(await this.loadData(page)) || !this.hasMorePages) return
    }
  }

  /** Doesn't wait for the additional data, which is asked for until it is there. */
  async loadWithAdditionalData(pageIndex: number) {
    const isCurrent = this.untilReset()
    const newItems = await this.loadData(pageIndex)
    if (!newItems) return
    for (const item of newItems) {
      const page = getPageIndexByIndex(this.innerItems.indexOf(item))
      this.additionalDataTimes.set(page, getNow())
    }
    void stores.missingLoads.keep(
      `${this.loadName} additional data ${pageIndex}`,
      async () => isCurrent() && (await this.getAdditionData(newItems)),
    )
  }

  /** Gives the added entities, or undefined when the load was refused, cancelled or failed. */
  @zoneDecorator(requestTag('railLoadData'))
  @errorHandling(LOW_PRIORITY_LOAD)
  async loadData(pageIndex: number, wantedCount = 0): Promise<Entity[] | undefined> {
    if (!this.canLoadData(pageIndex)) return undefined
    const isCurrent = this.untilReset()
    const data = await this.loadPage(pageIndex)
    if (!data) return undefined

    const { totalCount, newItems } = data
    const missing = (wantedCount || DEFAULT_PAGE_SIZE) - newItems.length
    if (missing <= 0 || pageIndex * DEFAULT_PAGE_SIZE >= totalCount || !isCurrent()) return newItems
    return [...newItems, ...((await this.loadData(pageIndex + 1, missing)) ?? [])]
  }

  canLoadAdditionalData(pageIndex: number) {
    return !this.loadedAdditionalDataPageIndexes.has(pageIndex)
  }

  @zoneDecorator(requestTag('railLoadAdditionalData'))
  async loadAdditionalData(pageIndex: number) {
    if (!this.canLoadAdditionalData(pageIndex)) return false
    this.loadedAdditionalDataPageIndexes.add(pageIndex)
    await this.requestAdditionalData(pageIndex)
    return true
  }

  /** Pages get their additional data again when they next come on screen. */
  expireAdditionData() {
    this.loadedAdditionalDataPageIndexes.clear()
    this.additionalDataTimes.clear()
  }

  /** Evicts pages. Without `force`, a page with an item on screen stays. */
  @action createPlaceHolders(pageIndexes: number[], force = false) {
    const visiblePages = [...this.visibleItemsIndexes].map(index => getPageIndexByIndex(index))
    for (const page of pageIndexes) {
      if (!force && visiblePages.includes(page)) continue
      this.loadedDataPageIndexes.delete(page)
      if (getItemsInPage(this.innerItems, page).some(isEntity))
        this.replaceInPage(page, item => (isEntity(item) ? toPlaceholder(item) : item))
    }
  }

  /** Fetches an evicted page again. False when the page isn't evicted. */
  async restoreData(pageIndex: number): Promise<false | undefined> {
    if (this.loadedDataPageIndexes.has(pageIndex) || !this.removeInvisible) return false
    this.loadedDataPageIndexes.add(pageIndex)
    const evicted = getItemsInPage(this.innerItems, pageIndex).flatMap(item =>
      item instanceof CardPlaceholder ? item.data : [],
    )
    if (evicted.length === 0) return undefined

    const isCurrent = this.untilReset()
    const reply = await this.request(getMediaAssetsByAssetHistory(evicted, this.getRestoreDataWsql()))
    if (!reply || !isCurrent()) return undefined
    const restored = this.toEntities(reply.objects)
    this.replaceInPage(pageIndex, item => restored.find(({ id }) => id === item.id) ?? item)
    await this.restoreAdditionData(pageIndex, this.items)
    return undefined
  }

  /** Resets the rail and runs its first load, unless it is ready or being initialised. */
  protected async initialize(load: () => Promise<void>) {
    if (this.isInitializing || !this.isInitRequired()) return
    runInAction(() => {
      const { earlierItems } = this
      this.resetStore()
      this.earlierItems = earlierItems
      this.isInitializing = true
      this.initializedAt = getNow()
    })
    const isCurrent = this.untilReset()
    try {
      await this.loadUntilThere(load)
    } finally {
      runInAction(() => {
        if (!isCurrent()) return
        this._isReady = true
        this.isInitializing = false
      })
    }
  }

  /** The rail is ready after the first try, well or not, so that its page needn't wait. A failed one is repeated. */
  protected loadUntilThere(load: () => Promise<void>): Promise<void> {
    const isCurrent = this.untilReset()
    return stores.missingLoads.keep(this.loadName, async () => {
      await load()
      if (isCurrent() && this.lastLoadedDataPageIndex === 0)
        throw new Error(`The rail "${this.name}" has no first page`)
    })
  }

  /** The returned function is true until the next reset; check it after an `await`. */
  protected untilReset() {
    const { resetCount } = this
    return () => resetCount === this.resetCount
  }

  /** Gives undefined when a reset cancels the request. */
  protected request<T>(stream: Observable<T>) {
    return firstValue(stream.pipe(takeUntil(this.resetSignal)))
  }

  /**
   * Requests a page at once, but appends it only after the pages requested before it. If one of those fails, this one
   * fails too, so the rail has no gaps.
   */
  protected async appendPage<T>(stream: Observable<RailPage<T>>, toEntities: (items: T[]) => Entity[]) {
    const isCurrent = this.untilReset()
    const earlier = this.pendingAppend
    const append = Promise.allSettled([earlier, this.request(stream)]).then(([previous, reply]) => {
      if (previous.status === 'rejected') throw previous.reason
      if (reply.status === 'rejected') throw reply.reason
      if (!reply.value || !isCurrent()) return undefined
      // Some rails turn a failure into an empty page, which would end a rail that already has items.
      if (reply.value.totalCount === 0 && this.innerItems.length > 0) throw new Error('A page could not be loaded')
      return this.appendItems(toEntities(reply.value.items), reply.value.totalCount)
    })
    this.pendingAppend = append
    try {
      return await append
    } finally {
      if (this.pendingAppend === append) this.pendingAppend = undefined
    }
  }

  @action protected appendItems(newItems: Entity[], totalCount: number): RailData {
    this.innerItems = [...this.innerItems, ...newItems]
    return { items: this.items, totalCount, newItems }
  }

  /** Assets that give no record are skipped. */
  protected toEntities(assets: readonly RevudaAsset[]) {
    const { newEpisodeBadgeDays, recordingExpirationBoundary } = this
    const { isGroupedGrid } = this.categoryTree.railProperty
    const records = assetsToType(assets, { isGroupedGrid, newEpisodeBadgeDays, recordingExpirationBoundary })
    return records.map(record => creatorEntityStore(record))
  }

  /** The service's page that holds an item. Dropped items move it beyond the page that the index alone gives. */
  private getWantedPage(index: number) {
    const page = getPageIndexByIndex(index)
    const needsMore = index >= this.innerItems.length && this.hasMorePages && !this.isLoadingState
    return needsMore ? Math.max(page, this.lastLoadedDataPageIndex + 1) : page
  }

  private async loadPage(pageIndex: number) {
    const isCurrent = this.untilReset()
    const previousPageIndex = this.lastLoadedDataPageIndex
    this.lastLoadedDataPageIndex = pageIndex
    this.loadedDataPageIndexes.add(pageIndex)
    this.setLoading(true)
    try {
      const data = await this.getData(pageIndex, this.innerItems)
      if (!data || !isCurrent()) return undefined
      this.setNewItemsLimit(data.totalCount)
      return data
    } catch (error) {
      if (!isCurrent()) return undefined
      this.lastLoadedDataPageIndex = Math.min(this.lastLoadedDataPageIndex, previousPageIndex)
      this.loadedDataPageIndexes.delete(pageIndex)
      throw error
    } finally {
      if (isCurrent()) this.setLoading(false)
    }
  }

  // Apart from `loadAdditionalData`, whose check would turn the viewer's retry into a no-op.
  @errorHandling({ callback: endRailLoad, aliasMethod: 'loadAdditionalData' })
  private async requestAdditionalData(pageIndex: number) {
    const isCurrent = this.untilReset()
    try {
      await this.getAdditionData(getItemsInPage(this.innerItems, pageIndex).filter(isEntity))
    } catch (error) {
      if (isCurrent()) throw error
    }
  }

  @action private replaceInPage(pageIndex: number, replace: (item: RailItem) => RailItem) {
    this.innerItems = this.innerItems.map((item, index) =>
      getPageIndexByIndex(index) === pageIndex ? replace(item) : item,
    )
  }

  @action private setLoading(isLoading: boolean) {
    this.isLoadingState = isLoading
  }

  @action private cancelLoads() {
    this.resetCount++
    this.pendingAppend = undefined
    this.isLoadingState = false
    this.isInitializing = false
    stores.missingLoads.drop(this.loadName)
    this.resetSignal.next()
  }
}
