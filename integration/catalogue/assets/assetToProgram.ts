import { type RevudaAsset, RevudaRecordingAsset } from '../../../service-client/types/assets'
import type { RevudaMediaFile } from '../../../service-client/types/media'
import type { RevudaRecordingType } from '../../../service-client/types/recordings'
import type { MetaValue } from '../../foundation/metadata/plainMetadata'
import { toBoolean } from '../../foundation/utils/toBoolean'
import { type AssetFields, toAssetFields } from './assetFields'
import { type EpisodeMetas, getEpisodeMetas } from './getEpisodeMetas'
import { getMosaicTags, type MosaicTags } from './getMosaicTags'

/** Rail settings that are copied into each record. */
export interface AssetNormalizeOptions {
  /** The rail shows one card for each series. */
  isGroupedGrid?: boolean
  /** How many days an episode counts as new. */
  newEpisodeBadgeDays?: number
  /** How many days before its end a recording is marked as expiring. */
  recordingExpirationBoundary?: number
}

export interface RecordData {
  recordingId?: number
  recordingType?: `${RevudaRecordingType}`
  /** Seconds since 1970. */
  viewableUntilDate?: number
  /** How many recordings the series has, when the list was asked for groups. */
  totalRecordedEpisodes?: number
}

export interface MosaicInfo extends MosaicTags {
  /** "1" for a programme of a mosaic event, else "0". */
  isMosaicEvent: MetaValue
  /** The regular channel that the mosaic replaces. */
  sourceLinearAssetId?: number
}

/** A programme of the guide or its recording. Times are milliseconds. */
export interface NormalizedProgram extends AssetFields, EpisodeMetas {
  startDate: number
  endDate: number
  duration: number
  epgId?: string
  externalId?: string
  /** The id of its channel. */
  linearAssetId?: number
  isPopular: boolean
  enableCatchUp?: boolean
  enableCdvr?: boolean
  enableStartOver?: boolean
  enableTrickPlay?: boolean
  recordable?: boolean
  isRecordProgram?: boolean
  recordData?: RecordData
  mosaicInfo: MosaicInfo
  mediaFiles?: RevudaMediaFile[]
  isGroupedSeries: boolean
  newEpisodeBadgeDays?: number
  recordingExpirationBoundary?: number
  /** Both mark a gap in the guide. */
  notFound?: boolean
  isNotFound?: boolean
  /** For a mosaic programme: the regular programme that it replaces. */
  permanentProgram?: NormalizedProgram
}

const toRecordData = ({
  recordingId,
  recordingType,
  viewableUntilDate,
  relatedObjects,
}: RevudaRecordingAsset): RecordData => ({
  recordingId: (recordingId && Number(recordingId)) as number | undefined,
  recordingType,
  viewableUntilDate,
  totalRecordedEpisodes: relatedObjects?.group_result?.totalCount,
})

export const assetToProgram = (
  asset: RevudaAsset,
  { isGroupedGrid = false, newEpisodeBadgeDays, recordingExpirationBoundary }: AssetNormalizeOptions = {},
): NormalizedProgram => {
  // A plain programme has the same fields, except those of the recording.
  const programme = asset as RevudaRecordingAsset
  const { id, type, mediaType, title, description, metas, tags, images, adult, parentalRating } = toAssetFields(asset)
  const { seriesId, episodeNumber, seasonNumber, episodeName } = getEpisodeMetas(metas)
  const startDate = Number(asset.startDate) * 1000
  const endDate = Number(asset.endDate) * 1000
  // One literal without spreads: a day of the guide has thousands of these, and spreading is several times slower.
  const record: NormalizedProgram = {
    id,
    type,
    mediaType,
    title,
    description,
    metas,
    tags,
    images,
    adult,
    parentalRating,
    seriesId,
    episodeNumber,
    seasonNumber,
    episodeName,
    startDate,
    endDate,
    duration: endDate - startDate,
    epgId: programme.epgId,
    externalId: asset.externalId,
    linearAssetId: programme.linearAssetId,
    isPopular: toBoolean(metas.Popular),
    enableCatchUp: programme.enableCatchUp,
    enableCdvr: programme.enableCdvr,
    enableStartOver: programme.enableStartOver,
    enableTrickPlay: programme.enableTrickPlay,
    recordable: adult ? false : programme.enableCdvr,
    isRecordProgram: asset instanceof RevudaRecordingAsset,
    recordData: toRecordData(programme),
    mosaicInfo: { isMosaicEvent: metas.IsMosaicEvent || '0', ...getMosaicTags(tags) },
    mediaFiles: asset.mediaFiles,
    isGroupedSeries: isGroupedGrid,
    newEpisodeBadgeDays,
  }
  if (recordingExpirationBoundary) record.recordingExpirationBoundary = recordingExpirationBoundary
  return record
}
