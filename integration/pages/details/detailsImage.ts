import type { ImageMap } from '../../foundation/images/imageMap'
import { getRatioByType } from '../../foundation/images/imageTypes'
import { getHeightByWidth, getResizerUrl, getWidthByHeight } from '../../foundation/images/sizes'
import type { AssetDetailsPage } from './AssetDetailsPageStore'

export interface MainImageProperty {
  /** URL of the image in its original size. */
  originUrl?: string
  isLandscape: boolean
  /** Id of the image type, when the template names one. */
  type?: number
  ratio?: string
}

const ratioOf = ({ properties }: AssetDetailsPage) =>
  getRatioByType(properties.assetPresentationImageType) ?? properties.presentationRatio

export const isLandscapePage = (page: AssetDetailsPage) => {
  const [width = 0, height = 0] = ratioOf(page).split(/[x:]/).map(Number)
  return width > height
}

/** Picks the image by the template's image type, or by its ratio when it names none. */
export const getMainImage = (page: AssetDetailsPage, images?: ImageMap): MainImageProperty => {
  const { assetPresentationImageType: type, presentationRatio } = page.properties
  const isLandscape = isLandscapePage(page)
  return type
    ? { originUrl: images?.[type]?.url, isLandscape, type, ratio: ratioOf(page) }
    : { originUrl: images?.[presentationRatio]?.url, isLandscape, ratio: presentationRatio }
}

/** The main image at the given width when it is landscape, otherwise at the given height. */
export const getSizedImage = (page: AssetDetailsPage, images: ImageMap | undefined, width: number, height: number) => {
  const { originUrl, isLandscape } = getMainImage(page, images)
  const size = isLandscape
    ? { width, height: getHeightByWidth(width, ratioOf(page)) }
    : { width: getWidthByHeight(height, ratioOf(page)), height }
  return {
    ...size,
    originImageUrl: originUrl,
    imageUrl: originUrl && getResizerUrl(originUrl, size.height, size.width),
  }
}
