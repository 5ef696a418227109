import type { RevudaAsset } from '../../../service-client'
import { normalizeCategoryMetas, type PlainMetas } from '../metadata/plainMetadata'
import { findByRatio, findByRatioV2, findByType, findByTypeV2, type ImageMap, type MappedImage } from './imageMap'
import { getRatioByType } from './imageTypes'
import { getResizerUrl, getWidthByHeight } from './sizes'

/** How a rail shows its items. Sizes are those of the layout. */
export interface RailImageProperties {
  assetImageHeight?: number
  /** Enlarges all pictures of the rail. */
  sizeIndex?: number
  assetPresentationRatio?: string
  /** When it is set, each asset's own metas may choose. */
  assetImageSource?: string | string[]
  assetPresentationImageType?: number | string
}

export interface RailImage {
  height: number
  width: number
  /** The original URL, without resizing. */
  originImageUrl?: string
  imageUrl?: string
}

interface ImageRecord {
  metas?: PlainMetas
  images?: ImageMap
}

type Key = string | undefined

const DEFAULT_RATIO = '1x1'

/** Screen pixels per layout unit. */
export let imageScale = 2

export const setImageScale = (scale: number) => {
  imageScale = scale
}

export const calculateSizePerDevice = (
  { assetImageHeight = 0, sizeIndex = 1 }: RailImageProperties,
  ratio?: string,
) => {
  const height = Math.ceil(assetImageHeight * sizeIndex)
  return { width: getWidthByHeight(height, ratio), height }
}

/** An asset as the service sends it has a list of pictures, a record a map. */
const isAsServed = (asset: RevudaAsset | ImageRecord): asset is RevudaAsset => Array.isArray(asset.images)

const metasOf = (asset: RevudaAsset | ImageRecord) =>
  isAsServed(asset) ? normalizeCategoryMetas(asset.metas) : asset.metas

export const getRatioByAssetV2 = ({ metas }: ImageRecord, rail: RailImageProperties) =>
  ((rail.assetImageSource && metas?.default_ratio) || rail.assetPresentationRatio) as Key

export const getTypeByAssetV2 = ({ metas }: ImageRecord, rail: RailImageProperties) =>
  ((rail.assetImageSource && metas?.asset_presentation_image_type) || rail.assetPresentationImageType) as
    | number
    | string
    | undefined

export const getRatioByAsset = (asset: RevudaAsset | ImageRecord, rail: RailImageProperties) =>
  getRatioByAssetV2({ metas: metasOf(asset) }, rail) || (rail.assetImageSource ? undefined : DEFAULT_RATIO)

export const getTypeByAsset = (asset: RevudaAsset | ImageRecord, rail: RailImageProperties) =>
  getTypeByAssetV2({ metas: metasOf(asset) }, rail)

/** The ratio of the rail's image type. The rail's own stands in until the type is known, or if the operator has none. */
export const getRailRatio = ({ assetPresentationImageType: type, assetPresentationRatio }: RailImageProperties) =>
  (type && getRatioByType(type)) || assetPresentationRatio

const toRailImage = ({ url }: MappedImage, ratio: Key, rail: RailImageProperties): RailImage => {
  const { height, width } = calculateSizePerDevice(rail, ratio)
  const imageUrl = url && getResizerUrl(url, height * imageScale, width * imageScale)
  return { height, width, originImageUrl: url, imageUrl }
}

const toImageByRatio = (image: MappedImage | undefined, ratio: Key, rail: RailImageProperties): RailImage =>
  image ? toRailImage(image, ratio, rail) : calculateSizePerDevice(rail, ratio)

const toImageByType = (image: MappedImage | undefined, rail: RailImageProperties): RailImage => {
  if (image) return toRailImage(image, image.ratio, rail)
  const ratio = getRailRatio(rail)
  return ratio ? calculateSizePerDevice(rail, ratio) : { height: 0, width: 0 }
}

/** By ratio, for records and for assets as the service sends them. */
export const findRailImage = (asset: RevudaAsset | ImageRecord, rail: RailImageProperties) => {
  if (!rail.assetPresentationRatio) return { height: 0, width: 0 }
  const ratio = getRatioByAsset(asset, rail) as string
  const image = isAsServed(asset) ? findByRatio(asset, ratio) : findByRatioV2(asset, ratio)
  return toImageByRatio(image, ratio, rail)
}

/** By image type, for records and for assets as the service sends them. */
export const findRailImageByType = (asset: RevudaAsset | ImageRecord, rail: RailImageProperties) => {
  const type = getTypeByAsset(asset, rail)
  if (!type) return toImageByType(undefined, rail)
  return toImageByType(isAsServed(asset) ? findByType(asset, type) : findByTypeV2(asset, type), rail)
}

/** By ratio, for records: what rails without an image type use. */
export const findRailImageV2 = (record: ImageRecord, rail: RailImageProperties) => {
  const ratio = getRatioByAssetV2(record, rail)
  return toImageByRatio(ratio ? findByRatioV2(record, ratio) : undefined, ratio, rail)
}

/** By image type, for records. */
export const findRailImageV3 = (record: ImageRecord, rail: RailImageProperties) => {
  const type = getTypeByAssetV2(record, rail)
  return toImageByType(type ? findByTypeV2(record, type) : undefined, rail)
}
