import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import type { RecommendationQuery } from '../../catalogue/personalLists/getRecommendationAssets'
import { stores } from '../../container'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { getRecommendationRailV2 } from './getRecommendationRailV2'
import { DEFAULT_PAGE_SIZE } from './paging'
import { RailStoreV2 } from './RailStoreV2'

/** Assets that match the viewer's saved interests. */
export class RecommendationsRailStoreV2 extends RailStoreV2 {
  override subtype: string = UIDAPresentationTypeEnum.suggested
  partnerListTypeIn = this.categoryTree.partnerListTypeIn
  /** Leaves out what the viewer has started to watch, unless false. */
  filterWatched: boolean | undefined
  orderBy: RecommendationQuery['orderBy']

  constructor(
    node: CategoryNode,
    parent?: CategoryNode,
    children?: TreeStore[],
    filterWatched?: boolean,
    orderBy?: RecommendationQuery['orderBy'],
  ) {
    super(node, parent, children)
    this.filterWatched = filterWatched
    this.orderBy = orderBy
  }

  get dmsStore() {
    return stores.dmsStore
  }

  getData(pageIndex: number) {
    const page = getRecommendationRailV2({
      pageIndex,
      pageSize: DEFAULT_PAGE_SIZE,
      wSql: this.aggregatedWSQL,
      groupBy: this.groupBy,
      partnerListTypeIn: this.partnerListTypeIn || this.dmsStore.dms?.savedInterestItemsList,
      filterWatched: this.filterWatched,
      orderBy: this.orderBy,
      isGroupedGrid: this.categoryTree.railProperty.isGroupedGrid,
      handleError: true,
    })
    return this.appendPage(page, records => records.slice(0, this.pageSize).map(record => creatorEntityStore(record)))
  }
}
