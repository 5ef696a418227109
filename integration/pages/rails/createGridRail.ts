import { getCollectionById } from '../../catalogue/assets/getCollectionById'
import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import type { TreeStore } from '../../catalogue/categories/CategoryStore'
import type { UiDesignElements } from '../../catalogue/categories/designElements'
import { firstValue } from '../../foundation/client/firstValue'
import { UIDAPresentationTypeEnum, UIDAStructureTypeEnum } from '../../foundation/constants/categoryTree'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { normalizeCategoryMetas } from '../../foundation/metadata/plainMetadata'
import { ENTITLED_ONLY } from '../categoryTree/calculateAggregatedWSQL'
import { createFakeCategoryTree } from '../categoryTree/getFilteredCategoryTree'
import { creatorRailStore } from './creatorRailStore'

/** How a full-page grid shows its cards. */
export interface GridPresentation
  extends Partial<CategoryNode['asideProperty']>,
    Partial<CategoryNode['imageScreens']> {
  referenceId: string
  ratioForAllItems: string
  assetPresentationImageType?: number
  parentalPinProtected: boolean
  uiDesignElements: UiDesignElements
}

interface GridGrouping {
  GridCharacteristics?: { GRID_TYPES: string[]; GROUP_BY_VALUE: string }
}

type SourceRail = TreeStore & { groupBy?: string }

const COLLECTION_NODE_ID = 9_999_999
const COLLECTION_IMAGE_TYPE = 308

/** A source for a collection that no page shows. */
const loadCollectionRail = async (id: number): Promise<SourceRail> => {
  const collection = assertPresence(await firstValue(getCollectionById(id)))
  if (collection instanceof Error) throw collection
  const { FilterByEntitlementRequired } = normalizeCategoryMetas(collection.metaData)
  const blank = createFakeCategoryTree()
  const image = { presentationRatio: '16x9', assetPresentationImageType: COLLECTION_IMAGE_TYPE }
  const categoryTree: CategoryNode = {
    ...blank,
    type: UIDAStructureTypeEnum.widget,
    subtype: UIDAPresentationTypeEnum.collection,
    id: COLLECTION_NODE_ID,
    referenceId: String(id),
    name: collection.name,
    channels: [id],
    presentPlayer: false,
    aggregatedWSQL: String(FilterByEntitlementRequired).toLowerCase() === 'true' ? ENTITLED_ONLY : '',
    railProperty: { ...blank.railProperty, presentShowMore: true, presentCurrentPrograms: false },
    epgProperty: { ...blank.epgProperty, ...image },
    assetDetailsPageProperty: { ...blank.assetDetailsPageProperty, ...image, rentalBadgeBoundary: 0 },
  }
  return { subtype: categoryTree.subtype, categoryTree }
}

const withGridPresentation = (node: CategoryNode, grid: GridPresentation, isGroupedGrid: boolean): CategoryNode => {
  const { imageHeight, imageHeightCompact, imageHeightMedium, ratioForAllItems, assetPresentationImageType } = grid
  const { presentEntitlementIndicator, presentFavoriteIndicator, ratingProvider } = grid
  const { presentRating = false, presentRatingSourceLogo = false } = grid
  const badges = { presentEntitlementIndicator, presentRating, ratingProvider, presentRatingSourceLogo }
  return {
    ...node,
    asideProperty: { ...badges, presentFavoriteIndicator },
    assetDetailsPageProperty: {
      ...node.assetDetailsPageProperty,
      presentationRatio: ratioForAllItems,
      imageHeight: imageHeight ?? 0,
      assetPresentationImageType,
    },
    railImageProperty: {
      assetImageHeight: imageHeight,
      assetImageSource: undefined,
      assetPresentationRatio: ratioForAllItems,
      assetPresentationImageType,
      channelPresentationImageType: undefined,
    },
    parentalPinProtected: grid.parentalPinProtected,
    railProperty: { ...node.railProperty, ...badges, railItemsLimit: undefined, isGroupedGrid },
    imageScreens: { imageHeight, imageHeightCompact, imageHeightMedium },
    uiDesignElements: grid.uiDesignElements,
  }
}

/**
 * A new rail without an item limit for a full-page grid. `targetId` is the reference id of a rail on one of the pages
 * or else the id of a collection. Dispose the rail when the grid closes: a hero rail runs timers.
 */
export const createGridRail = async (
  grid: GridPresentation,
  pages: readonly TreeStore[],
  targetId: string | number,
  dms?: GridGrouping,
) => {
  const grouping = dms?.GridCharacteristics
  const isGroupedGrid = grouping?.GRID_TYPES.includes(grid.referenceId) ?? false
  const source: SourceRail =
    pages.flatMap(page => page.children ?? []).find(rail => rail.referenceId === String(targetId)) ??
    (await loadCollectionRail(Number(targetId)))
  if (!source.categoryTree) throw new Error(`${source.subtype} - wrong rail`)

  const groupBy = source.groupBy || (isGroupedGrid ? grouping?.GROUP_BY_VALUE : '')
  const node = { ...withGridPresentation(source.categoryTree, grid, isGroupedGrid), groupBy }
  return creatorRailStore(source.subtype, node, source.parentCategoryTree)
}
