import { type Entity, Episode, getShownTime, Program, ProgramStateV2, Series, VodAsset } from '@integration'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { isViewableAsset, type ViewableAsset } from '@/programmes/assetPredicates'
import { getMosaicStreamTitles, isProgramMosaic } from '@/programmes/mosaic'
import { getProgramState } from '@/programmes/programState'
import { getSeasonEpisodeText } from '@/programmes/seasonEpisode'
import { getImageByHeight } from '@/ui/images/getImageByHeight'
import { DetailsScreenType } from '../DetailsRoute'
import type { StaticMetadata } from './DetailsMetadata'
import { getInfoData, getTitleData } from './heading'

const CHANNEL_LOGO_HEIGHT = isTV ? dip(50) : 22

const AIR_TEXTS = {
  [ProgramStateV2.LIVE]: 'page.ProgramDetails.nowOn',
  [ProgramStateV2.PAST]: 'page.ProgramDetails.aired',
  [ProgramStateV2.FUTURE]: 'page.ProgramDetails.willAirOn',
} as const

export const getAirData = (asset: Entity, isSeries: boolean): StaticMetadata['air'] => {
  if (!(asset instanceof Program)) return undefined
  const { startDate, endDate } = asset.data
  const hasStart = !isSeries && Boolean(startDate)
  return {
    text: i18n.t(AIR_TEXTS[getProgramState(asset)]),
    channelLogo: getImageByHeight(asset.linear?.data.images, '16x9', CHANNEL_LOGO_HEIGHT),
    date: hasStart ? formatDateTime(startDate, 'dayOfWeekShortDayMonth') : undefined,
    time:
      hasStart && endDate
        ? [startDate, endDate].map(time => formatDateTime(time, 'hoursMinutes')).join(' - ')
        : undefined,
  }
}

/** Ends with the recording, when the viewer deletes it. */
export const getAvailableData = (asset: Entity): StaticMetadata['available'] => {
  if (!(asset instanceof Program) || getProgramState(asset) !== ProgramStateV2.PAST) return undefined
  const until = asset.isRecorded ? asset.recordAvailableTime : asset.catchupExpirationTime
  if (!until || until < getShownTime()) return {}
  return {
    text: `${i18n.t('page.ProgramDetails.AvailableUntil') ?? ''} ${formatDateTime(until, 'dayMonthHoursMinutes')}`,
  }
}

const getDescription = (asset: ViewableAsset): string | undefined =>
  isProgramMosaic(asset) ? getMosaicStreamTitles(asset) : asset.data.description

const getDescriptionData = (asset: ViewableAsset): StaticMetadata['description'] => ({
  description: getDescription(asset),
  seasonEpisode:
    asset instanceof Program || asset instanceof Episode
      ? [getSeasonEpisodeText(asset), asset.data.episodeName].filter(Boolean).join(' ')
      : undefined,
})

const getAudioSubtitleData = ({ data: { tags } }: Entity): StaticMetadata['audioSubtitle'] => ({
  assetAudioLanguage: tags?.AudioLanguage,
  assetSubtitleLanguage: tags?.SubtitleLanguage,
})

const getDirectorCastData = ({ data: { tags } }: Entity): StaticMetadata['directorCast'] => ({
  directors: tags?.Director,
  actors: tags?.Actors,
})

const getSubtitleData = ({ data: { metas } }: Entity, title: string | undefined): StaticMetadata['subtitle'] => {
  const originalName = metas?.original_name ?? metas?.OriginalName
  return String(originalName) === title ? undefined : { originalName }
}

const getTagsData = ({ data: { tags }, parentalRatingString: rating }: Entity): StaticMetadata['tags'] => ({
  parentalRating: rating ? i18n.fromData(`page.Parental.Rating.Title.${rating}`) : undefined,
  quality: tags.Quality?.[0],
  audioType: tags.audioType?.[0],
})

const getProviderData = (asset: Entity): StaticMetadata['provider'] =>
  asset instanceof VodAsset || asset instanceof Series
    ? { providerLogoUrl: asset.providerLogo, isProviderAsset: asset.isProviderAsset }
    : { isProviderAsset: false }

export const normalizeStaticMetadata = (asset: Entity, type: DetailsScreenType): StaticMetadata => {
  const isSeries = type === DetailsScreenType.series
  const title = getTitleData(asset, type)
  return {
    air: getAirData(asset, isSeries),
    audioSubtitle: getAudioSubtitleData(asset),
    available: isSeries ? undefined : getAvailableData(asset),
    description: isSeries || !isViewableAsset(asset) ? undefined : getDescriptionData(asset),
    directorCast: getDirectorCastData(asset),
    info: getInfoData(asset),
    subtitle: getSubtitleData(asset, title.title),
    tags: asset.data.tags && getTagsData(asset),
    title,
    provider: getProviderData(asset),
  }
}
