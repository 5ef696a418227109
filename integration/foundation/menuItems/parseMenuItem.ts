import type { RevudaAsset } from '../../../service-client'
import { DisplayType } from '../constants/categoryTree'
import { toQelImages } from '../images/imageMap'
import { normalizeCategoryMetas, unwrapCategoryTags } from '../metadata/plainMetadata'
import { generateMenuItem, type MenuItem } from './menuItem'

/** The destination that an asset stands for, if it is a link. */
export const parseMenuItem = ({ id, name, images, metas, tags }: RevudaAsset): MenuItem | undefined => {
  if (!metas || !tags) return undefined
  const { in_app_link: inAppLink, attached_collection_id: attachedCollectionId } = normalizeCategoryMetas(metas)
  const { type_of_app_link: typeOfAppLink, display_type: displayType } = unwrapCategoryTags(tags)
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
