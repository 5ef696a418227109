import { action, computed, observable, observableRef, runInAction, when } from 'mobx'
import { getNow } from '../../../service-client/core/serviceTime'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { stores } from '../../container'
import { zoneDecorator } from '../../foundation/client/debugNetwork'
import { ErrorPriority } from '../../foundation/errors/ErrorStore'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { Age, SOME_HOURS_MS } from '../../foundation/loads/Age'
import { nameLoad } from '../../foundation/loads/nameLoad'
import { EvictingRailStore } from './EvictingRailStore'
import { requestTag } from './PagedRailStore'
import { getItemsInPage, getPageIndexByIndex } from './paging'
import { isEntity, type RailItem } from './RailItem'
import { endRailLoad, inBackground, LOW_PRIORITY_LOAD } from './railFailures'

/** The next page is requested when the viewer is this many items from the end of the loaded ones. */
const LOOKAHEAD = 2
/** Additional data that is this young isn't asked for again when its cards first come on screen. */
const FRESH_MS = 30_000

/**
 * Base class of all rails: from its first load to its end, with what its cards show besides the asset. Subclasses supply
 * the requests.
 */
export abstract class RailStoreV2 extends EvictingRailStore {
  static moduleName = 'RailStoreV2'
  /** Scales all rail images. Set at start, before any rail is built. */
  static defaultSizeIndex = 1

  /** The first load has ended, even if it failed. */
  @observable accessor _isReady = false
  @observable accessor isInitializing = false

  loadedAdditionalDataPageIndexes = new Set<number>()

  /** From before a refresh: they stay on the screen, and can be opened, until the new items are there. */
  @observableRef private accessor earlierItems: RailItem[] = []

  /** What is new, was missed or is still rented changes by the day. */
  protected readonly age = new Age(SOME_HOURS_MS)
  private lastFailure: unknown
  private readonly loadName = nameLoad(`rail "${this.name}"`)
  /** When the additional data of a page was requested together with its items, in milliseconds since 1970. */
  private readonly additionalDataTimes = new Map<number, number>()

  constructor(node: CategoryNode, parent?: CategoryNode, children: TreeStore[] = []) {
    super(node, parent, children, RailStoreV2.defaultSizeIndex)
  }

  /** Loads what cards show besides the asset itself: bookmarks, prices, current programmes. */
  async getAdditionData(_items: Entity[]): Promise<void> {}

  async restoreAdditionData(pageIndex: number, items: RailItem[]): Promise<void> {
    await this.getAdditionData(getItemsInPage(items, pageIndex).filter(isEntity))
  }

  // `items` and `isReady` are plain getters so that subclasses can override them with computed ones.
  get items(): RailItem[] {
    return this.shownItems
  }

  get isReady() {
    return this._isReady
  }

  /** The first load has ended, or what it gave is being read again. */
  get canShow() {
    return this.isReady || this.earlierItems.length > 0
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

  get topShelfStore() {
    return stores.appStore.topShelfStore
  }

  protected get shownItems() {
    return this.earlierItems.length > 0 ? this.earlierItems : this.innerItems
  }

  @action errorHandlerCallback(error?: unknown) {
    this.lastFailure = error
    this.isLoadingState = false
    this._isReady = true
  }

  @errorHandling(LOW_PRIORITY_LOAD)
  async init() {
    await this.initialize(() => this.loadFirstPages())
  }

  isInitRequired() {
    return !this._isReady
  }

  /** Somebody looks at the rail. What failed is asked for at once, and items that are too old by the next `init`. */
  look() {
    if (this._isReady && this.age.isOver) this.resetForRefresh()
    else void stores.missingLoads.retry(this.loadName)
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
    this.startOver([])
  }

  /** The items are too old. They stay until the next `init` has replaced them. */
  @action resetForRefresh() {
    this.startOver(this.shownItems)
  }

  override dispose() {
    this.cancelLoads()
    super.dispose()
  }

  @action override setNewItemsLimit(totalCount: number) {
    if (!this.isInitializing) this.earlierItems = []
    super.setNewItemsLimit(totalCount)
  }

  async setFocusedItem(item: Entity) {
    if (this.isTopShelf) await this.topShelfStore?.setAsset(item)
  }

  @errorHandling({ type: ErrorPriority.low })
  setVisibleIndex(index: number): void | Promise<void> {
    this.visibleItemsIndexes.add(index)
    inBackground(this.recalculateVisiblePageIndex())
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
      if (this.hasFreshAdditionalData(page)) this.loadedAdditionalDataPageIndexes.add(page)
      else inBackground(this.loadAdditionalData(page))
    }
    for (const page of [top, bottom]) inBackground(this.restoreData(page))
  }

  /** Doesn't wait for the additional data, which is asked for until it is there. */
  async loadWithAdditionalData(pageIndex: number) {
    const isCurrent = this.untilReset()
    const newItems = await this.loadData(pageIndex)
    if (!newItems) return
    for (const item of newItems)
      this.additionalDataTimes.set(getPageIndexByIndex(this.innerItems.indexOf(item)), getNow())
    void stores.missingLoads.keep(
      `${this.loadName} additional data ${pageIndex}`,
      async () => isCurrent() && (await this.getAdditionData(newItems)),
    )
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

  /** Resets the rail and runs its first load, unless it is ready or being initialised. */
  protected async initialize(load: () => Promise<void>) {
    if (this.isInitializing || !this.isInitRequired()) return
    runInAction(() => {
      this.resetForRefresh()
      this.isInitializing = true
      this.age.begin()
    })
    const isCurrent = this.untilReset()
    try {
      await this.loadUntilThere(load)
    } finally {
      runInAction(() => {
        if (!isCurrent()) return
        this._isReady = true
        this.isInitializing = false
        if (!this.hasLoadFailed && !this.isLoadingState) this.earlierItems = []
      })
    }
  }

  /** A refresh loads as far as the viewer has come, so that nothing moves under them. */
  private async loadFirstPages() {
    const lastPage = this.earlierItems.length > 0 ? getPageIndexByIndex(Math.max(0, ...this.visibleItemsIndexes)) : 1
    for (let page = 1; page <= lastPage; page++) await this.loadWithAdditionalData(page)
  }

  /** The rail is ready after the first try, well or not, so that its page needn't wait. A failed one is repeated. */
  protected loadUntilThere(load: () => Promise<void>): Promise<void> {
    const isCurrent = this.untilReset()
    return stores.missingLoads.keep(this.loadName, async () => {
      this.lastFailure = undefined
      await load()
      if (isCurrent() && this.lastLoadedDataPageIndex === 0)
        throw this.lastFailure ?? new Error(`The rail "${this.name}" has no first page`)
    })
  }

  private hasFreshAdditionalData(pageIndex: number) {
    return getNow() - (this.additionalDataTimes.get(pageIndex) ?? 0) < FRESH_MS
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

  private startOver(earlierItems: RailItem[]) {
    this.cancelLoads()
    this.forgetPages()
    this.expireAdditionData()
    this._isReady = false
    this.earlierItems = earlierItems
  }

  @action private cancelLoads() {
    this.isInitializing = false
    stores.missingLoads.drop(this.loadName)
    this.cancelRequests()
  }
}
