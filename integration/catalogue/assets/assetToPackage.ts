/*
 * Turns a package asset into a plain record: the common fields, its dates and a few metas, which
 * are passed on unconverted.
 */
import type { RevudaAsset } from '../../../service-client/types/assets'
import type { MetaValue } from '../../foundation/metadata/plainMetadata'
import { type AssetFields, toAssetFields } from './assetFields'

/** The catalogue asset that describes a subscription. */
export interface NormalizedPackage extends AssetFields {
  /** Start and end are seconds since 1970. */
  startDate?: number
  endDate?: number
  /**
   * The address of the first image; undefined when the asset has no images.
   */
  image?: string
  externalId?: string
  priceDescription?: MetaValue
  disclaimer?: MetaValue
  subscriptionId?: MetaValue
  basePackageId?: MetaValue
  catalogStartDateTime?: MetaValue
  playbackEndDateTime?: MetaValue
}

export const assetToPackage = (asset: RevudaAsset): NormalizedPackage => {
  const fields = toAssetFields(asset)
  const { metas } = fields
  // The rating of 0 comes after the spread and so replaces the one from the common fields. Moved
  // before it, the asset's own rating would win.
  return {
    ...fields,
    parentalRating: 0,
    startDate: asset.startDate,
    endDate: asset.endDate,
    image: asset.images[0]?.url,
    externalId: asset.externalId,
    priceDescription: metas.PriceDescription,
    disclaimer: metas.Disclaimer,
    subscriptionId: metas.SubscriptionID,
    basePackageId: metas.BasePackageId,
    catalogStartDateTime: metas.CatalogStartDateTime,
    playbackEndDateTime: metas.PlaybackEndDateTime,
  }
}
