import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'
import { createFakeCategoryTree } from '../categoryTree/getFilteredCategoryTree'
import { CollectionRailStoreV2 } from './CollectionRailStoreV2'
import { ContinueRailStoreV2 } from './ContinueRailStoreV2'
import { HeroRailStoreV2 } from './HeroRailStoreV2'
import type { RailStoreV2 } from './RailStoreV2'
import { RecommendationsRailStoreV2 } from './RecommendationsRailStoreV2'
import { RentalsRailStoreV2 } from './RentalsRailStoreV2'
import { SeriesRailStoreV2 } from './SeriesRailStoreV2'

const RAILS = new Map<string | undefined, new (node: CategoryNode, parent: CategoryNode) => RailStoreV2>([
  [UIDAPresentationTypeEnum.collection, CollectionRailStoreV2],
  [UIDAPresentationTypeEnum.cw, ContinueRailStoreV2],
  [UIDAPresentationTypeEnum.suggested, RecommendationsRailStoreV2],
  [UIDAPresentationTypeEnum.series_catch_up, SeriesRailStoreV2],
  [UIDAPresentationTypeEnum.hero, HeroRailStoreV2],
  [UIDAPresentationTypeEnum.tvod, RentalsRailStoreV2],
])

/** A rail outside the page tree. Throws for a subtype that can't be shown as a grid. */
export const creatorRailStore = (
  subtype: string | undefined,
  node: CategoryNode,
  parent = createFakeCategoryTree(),
) => {
  const Rail = RAILS.get(subtype)
  if (!Rail) throw new Error(`${subtype} - wrong rail`)
  return new Rail(node, parent)
}
