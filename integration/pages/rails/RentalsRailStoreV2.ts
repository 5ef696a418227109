import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { Age, FEW_MINUTES_MS } from '../../foundation/loads/Age'
import { addPurchasableAttribute, addRentalAttribute } from '../../viewing/assembly/forcedAttributes'
import { getRentalsRailV2 } from './getRentalsRailV2'
import { DEFAULT_PAGE_SIZE } from './paging'
import { RailStoreV2 } from './RailStoreV2'

/** The household's rented films and episodes. The total counts one page only, so the rail ends after the first. */
export class RentalsRailStoreV2 extends RailStoreV2 {
  override subtype: string = UIDAPresentationTypeEnum.tvod
  protected override readonly age = new Age(FEW_MINUTES_MS)

  getData(pageIndex: number) {
    const page = getRentalsRailV2({
      pageIndex,
      pageSize: DEFAULT_PAGE_SIZE,
      wSql: this.aggregatedWSQL,
      groupBy: this.groupBy,
      isGroupedGrid: this.categoryTree.railProperty.isGroupedGrid,
      handleError: true,
    })
    return this.appendPage(page, records => records.slice(0, this.pageSize).map(record => creatorEntityStore(record)))
  }

  override async getAdditionData(items: Entity[]) {
    addRentalAttribute(items, true)
    addPurchasableAttribute(items, false)
  }
}
