import { action, computed } from 'mobx'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import type { RailItem } from './RailItem'
import type { RecordAdditionalRailStoreV2 } from './RecordAdditionalRailStoreV2'
import { RecordsStoreV2 } from './RecordsStoreV2'

/** The rail of the recordings page: the finished recordings, followed by the scheduled single ones. */
export class TotalRecordsRailStore extends RecordsStoreV2 {
  additionalRail: RecordAdditionalRailStoreV2 | undefined

  constructor(
    node: CategoryNode,
    parent?: CategoryNode,
    children?: TreeStore[],
    additionalRail?: RecordAdditionalRailStoreV2,
  ) {
    super(node, parent, children)
    this.additionalRail = additionalRail
  }

  @computed override get items(): RailItem[] {
    return [...this.shownItems, ...(this.additionalRail?.items ?? [])]
  }

  override get isReady() {
    return this.innerItems.length === 0 && this.additionalRail ? this.additionalRail.isReady : this._isReady
  }

  override get canShow() {
    return super.canShow || Boolean(this.additionalRail?.canShow && this.additionalRail.items.length > 0)
  }

  /** With finished recordings, the scheduled ones load only when the viewer has scrolled through them. */
  override async init() {
    await super.init()
    await this.whenInitialized()
    if (this._isReady && this.innerItems.length === 0) await this.initAdditionalRail()
  }

  override async setVisibleIndex(index: number) {
    if (!this.additionalRail || !this.hasAllItems || this.canLoadAdditionalData(1)) return super.setVisibleIndex(index)

    const scheduledIndex = index - this.innerItems.length
    if (scheduledIndex < 0) super.setVisibleIndex(index)
    if (!this.additionalRail.isReady) await this.initAdditionalRail()
    if (scheduledIndex >= 0) this.additionalRail.setVisibleIndex(scheduledIndex)
  }

  override setInvisibleIndex(index: number, isDeferred?: boolean) {
    super.setInvisibleIndex(index, isDeferred)
    const scheduledIndex = index - this.innerItems.length
    if (scheduledIndex >= 0) this.additionalRail?.setInvisibleIndex(scheduledIndex, isDeferred)
  }

  @action override resetStore() {
    super.resetStore()
    this.additionalRail?.resetStore()
  }

  @action override resetForRefresh() {
    super.resetForRefresh()
    this.additionalRail?.resetForRefresh()
  }

  override dispose() {
    super.dispose()
    this.additionalRail?.dispose()
  }

  private async initAdditionalRail() {
    await this.additionalRail?.init()
    await this.additionalRail?.whenInitialized()
  }
}
