import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { PlayableAsset } from '../../catalogue/entities/PlayableAsset'
import { Program } from '../../catalogue/entities/Program'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { Age, FEW_MINUTES_MS } from '../../foundation/loads/Age'
import { addPurchasableAttribute, addRentalAttribute } from '../../viewing/assembly/forcedAttributes'
import { ENTITLED_ONLY } from '../categoryTree/calculateAggregatedWSQL'
import { addBookmarks } from './addBookmarks'
import { type ContinueWatchingItem, getContinueWatchingRailV2 } from './getContinueWatchingRailV2'
import { DEFAULT_PAGE_SIZE, getItemsInPage } from './paging'
import { isEntity, type RailItem } from './RailItem'
import { RailStoreV2 } from './RailStoreV2'

const toEntity = ({ bookmark: watched, ...record }: ContinueWatchingItem) => {
  const bookmark = { ...watched, position: watched.position ?? 0, duration: watched.duration ?? 0 }
  const entity = creatorEntityStore(record)
  if (entity instanceof Program && entity.isProgramRecord && entity.record) entity.record.bookmark = bookmark
  else if (entity instanceof PlayableAsset) entity.bookmark = bookmark
  return entity
}

/** What the viewer has started to watch, each item with the position reached. */
export class ContinueRailStoreV2 extends RailStoreV2 {
  override subtype: string = UIDAPresentationTypeEnum.cw
  protected override readonly age = new Age(FEW_MINUTES_MS)
  statusEqual = this.categoryTree.continueWatchingProperty.statusEqual
  /** Asset types, joined by commas. */
  typeIn = this.categoryTree.continueWatchingProperty.typeIn
  /** The history has one entry for each series, and a VOD card opens the details instead of playing. */
  useSuppress = this.categoryTree.continueWatchingProperty.useSuppress
  /** The filter of the history request; entitlements filter only the asset request that follows it. */
  assetHistoryWSQL = this.categoryTree.railProperty.enableFilterByEntitlement
    ? this.aggregatedWSQL.replace(ENTITLED_ONLY, '')
    : this.aggregatedWSQL

  getData(pageIndex: number) {
    const page = getContinueWatchingRailV2({
      pageIndex,
      pageSize: DEFAULT_PAGE_SIZE,
      wSql: this.aggregatedWSQL,
      assetHistoryWSQL: this.assetHistoryWSQL,
      groupBy: this.groupBy,
      typeIn: this.typeIn,
      statusEqual: this.statusEqual,
      suppress: this.useSuppress,
      isGroupedGrid: this.categoryTree.railProperty.isGroupedGrid,
      handleError: true,
    })
    return this.appendPage(page, records => records.slice(0, this.pageSize).map(toEntity))
  }

  override async getAdditionData(items: Entity[]) {
    addRentalAttribute(items, false)
    addPurchasableAttribute(items, false)
  }

  override async restoreAdditionData(pageIndex: number, items: RailItem[]) {
    const restored = getItemsInPage(items, pageIndex).filter(isEntity)
    await Promise.all([this.getAdditionData(restored), addBookmarks(restored)])
  }
}
