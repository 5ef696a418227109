import { type Entity, Episode, type Linear, Program, type RailStoreV2 } from '@integration'
import { i18n } from '@/localization/i18n'
import { shouldAssetBeLocked } from '@/parental/shouldAssetBeLocked'
import { isTV } from '@/platform/device'
import { getWatchedPercentageRecording, getWatchedProgress } from '@/player/position/watchedProgress'
import { isFutureAsset, isPurchasableAsset, isPurchasedAsset } from '@/programmes/assetPredicates'
import { isProgramMosaicEvent } from '@/programmes/mosaic'
import { isLiveProgram } from '@/programmes/programState'
import { getAssetTitle, getProgramTitle, getSeriesTitle } from '@/programmes/programTexts'
import { getSeasonEpisodeString } from '@/programmes/seasonEpisode'
import { getImageByHeight } from '@/ui/images/getImageByHeight'
import { type CardData, HERO_CHANNEL, HERO_CHANNEL_AND_PROGRAM } from '../../Card/CardData'
import { CardIcon } from '../../Card/parts/CardIcon'
import {
  getAirTime,
  getCommonFields,
  getEpisodeData,
  getEpisodeDetails,
  getEpisodeString,
  getRating,
  getTitle,
  type ImageSource,
} from './cardFields'

// One converter per rail type. Each copies what its card shows: a card never reads an entity.

export const railItemToCardCardRentals = (item: Entity, railStore: ImageSource): CardData => ({
  ...getCommonFields(item, railStore),
  title: getTitle(item),
  rating: getRating(item),
  lockImage: CardIcon(item, railStore),
})

export const railItemToCardCollection = (item: Entity, railStore: ImageSource): CardData => ({
  ...railItemToCardCardRentals(item, railStore),
  episode: getEpisodeString(item),
  airTime: getAirTime(item),
  isPurchased: isPurchasedAsset(item),
  isPurchasable: isPurchasableAsset(item),
})

export const railItemToCardContinueWatching = (item: Entity, railStore: ImageSource): CardData => ({
  ...getCommonFields(item, railStore),
  title: getTitle(item, getAssetTitle(item)),
  episode: item instanceof Episode ? getSeasonEpisodeString(item) : getEpisodeString(item),
  watchedPercentage: getWatchedProgress(item),
  lockImage: CardIcon(item, railStore),
})

export const railItemToCardSeriesCatchup = (item: Entity, railStore: ImageSource): CardData => ({
  ...getCommonFields(item, railStore),
  title: getTitle(item, getSeriesTitle(item)),
  rating: getRating(item),
  episode: getEpisodeString(item),
})

export const railItemToCardHero = (
  channel: Linear,
  railStore: ImageSource & Pick<RailStoreV2, 'presentFavoriteIndicator'>,
): CardData => {
  const program = channel.currentProgram
  const channelFields = {
    id: channel.id,
    imageChannelUrl: railStore.itemImage(channel.data).imageUrl,
    isPurchased: isPurchasedAsset(channel),
    isPurchasable: isPurchasableAsset(channel),
    isFavorite: channel.isFavorite,
    presentFavoriteIndicator: railStore.presentFavoriteIndicator,
    isMosaic: isProgramMosaicEvent(program),
    isLive: isLiveProgram(program),
  }
  if (!program) return { ...channelFields, type: HERO_CHANNEL, title: channel.data.title }
  return {
    ...channelFields,
    type: HERO_CHANNEL_AND_PROGRAM,
    idProgram: program.id,
    title: getProgramTitle(program),
    imageUrl: railStore.itemImage(program.data).imageUrl,
    episode: getEpisodeString(program),
    startDate: program.data.startDate,
    endDate: program.data.endDate,
    ...((shouldAssetBeLocked(channel) || shouldAssetBeLocked(program)) && { locked: true }),
  }
}

export const railItemToCardRecording = (
  item: Entity,
  railStore: ImageSource & Pick<RailStoreV2, 'railHeight'>,
): CardData => {
  const program = item instanceof Program ? item : undefined
  return {
    ...getCommonFields(item, railStore),
    ...(isFutureAsset(item) && { imageUrl: getImageByHeight(item.data.images, '16x9', railStore.railHeight)?.url }),
    title: getTitle(item),
    rating: getRating(item),
    airTime: getAirTime(item),
    episode: getEpisodeString(item),
    isSeriesRecord: program?.record?.isSeriesRecord ?? false,
    expiresIn: program?.recordingExpirationInDays,
    watchedPercentage: program && getWatchedPercentageRecording(program),
    isNewEpisode: program?.isNewEpisode,
    totalRecordedEpisodes: program?.record?.data.totalRecordedEpisodes,
  }
}

export const railItemToCardRecordingScheduled = (item: Entity, railStore: ImageSource): CardData => ({
  ...getCommonFields(item, railStore),
  ...getEpisodeDetails(item),
  ...(!(item instanceof Program) && { imageUrl: undefined }),
  title: getTitle(item, getEpisodeString(item)),
  airTime: getAirTime(item),
})

/** "Episode 5", or "S2:E5" in a series with several seasons. An episode without a number keeps its own title. */
const getEpisodeTitle = (item: Entity, seasonCount: number): string | undefined => {
  const { seasonNumber, episodeNumber } = getEpisodeData(item) ?? {}
  if (episodeNumber === undefined) return item.data.title
  if (seasonCount <= 1 || seasonNumber === undefined) return `${i18n.t('page.Program.episode') ?? ''} ${episodeNumber}`
  const [season = '', episode = ''] = [i18n.t('page.Program.seasonShort'), i18n.t('page.Program.episodeShort')]
  return `${season}${seasonNumber}:${episode}${episodeNumber}`
}

export const railItemToCardSeriesEpisodes = (item: Entity, railStore: ImageSource, seasonCount: number): CardData => ({
  ...getCommonFields(item, railStore),
  ...getEpisodeDetails(item),
  // A broadcast episode has its series' title.
  title: isTV ? getEpisodeTitle(item, seasonCount) : getEpisodeData(item)?.episodeName || item.data.title,
  rating: getRating(item),
  episode: getEpisodeString(item),
  watchedProgress: getWatchedProgress(item),
  ...(item instanceof Program && {
    expiresIn: item.recordingExpirationInDays,
    airTime: getAirTime(item),
    isFutureProgram: isFutureAsset(item),
  }),
})
