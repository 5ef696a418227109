import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { UIDAPresentationTypeEnum as Subtype } from '../../foundation/constants/categoryTree'

const NEED_CARD_SIZE: (string | undefined)[] = [
  Subtype.hero,
  Subtype.cw,
  Subtype.collection,
  Subtype.suggested,
  Subtype.series_catch_up,
  Subtype.grid,
  Subtype.tvod,
]

/** False, with an error in the log, for a rail whose cards have no height or no ratio. */
export const isValidRail = (node: CategoryNode) => {
  const { assetImageHeight, assetPresentationRatio } = node.railImageProperty
  if (!NEED_CARD_SIZE.includes(node.subtype) || (assetImageHeight && assetPresentationRatio)) return true
  console.error('Height is not defined', node)
  return false
}
