import { action, computed, observable, observableRef } from 'mobx'
import { type Observable, Subject, takeUntil } from 'rxjs'
import type { RevudaAsset } from '../../../service-client/types/assets'
import { assetsToType } from '../../catalogue/assets/assetToType'
import type { RailPage } from '../../catalogue/assets/RailPage'
import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { zoneDecorator } from '../../foundation/client/debugNetwork'
import { firstValue } from '../../foundation/client/firstValue'
import { errorHandling } from '../../foundation/errors/errorHandling'
import { LatestCall } from '../../foundation/utils/LatestCall'
import { OrderedReplies } from './OrderedReplies'
import { DEFAULT_PAGE_SIZE, getPageIndexByIndex } from './paging'
import type { RailItem } from './RailItem'
import { RailWidgetStore } from './RailWidgetStore'
import { LOW_PRIORITY_LOAD } from './railFailures'

export interface RailData {
  /** All items of the rail. */
  items: RailItem[]
  /** Items on all of the service's pages. */
  totalCount: number
  /** The items that this page added. */
  newItems: Entity[]
}

export const requestTag = (prefix: string) =>
  function (this: RailWidgetStore, _pageIndex: number) {
    return `${prefix}-${this.name}/${this.id}/${this.subtype}`
  }

/** The pages of a rail: which of them have been requested, and the items that they gave, in order and up to a limit. */
export abstract class PagedRailStore extends RailWidgetStore {
  @observableRef accessor innerItems: RailItem[] = []
  @observable accessor isLoadingState = false
  /** As the service last reported it; survives a reset. */
  @observable accessor totalItemsCount = 0
  /** The operator's limit, lowered to the service's total. */
  @observable accessor variableItemsLimit = this.opcItemsLimit

  /** The highest page requested. */
  lastLoadedDataPageIndex = 0
  /** Pages whose entities are present or on their way. */
  loadedDataPageIndexes = new Set<number>()

  /** Cancels the running requests at a reset. */
  protected readonly resetSignal = new Subject<void>()
  private readonly resets = new LatestCall()
  private readonly replies = new OrderedReplies()

  /** Appends one page to `innerItems`, usually with `appendPage`. Gives undefined when a reset cancelled it. */
  abstract getData(pageIndex: number, currentItems: RailItem[]): Promise<RailData | undefined>

  /** `innerItems`, and what a subclass adds to them. */
  abstract get items(): RailItem[]

  abstract errorHandlerCallback(error?: unknown): void

  @computed get fullyLoaded() {
    return this.variableItemsLimit === this.innerItems.length
  }

  /** How many items the next page may add. */
  get pageSize() {
    return Math.max(0, Math.min(DEFAULT_PAGE_SIZE, this.variableItemsLimit - this.innerItems.length))
  }

  /** The service has pages that were not requested yet. */
  protected get hasMorePages() {
    return this.lastLoadedDataPageIndex * DEFAULT_PAGE_SIZE < this.totalItemsCount
  }

  @action setNewItemsLimit(totalCount: number) {
    this.totalItemsCount = totalCount
    this.variableItemsLimit = Math.min(this.variableItemsLimit, totalCount)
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

  /** The returned function is true until the next reset; check it after an `await`. */
  protected untilReset() {
    return this.resets.watch()
  }

  /** Gives undefined when a reset cancels the request. */
  protected request<T>(stream: Observable<T>) {
    return firstValue(stream.pipe(takeUntil(this.resetSignal)))
  }

  /** Requests a page at once, but appends it only after the pages requested before it. */
  protected appendPage<T>(stream: Observable<RailPage<T>>, toEntities: (items: T[]) => Entity[]) {
    const isCurrent = this.untilReset()
    return this.replies.apply(this.request(stream), page => {
      if (!page || !isCurrent()) return undefined
      // Some rails turn a failure into an empty page, which would end a rail that already has items.
      if (page.totalCount === 0 && this.innerItems.length > 0) throw new Error('A page could not be loaded')
      return this.appendItems(toEntities(page.items), page.totalCount)
    })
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
  protected getWantedPage(index: number) {
    const page = getPageIndexByIndex(index)
    const needsMore = index >= this.innerItems.length && this.hasMorePages && !this.isLoadingState
    return needsMore ? Math.max(page, this.lastLoadedDataPageIndex + 1) : page
  }

  @action protected cancelRequests() {
    this.resets.dropPending()
    this.replies.reset()
    this.isLoadingState = false
    this.resetSignal.next()
  }

  @action protected forgetPages() {
    this.innerItems = []
    this.lastLoadedDataPageIndex = 0
    this.variableItemsLimit = this.opcItemsLimit
    this.loadedDataPageIndexes.clear()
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

  @action private setLoading(isLoading: boolean) {
    this.isLoadingState = isLoading
  }
}
