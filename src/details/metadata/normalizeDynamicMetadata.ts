import { appStore, type Entity, PlayableAsset, VodAsset } from '@integration'
import { getWatchedProgress, getWatchedRemainingTime } from '@/player/position/watchedProgress'
import { getImageByHeight } from '@/ui/images/getImageByHeight'
import {
  DEFAULT_POSTER_RATIO,
  getDefaultPosterUrl,
  LANDSCAPE_POSTER_SIZE,
  PORTRAIT_POSTER_SIZE,
  PosterOrientationEnum,
} from '@/ui/images/posters'
import { DetailsScreenType } from '../DetailsRoute'
import type { DynamicMetadata, PosterData, PurchaseData } from './DetailsMetadata'
import { getInfoData, getTitleData } from './heading'

/** What the details store knows beyond the asset. */
interface LoadedDetails {
  /** For a series: of its first episode. */
  isPurchased?: boolean
  numberOfSeasons?: number
}

export const getPosterSize = (ratio: string | undefined): Pick<PosterData, 'size' | 'isLandscape'> => {
  const isLandscape = ratio === '16x9' || ratio === '5x3'
  return { size: isLandscape ? LANDSCAPE_POSTER_SIZE : PORTRAIT_POSTER_SIZE, isLandscape }
}

const getPosterData = (asset: Entity): PosterData => {
  const ratio = appStore.rootStore?.detailsStore.mainImageProperty?.ratio
  const frame = getPosterSize(ratio)
  const image = getImageByHeight(asset.data.images, ratio ?? DEFAULT_POSTER_RATIO, frame.size.height)
  return { ...frame, url: image?.url ?? getDefaultPosterUrl(PosterOrientationEnum.landscape), isDefault: !image }
}

export const getProgressData = (asset: Entity): DynamicMetadata['progress'] => ({
  watchedProgress: getWatchedProgress(asset),
  remainingTime: getWatchedRemainingTime(asset),
})

const getPurchaseData = (asset: Entity, type: DetailsScreenType, isPurchased: boolean | undefined): PurchaseData => {
  const vod = asset instanceof VodAsset ? asset : undefined
  const subscription = asset instanceof PlayableAsset ? asset.selectedSubscription : undefined
  return {
    isPurchased,
    isRented: vod?.isRented ?? false,
    isPurchasePending: vod?.isPurchasePending,
    isPurchaseAllowed: appStore.transactionStore.isPurchaseAllowed,
    isTvod: vod?.isTvod ?? false,
    isSvod: subscription !== undefined,
    isSeries: type === DetailsScreenType.series,
    isSingleRentAvailable: vod?.isSingleRentAvailable ?? false,
    isMultipleRentsAvailable: vod?.isMultipleRentsAvailable ?? false,
    viewLifeCycle: vod ? vod.rents[0]?.data.viewLifeCycle : 0,
    packageName: subscription?.addonTitle || subscription?.baseTitle || '',
    expirationTime: vod && appStore.rootStore?.detailsStore.expirationTime,
  }
}

export const normalizeDynamicMetadata = (
  asset: Entity,
  type: DetailsScreenType,
  { isPurchased, numberOfSeasons }: LoadedDetails = {},
): DynamicMetadata => ({
  progress: type === DetailsScreenType.series ? undefined : getProgressData(asset),
  purchase: getPurchaseData(asset, type, isPurchased),
  info: getInfoData(asset, numberOfSeasons),
  title: getTitleData(asset, type),
  poster: getPosterData(asset),
})
