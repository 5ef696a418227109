/*
 * Picks the converter that fits an asset's media type and turns the asset into a plain record. The
 * type is looked up in an ordered table; an asset that can't be converted is logged and gives
 * undefined, which the list version leaves out.
 */
import type { RevudaAsset } from '../../../service-client/types/assets'
import { MediaType } from '../../foundation/dms/vocabulary'
import { assetToEpisode, type NormalizedEpisode } from './assetToEpisode'
import { assetToLinear, type NormalizedLinear } from './assetToLinear'
import { assetToLinkAsAsset, type NormalizedLinkAsAsset } from './assetToLinkAsAsset'
import { assetToLogo, type NormalizedLogo } from './assetToLogo'
import { assetToMovie, type NormalizedMovie } from './assetToMovie'
import { assetToPackage, type NormalizedPackage } from './assetToPackage'
import { assetToPerson, type NormalizedPerson } from './assetToPerson'
import { type AssetNormalizeOptions, assetToProgram, type NormalizedProgram } from './assetToProgram'
import { assetToSeries, type NormalizedSeries } from './assetToSeries'
import { mediaTypeNumber } from './mediaTypeNumber'

/** An asset as a plain record; `mediaType` says which kind. */
export type NormalizedAsset =
  | NormalizedProgram
  | NormalizedLinear
  | NormalizedMovie
  | NormalizedEpisode
  | NormalizedSeries
  | NormalizedPackage
  | NormalizedPerson
  | NormalizedLogo
  | NormalizedLinkAsAsset

/**
 * Only the converters of episodes and programmes use the options; the others take the asset alone.
 */
type Converter = (asset: RevudaAsset, options?: AssetNormalizeOptions) => NormalizedAsset

/** If two media types have the same number, the first in this list wins. */
const CONVERTERS: [MediaType, Converter][] = [
  [MediaType.in_application_link_asset, assetToLinkAsAsset],
  [MediaType.Logo, assetToLogo],
  [MediaType.Person, assetToPerson],
  [MediaType.Package, assetToPackage],
  [MediaType.Series, assetToSeries],
  [MediaType.Episode, assetToEpisode],
  [MediaType.Movie, assetToMovie],
  [MediaType.Linear, assetToLinear],
  [MediaType.Program, assetToProgram],
]

/** Converts an asset by its media type. Undefined for an unknown type or an empty name. */
export const assetToType = (asset: RevudaAsset, options?: AssetNormalizeOptions): NormalizedAsset | undefined => {
  // Both sides are compared as text, since `===` would never match a number with a string. Without
  // a match, `?? []` leaves `convert` undefined instead of failing on the destructuring.
  const [, convert] = CONVERTERS.find(([type]) => mediaTypeNumber(type) === String(asset.type)) ?? []
  if (!convert) {
    console.error(`Type of asset is not defined ${asset.type}`)
    return undefined
  }
  // Only an empty string is turned away; an asset whose name is undefined goes on to its
  // converter.
  if (asset.name === '') {
    console.error(`Empty asset ${asset.id}`)
    return undefined
  }
  return convert(asset, options)
}

/**
 * `flatMap` drops the empty arrays that stand in for undefined, so the result can be shorter than
 * the input: three assets, one of them of unknown type, give two records. Positions in the two
 * lists may therefore differ.
 */
export const assetsToType = (assets: readonly RevudaAsset[], options?: AssetNormalizeOptions): NormalizedAsset[] =>
  assets.flatMap(asset => assetToType(asset, options) ?? [])
