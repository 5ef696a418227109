/*
 * Turns category nodes and link assets into menu items. Both functions need a link type and a
 * target, give undefined when either is missing, and otherwise pass the values by position to
 * `generateMenuItem`. A node carries them in `link`, an asset in its metas and tags.
 */
import type { RevudaAsset } from '../../service-client'
import type { CategoryNode } from '../categoryTree/CategoryNode'
import { DisplayType } from '../constants/categoryTree'
import { toQelImages } from '../images/imageMap'
import { getRatioByType } from '../images/imageTypes'
import { normalizeCategoryMetas, unwrapCategoryTags } from '../metadata/plainMetadata'
import { generateMenuItem, type MenuItem } from './menuItem'

/** The destination that a node of the category tree names, if it names one. */
export const parseMenuItemFromCategory = (node: CategoryNode): MenuItem | undefined => {
  const { typeOfAppLink, inAppLink, attachedCollectionId, displayType } = node.link
  if (!typeOfAppLink || !inAppLink) return undefined
  const type = node.railImageProperty.assetPresentationImageType
  const ofType = type ? node.images.find(({ imageTypeId }) => imageTypeId === Number(type)) : undefined
  // A type without a matching image still gets an entry, with an empty url; without a type the map
  // stays empty.
  const images = type ? { [type]: { ratio: getRatioByType(type) || '1x1', url: ofType?.url ?? '' } } : {}
  // The single url falls back to the node's first image, so it can be set while the url in
  // `images` is empty.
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

/** The destination that an asset stands for, if it is a link. */
export const parseMenuItem = ({ id, name, images, metas, tags }: RevudaAsset): MenuItem | undefined => {
  if (!metas || !tags) return undefined
  const { in_app_link: inAppLink, attached_collection_id: attachedCollectionId } = normalizeCategoryMetas(metas)
  const { type_of_app_link: typeOfAppLink, display_type: displayType } = unwrapCategoryTags(tags)
  // An empty `typeOfAppLink` has length 0 and counts as missing.
  if (!inAppLink || !typeOfAppLink?.length) return undefined
  return generateMenuItem(
    String(typeOfAppLink),
    String(inAppLink),
    id,
    '',
    name,
    images[0]?.url,
    toQelImages(images),
    attachedCollectionId as string | number | undefined,
    String(displayType || DisplayType.text),
  )
}
