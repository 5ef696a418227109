import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { SearchKeys } from '../../foundation/constants/assets'
import { UIDAPresentationTypeEnum } from '../../foundation/constants/categoryTree'

const DEFAULT_DELAY_MS = 500

/** The first rail of a collection that says how large its pictures are. */
const findRail = ({ children }: CategoryNode): CategoryNode | undefined => {
  const isRail = ({ subtype, railImageProperty }: CategoryNode) =>
    subtype === UIDAPresentationTypeEnum.collection && railImageProperty.assetImageHeight
  return children.flatMap(page => page.children).find(isRail)
}

/** Where the operator's search page lacks a setting, it looks like the other pages, and searches all that it can. */
export const completeSearchNode = (node: CategoryNode, root: CategoryNode): CategoryNode => {
  const { searchProperty, railImageProperty, channels } = node
  const { railImageProperty: image, imageScreens } = (!railImageProperty.assetImageHeight && findRail(root)) || node
  const attributes = [searchProperty.searchMainDiscoveryAttributes].flat()
  return {
    ...node,
    railImageProperty: image,
    imageScreens,
    searchProperty: {
      ...searchProperty,
      endSearchTimeInMilliseconds: searchProperty.endSearchTimeInMilliseconds || DEFAULT_DELAY_MS,
      recommendationsCollectionId: searchProperty.recommendationsCollectionId || (channels[0] ?? 0),
      searchMainDiscoveryAttributes: attributes.length > 0 ? attributes : Object.values(SearchKeys),
    },
  }
}
