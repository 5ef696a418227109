import { action } from 'mobx'
import { getMediaAssetsByAssetHistory } from '../../catalogue/assets/getMediaAssetsByAssetHistory'
import { CardPlaceholder } from '../../catalogue/entities/CardPlaceholder'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { PagedRailStore } from './PagedRailStore'
import { getItemsInPage, getPageIndexByIndex } from './paging'
import { isEntity, type RailItem, toPlaceholder } from './RailItem'

/** How many pages from the screen a page is evicted; 0 turns eviction off. */
const evictionDistance = () => Number(featureEnabler.variation('NUMBER_OF_SAVED_PAGES_IN_RAIL'))

/** Spares a weak box the entities of pages far from the screen: placeholders stand for them until they come back. */
export abstract class EvictingRailStore extends PagedRailStore {
  visibleItemsIndexes = new Set<number>()
  pageIndexesForPlaceholders = new Set<number>()
  /** False for rails that never evict pages. */
  _removeInvisible = true

  private evictionTimer: ReturnType<typeof setTimeout> | undefined

  /** Loads what the cards of a page that is back show besides the asset itself. */
  abstract restoreAdditionData(pageIndex: number, items: RailItem[]): Promise<void>

  get removeInvisible() {
    return this._removeInvisible && evictionDistance() > 0
  }

  /** Narrows the request that fetches an evicted page again. */
  getRestoreDataWsql(): string | undefined {
    return undefined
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

  override dispose() {
    clearTimeout(this.evictionTimer)
    super.dispose()
  }

  @action private replaceInPage(pageIndex: number, replace: (item: RailItem) => RailItem) {
    this.innerItems = this.innerItems.map((item, index) =>
      getPageIndexByIndex(index) === pageIndex ? replace(item) : item,
    )
  }
}
