/*
 * Turns a film asset into a plain record: the common fields, its media files and the id of the one
 * found for 'VOD'. `assetToEpisode` builds on the result, so a field added here reaches episodes
 * too.
 */
import type { RevudaAsset } from '../../../service-client/types/assets'
import type { RevudaMediaFile } from '../../../service-client/types/media'
import type { MetaValue } from '../../foundation/metadata/plainMetadata'
import { type AssetFields, findMediaFileId, toAssetFields } from './assetFields'

export interface NormalizedMovie extends AssetFields {
  mediaFileId?: number
  mediaFiles: RevudaMediaFile[]
  /** The raw meta value, in milliseconds. */
  duration?: MetaValue
}

export const assetToMovie = (asset: RevudaAsset): NormalizedMovie => {
  const fields = toAssetFields(asset)
  return {
    ...fields,
    mediaFileId: findMediaFileId(asset.mediaFiles, 'VOD'),
    mediaFiles: asset.mediaFiles,
    duration: fields.metas.duration,
  }
}
