import type { RevudaAsset, RevudaLiveAsset } from '../../../service-client/types/assets'
import type { RevudaMediaFile } from '../../../service-client/types/media'
import { MINUTE_MS } from '../../foundation/constants/durations'
import type { MetaValue } from '../../foundation/metadata/plainMetadata'
import { toBoolean } from '../../foundation/utils/toBoolean'
import { type AssetFields, findMediaFileId, toAssetFields } from './assetFields'

/** A television channel. */
export interface NormalizedLinear extends AssetFields {
  /** How far back its programmes can be watched, in milliseconds; NaN when the channel names no time. */
  catchUpBuffer: number
  /** NaN when the channel has none. */
  channelNumber: number
  mediaFileId?: number
  mediaFiles: RevudaMediaFile[]
  mediaFilesTypes: (string | undefined)[]
  externalId?: string
  representPackage: boolean
  /** See `LinearChannelType`. */
  linearChannelType?: string
  blockFastForward?: MetaValue
  enableTrickPlay?: boolean
  mosaicSupport?: MetaValue
  /** How often the viewer has watched it; set by `addChannelStats`. */
  watchedCount?: number
  /** A placeholder row of the guide, shown while the channels load. */
  isPlaceholder?: boolean
}

export const assetToLinear = (asset: RevudaAsset): NormalizedLinear => {
  const { catchUpBuffer, enableTrickPlay, mediaFiles, externalId } = asset as RevudaLiveAsset
  const fields = toAssetFields(asset)
  const { metas } = fields
  return {
    ...fields,
    catchUpBuffer: Number(catchUpBuffer) * MINUTE_MS,
    channelNumber: Number(metas.ChannelNumber),
    mediaFileId: findMediaFileId(mediaFiles, 'LIVE'),
    mediaFiles,
    mediaFilesTypes: mediaFiles.map(({ type }) => type),
    externalId,
    representPackage: toBoolean(metas.RepresentPackage),
    linearChannelType: (metas.LinearChannelType as string) || undefined,
    blockFastForward: metas.Block_Fast_Forward || undefined,
    enableTrickPlay,
    mosaicSupport: metas.MosaicSupport || undefined,
  }
}
