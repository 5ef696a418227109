import type { AssetRating } from '@integration'
import type { RecordIconName } from '@/programmes/recordIcons'
import type { SizedImage } from '@/ui/images/getImageByHeight'
import type { PosterSize } from '@/ui/images/posters'

export interface InfoData {
  ratings: AssetRating[]
  /** The values of the info line, in the order in which they are shown. */
  info: {
    genre?: string
    year?: string | number | boolean | null
    country?: string
    duration?: string
    numberOfSeasons?: string
  }
  isNewEpisode: boolean
  isRented: boolean
}

export interface TitleData {
  title?: string
  iconName?: RecordIconName | 'mosaicIconBig'
  isLive: boolean
}

export interface PurchaseData {
  isPurchased?: boolean
  isRented: boolean
  isPurchasePending?: boolean
  isPurchaseAllowed: boolean
  isTvod: boolean
  isSvod: boolean
  isSeries: boolean
  isSingleRentAvailable: boolean
  isMultipleRentsAvailable: boolean
  /** The length of the first rent option, in minutes. */
  viewLifeCycle?: number
  packageName: string
  /** Milliseconds left on a rental that ends soon. */
  expirationTime?: number
}

export interface PosterData {
  url: string
  size: PosterSize
  /** The asset has no picture, and `url` is the default poster's. */
  isDefault: boolean
  isLandscape: boolean
}

/** Made once from the pressed asset. One field per widget. */
export interface StaticMetadata {
  air?: { text?: string; channelLogo?: SizedImage; date?: string; time?: string }
  audioSubtitle?: { assetAudioLanguage?: string[]; assetSubtitleLanguage?: string[] }
  available?: { text?: string }
  description?: { description?: string; seasonEpisode?: string }
  directorCast?: { directors?: string[]; actors?: string[] }
  info: InfoData
  subtitle?: { originalName?: string | number | boolean | null }
  tags?: { parentalRating?: string; quality?: string; audioType?: string }
  title: TitleData
  provider: { providerLogoUrl?: string; isProviderAsset: boolean }
}

/** Follows the loaded asset. */
export interface DynamicMetadata {
  /** In percent, and in minutes. */
  progress?: { watchedProgress?: number; remainingTime?: number }
  purchase: PurchaseData
  info: InfoData
  title: TitleData
  poster: PosterData
}

export type DetailsMetadata = StaticMetadata & Partial<DynamicMetadata>
