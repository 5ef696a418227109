import { type CategoryNode, SpecialWidgetTypeEnum } from '../../catalogue/categories/CategoryNode'
import { AssetPresentationFormEnum, AssetPresentationRatioEnum } from '../../foundation/constants/assets'
import { createFakeCategoryTree } from '../categoryTree/getFilteredCategoryTree'
import { CollectionRailStoreV2 } from '../rails/CollectionRailStoreV2'
import { SearchRailStore } from '../rails/SearchRailStore'

/** One of the search page's rails, built on a copy of the search node. */
export const createSearchGridRail = (
  searchNode: CategoryNode,
  kind: SpecialWidgetTypeEnum,
  wSql = '',
  onError?: (error: unknown) => void,
): CollectionRailStoreV2 => {
  const node = { ...searchNode, specialWidgetType: kind }
  const parent = createFakeCategoryTree()
  switch (kind) {
    case SpecialWidgetTypeEnum.recommendations:
      return new CollectionRailStoreV2({ ...node, channels: [node.searchProperty.recommendationsCollectionId] }, parent)
    case SpecialWidgetTypeEnum.search:
      return new SearchRailStore({ ...node, aggregatedWSQL: wSql }, parent, [], true, onError)
    case SpecialWidgetTypeEnum.cast: {
      const railImageProperty = {
        assetImageHeight: node.railImageProperty.assetImageHeight,
        assetPresentationRatio: AssetPresentationRatioEnum['1x1'],
        assetPresentationForm: AssetPresentationFormEnum.circle,
        assetImageSource: undefined,
        assetPresentationImageType: undefined,
        channelPresentationImageType: undefined,
      }
      return new CollectionRailStoreV2({ ...node, railImageProperty, channels: [], aggregatedWSQL: wSql }, parent)
    }
    default:
      throw new Error(`${kind} - wrong rail`)
  }
}
