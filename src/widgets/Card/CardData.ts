import type { ReactNode } from 'react'
import type { Theme } from '@/ui/theme/Theme'

export const HERO_CHANNEL = 'HERO_CHANNEL'
export const HERO_CHANNEL_AND_PROGRAM = 'HERO_CHANNEL_AND_PROGRAM'

export type TitleIconName = 'record' | 'recordSeries' | 'mosaicIcon' | 'googlePlayLogo' | 'googlePlayGamesLogo'

export interface CardTitleData {
  text: string | undefined
  iconName?: TitleIconName | undefined
}

export interface FutureLabel {
  firstLine: string
  secondLine: string
}

export interface AirTime {
  channelName?: string | undefined
  startDate?: number | undefined
  /** Only for a programme that hasn't started. */
  futureLabel?: FutureLabel | undefined
}

export interface CardRating {
  rating: string
  imageUrl: string
  imageAspectRatio: '1x1' | '2x1'
}

/** All that a card can show; each converter sets the fields of its kind. Times and durations are milliseconds. */
export interface CardData {
  id: number
  /** A plain text on hero and episode cards. */
  title?: CardTitleData | string | undefined
  imageUrl?: string | undefined
  /** The line under the title, whatever the card shows; an episode has "S2:E5 Pilot". */
  episode?: string | undefined
  airTime?: AirTime | undefined
  rating?: CardRating | undefined
  locked?: boolean | undefined
  /** A view element: never clone or serialise a card. */
  lockImage?: ReactNode
  /** From this and the next, `hasPurchaseBadge` tells whether the card says that the asset must be paid for. */
  isPurchased?: boolean | undefined
  isPurchasable?: boolean | undefined
  watchedPercentage?: number | undefined

  // Recordings.
  /** Days. */
  expiresIn?: number | undefined
  isSeriesRecord?: boolean | undefined
  isNewEpisode?: boolean | undefined
  totalRecordedEpisodes?: number | undefined

  // Episodes and scheduled recordings.
  watchedProgress?: number | undefined
  isFutureProgram?: boolean | undefined
  /** A press doesn't play it, so it has no play sign. */
  opensDetails?: boolean | undefined
  duration?: number | undefined
  episodeNumber?: number | undefined
  description?: string | undefined
  startDate?: number | undefined
  channelName?: string | undefined
  catchupAvailableTime?: number | undefined

  // Channels of a hero rail.
  type?: typeof HERO_CHANNEL | typeof HERO_CHANNEL_AND_PROGRAM
  idProgram?: number | undefined
  imageChannelUrl?: string | undefined
  endDate?: number | undefined
  isFavorite?: boolean | undefined
  presentFavoriteIndicator?: boolean | undefined
  isMosaic?: boolean | undefined
  isLive?: boolean | undefined
}

export interface CardImageDimensions {
  width: number
  height: number
}

/** What every card kind takes, on every device. */
export interface CardKindProps {
  card: CardData
  cardImageDimensions: CardImageDimensions
  theme: Theme
}

export const toTitleData = (title: CardData['title']): CardTitleData =>
  typeof title === 'object' ? title : { text: title }

export const hasPurchaseBadge = ({ isPurchased, isPurchasable }: CardData): boolean =>
  !isPurchased || Boolean(isPurchasable)
