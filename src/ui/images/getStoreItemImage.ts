import { isEntity, type RailItem, type RailStoreV2 } from '@integration'
import type { SizedImage } from './getImageByHeight'
import { getDefaultPosterUrl, PosterOrientationEnum } from './posters'

/** The picture of a rail's item, or the default poster. Undefined for an item that is not loaded. */
export const getStoreItemImage = (
  item: RailItem,
  railStore: Pick<RailStoreV2, 'itemImage'>,
): SizedImage | undefined => {
  if (!isEntity(item)) return undefined
  const { imageUrl, width = 0, height = 0 } = railStore.itemImage(item.data)
  const orientation = height > width ? PosterOrientationEnum.portrait : PosterOrientationEnum.landscape
  return { url: imageUrl || getDefaultPosterUrl(orientation), width, height }
}
