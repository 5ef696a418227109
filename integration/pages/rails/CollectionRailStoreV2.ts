import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { Entity } from '../../catalogue/entities/Entity'
import { Linear } from '../../catalogue/entities/Linear'
import { VodAsset } from '../../catalogue/entities/VodAsset'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { addCurrentProgramToLinear } from '../../viewing/assembly/currentPrograms'
import { addPurchaseStatusToPlayable } from '../../viewing/assembly/prices'
import { addBookmarks } from './addBookmarks'
import { getCollectionRailV2 } from './getCollectionRailV2'
import type { RailData } from './PagedRailStore'
import { DEFAULT_PAGE_SIZE } from './paging'
import { RailStoreV2 } from './RailStoreV2'

/** The assets of the node's first collection or, without one, all assets that match the node's filter. */
export class CollectionRailStoreV2 extends RailStoreV2 {
  override subtype: string = UIDAPresentationTypeEnum.collection
  /** The viewer is told of a failed request. */
  handleAssetListErrors: boolean

  constructor(node: CategoryNode, parent?: CategoryNode, children?: TreeStore[], handleAssetListErrors = false) {
    super(node, parent, children)
    this.handleAssetListErrors = handleAssetListErrors
  }

  getData(pageIndex: number): Promise<RailData | undefined> {
    const page = getCollectionRailV2({
      channelId: this.channels[0],
      pageIndex,
      pageSize: DEFAULT_PAGE_SIZE,
      wSql: this.aggregatedWSQL,
      groupBy: this.groupBy,
      handleError: true,
      isGroupedGrid: this.categoryTree.railProperty.isGroupedGrid,
    })
    return this.appendPage(page, records => records.slice(0, this.pageSize).map(record => creatorEntityStore(record)))
  }

  override async getAdditionData(items: Entity[]) {
    const linears = items.filter(item => item instanceof Linear)
    const titles = items.filter(item => item instanceof VodAsset)
    await Promise.all([
      addBookmarks(items),
      titles.length > 0 && addPurchaseStatusToPlayable(titles),
      linears.length > 0 && addCurrentProgramToLinear(linears, undefined, undefined, undefined, true),
    ])
  }
}
