import { type AssetRating, type Entity, Episode, Program, type RailStoreV2, RatingProviderEnum } from '@integration'
import { formatDateTime } from '@/localization/formatDateTime'
import { getStaticAssetsUrl, i18n } from '@/localization/i18n'
import { shouldAssetBeLocked } from '@/parental/shouldAssetBeLocked'
import { isFutureAsset } from '@/programmes/assetPredicates'
import { getProgramViewData } from '@/programmes/programState'
import { getRecordIconName } from '@/programmes/recordIcons'
import { getSeasonEpisodeString } from '@/programmes/seasonEpisode'
import { getStoreItemImage } from '@/ui/images/getStoreItemImage'
import type { AirTime, CardRating, CardTitleData, FutureLabel } from '../../Card/CardData'

/** What the converters read of a rail's or a grid's store. */
export type ImageSource = Pick<RailStoreV2, 'itemImage'>

/** The line under a programme's title, such as "S2:E5 Pilot". Other assets have none. */
export const getEpisodeString = (item: Entity): string | undefined =>
  (item instanceof Program && getSeasonEpisodeString(item)) || undefined

const getFutureLabel = ({ catchUpAirDate: { startDate, specialLabel } }: Program): FutureLabel => {
  const [firstLine = '', secondLine = ''] = specialLabel
    ? [i18n.t(`page.RecordingsList.${specialLabel}`), formatDateTime(startDate, 'hoursMinutes')]
    : [formatDateTime(startDate, 'dayOfWeek', { useRelativeWeekdays: true }), formatDateTime(startDate, 'dayMonth')]
  return { firstLine, secondLine }
}

/** Undefined for anything but a programme. */
export const getAirTime = (item: Entity): AirTime | undefined => {
  if (!(item instanceof Program)) return undefined
  return {
    channelName: item.isGroupedSeries ? undefined : item.linear?.data.title,
    startDate: item.isGroupedSeries ? undefined : item.data.startDate,
    futureLabel: isFutureAsset(item) ? getFutureLabel(item) : undefined,
  }
}

export const ratingInfoToRating = (info: AssetRating | undefined): CardRating | undefined =>
  info?.presentRatingSourceLogo
    ? {
        rating: info.stars,
        imageUrl: `${getStaticAssetsUrl() ?? ''}assets/stb/rating-provider/${info.ratingProvider}.png`,
        imageAspectRatio: info.ratingProvider === RatingProviderEnum.star ? '1x1' : '2x1',
      }
    : undefined

export const getRating = (item: Entity): CardRating | undefined => ratingInfoToRating(item.allRatings[0])

export const getTitle = (item: Entity, text = item.data.title): CardTitleData => ({
  text,
  iconName: getRecordIconName(item),
})

export const getCommonFields = (item: Entity, railStore: ImageSource) => ({
  id: item.id,
  imageUrl: getStoreItemImage(item, railStore)?.url,
  locked: shouldAssetBeLocked(item),
})

export const getEpisodeData = (item: Entity) =>
  item instanceof Program || item instanceof Episode ? item.data : undefined

/** What describes an episode beside or under its card. */
export const getEpisodeDetails = (item: Entity) => ({
  // A catalogue's duration is a meta, which may be a text.
  duration: ('duration' in item.data && Number(item.data.duration)) || undefined,
  episodeNumber: getEpisodeData(item)?.episodeNumber,
  description: 'description' in item.data ? item.data.description : undefined,
  ...getProgramViewData(item),
})
