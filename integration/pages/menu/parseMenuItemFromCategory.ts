import type { CategoryNode } from '../../catalogue/categories/CategoryNode'
import { getRatioByType } from '../../foundation/images/imageTypes'
import { generateMenuItem, type MenuItem } from '../../foundation/menuItems/menuItem'

/** The menu item for a category node; undefined when the node has no link. */
export const parseMenuItemFromCategory = (node: CategoryNode): MenuItem | undefined => {
  const { typeOfAppLink, inAppLink, attachedCollectionId, displayType } = node.link
  if (!typeOfAppLink || !inAppLink) return undefined
  const type = node.railImageProperty.assetPresentationImageType
  const ofType = type ? node.images.find(({ imageTypeId }) => imageTypeId === Number(type)) : undefined
  const images = type ? { [type]: { ratio: getRatioByType(type) || '1x1', url: ofType?.url ?? '' } } : {}
  return generateMenuItem(
    String(typeOfAppLink),
    inAppLink,
    node.id,
    node.referenceId,
    node.name,
    (ofType ?? node.images[0])?.url,
    images,
    attachedCollectionId,
    String(displayType),
  )
}
