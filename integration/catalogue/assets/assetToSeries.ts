/*
 * Turns a series asset into a plain record whose playable file is the trailer, as a series has
 * episodes instead of a film of its own.
 */
import type { RevudaAsset } from '../../../service-client/types/assets'
import type { RevudaMediaFile } from '../../../service-client/types/media'
import { type AssetFields, findMediaFileId, toAssetFields } from './assetFields'

export interface NormalizedSeries extends AssetFields {
  /**
   * Taken from the `SeriesID` meta, not from the asset's own `id`.
   */
  seriesId?: string
  /** The trailer's media file. */
  mediaFileId?: number
  mediaFiles: RevudaMediaFile[]
}

export const assetToSeries = (asset: RevudaAsset): NormalizedSeries => {
  const fields = toAssetFields(asset)
  return {
    ...fields,
    seriesId: fields.metas.SeriesID as string | undefined,
    mediaFileId: findMediaFileId(asset.mediaFiles, 'TRAILER'),
    mediaFiles: asset.mediaFiles,
  }
}
