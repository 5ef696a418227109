/*
 * Reduces a programme asset to the flat record from which recommendation entries are made, with
 * one picture address chosen out of its images.
 */
import type { RevudaAsset, RevudaProgramAsset } from '../../../service-client/types/assets'
import { findByRatio, findByType } from '../../foundation/images/imageMap'
import { type AssetFields, toAssetFields } from '../assets/assetFields'
import { type EpisodeMetas, getEpisodeMetas } from '../assets/getEpisodeMetas'

/** The fields of a programme that recommendations need. Times are milliseconds. */
export interface LightProgram extends AssetFields, EpisodeMetas {
  originImage?: string
  epgId?: string
  linearAssetId?: number
  startDate: number
  endDate: number
  recordable?: boolean
  enableCdvr?: boolean
  enableCatchUp?: boolean
  enableStartOver?: boolean
  enableTrickPlay?: boolean
}

/**
 * A missing or zero `imageTypeId` selects by `ratio` instead. If neither finds a picture, the
 * first one is used, and without images the address is undefined.
 */
export const assetToProgram = (asset: RevudaAsset, imageTypeId?: number, ratio = ''): LightProgram => {
  const programme = asset as RevudaProgramAsset
  const fields = toAssetFields(asset)
  const image = imageTypeId ? findByType(asset, imageTypeId) : findByRatio(asset, ratio)
  // The service's times are seconds: 1,700,000 becomes 1,700,000,000. A missing time becomes NaN,
  // not undefined. Adult programmes are marked as not recordable, while `enableCdvr` keeps the
  // service's value.
  return {
    ...fields,
    ...getEpisodeMetas(fields.metas),
    originImage: (image ?? asset.images[0])?.url,
    epgId: programme.epgId,
    linearAssetId: programme.linearAssetId,
    startDate: Number(asset.startDate) * 1000,
    endDate: Number(asset.endDate) * 1000,
    recordable: fields.adult ? false : programme.enableCdvr,
    enableCdvr: programme.enableCdvr,
    enableCatchUp: programme.enableCatchUp,
    enableStartOver: programme.enableStartOver,
    enableTrickPlay: programme.enableTrickPlay,
  }
}
