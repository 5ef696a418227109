import type { RevudaAsset } from '../../../service-client/types/assets'
import type { RevudaMediaFile } from '../../../service-client/types/media'
import { QeLDms } from '../../foundation/dms/QeLDms'
import type { FilesFormat, MediaType } from '../../foundation/dms/vocabulary'
import { type ImageMap, toQelImages } from '../../foundation/images/imageMap'
import {
  normalizeCategoryMetas,
  normalizeCategoryTags,
  type PlainMetas,
  type PlainTags,
} from '../../foundation/metadata/plainMetadata'
import { getAdult, getParentalRating } from '../../foundation/metadata/ratings'

/** Fields shared by the records of all asset types. */
export interface AssetFields {
  id: number
  /** The operator's number for the media type. */
  type: number
  mediaType?: MediaType
  title?: string
  description?: string
  metas: PlainMetas
  tags: PlainTags
  images: ImageMap
  adult: boolean
  /** Minimum age; 0 when unrated. */
  parentalRating: number
}

export const toAssetFields = (asset: RevudaAsset): AssetFields => {
  const metas = normalizeCategoryMetas(asset.metas)
  const tags = normalizeCategoryTags(asset.tags)
  return {
    id: asset.id as number,
    type: asset.type as number,
    mediaType: QeLDms?.mediaTypesValue[String(asset.type)],
    title: asset.name,
    description: asset.description,
    metas,
    tags,
    images: toQelImages(asset.images),
    adult: getAdult(metas),
    parentalRating: getParentalRating(tags),
  }
}

/** For assets without parental restrictions: persons, logos, links. */
export const toHarmlessAssetFields = (asset: RevudaAsset): AssetFields => ({
  ...toAssetFields(asset),
  adult: false,
  parentalRating: 0,
})

/** The id of the asset's media file for a role: live, VOD or trailer. */
export const findMediaFileId = (files: readonly RevudaMediaFile[], role: `${FilesFormat}`) => {
  const types = QeLDms?.filesFormat[role] ?? []
  return files.find(({ type = '' }) => types.includes(type))?.id
}
