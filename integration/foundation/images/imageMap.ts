import type { RevudaAsset, RevudaMediaImage } from '../../../service-client'
import { getTypeByTypeName } from './imageTypes'
import { getResizerUrl, getWidthByHeight } from './sizes'

export interface MappedImage {
  url?: string
  ratio?: string
}

/** A record's pictures, each under the name of its ratio and under the id of its image type. */
export type ImageMap = Record<string, MappedImage>

/** Of several pictures with the same ratio the last one counts. */
export const toQelImages = (images: readonly RevudaMediaImage[]): ImageMap => {
  const map: ImageMap = {}
  for (const { url, ratio, imageTypeId } of images) {
    const image = { url, ratio }
    if (ratio) map[ratio] = image
    if (imageTypeId) map[imageTypeId] = image
  }
  return map
}

export const findByRatio = ({ images }: Pick<RevudaAsset, 'images'>, ratio: string) =>
  images.find(image => image.ratio === ratio)

export const findByType = ({ images }: Pick<RevudaAsset, 'images'>, typeId: number | string) =>
  images.find(({ imageTypeId }) => imageTypeId === Number(typeId))

interface WithImageMap {
  images?: ImageMap
}

export const findByRatioV2 = ({ images }: WithImageMap, ratio: string) => images?.[ratio]

export const findByTypeV2 = ({ images }: WithImageMap, typeId: number | string) => images?.[typeId]

const resize = (image: MappedImage | undefined, height: number, width: number, quality?: number) =>
  image?.url && getResizerUrl(image.url, height, width, quality)

export const getImageByHeight = (height: number, ratio: string, images?: ImageMap, quality?: number) => {
  const width = getWidthByHeight(height, ratio)
  return { url: resize(images?.[ratio], height, width, quality), width, height }
}

/** By the system name of an image type. Before the types have loaded there is neither address nor width. */
export const getImageByHeightV2 = (height: number, typeName: string, images?: ImageMap, quality?: number) => {
  const type = getTypeByTypeName(typeName)
  if (!type) return { url: undefined, width: undefined, height }
  const width = getWidthByHeight(height, type.ratio)
  return { url: resize(images?.[type.id], height, width, quality), width, height }
}
