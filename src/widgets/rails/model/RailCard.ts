/*
 * Defines the card that rails draw, and the ways to tell two cards apart. `keyExtractorFromCard`
 * identifies a card in its list, the cache keys add a little of what changes its look, and
 * `isSameCard` compares the data itself.
 */
import { compareStructural } from 'mobx'
import { type CardData, HERO_CHANNEL, HERO_CHANNEL_AND_PROGRAM } from '../../Card/CardData'

export enum CardStateEnum {
  loading = 'loading',
  error = 'error',
  loaded = 'loaded',
  showMore = 'showMore',
}

/**
 * Only a loaded card has data; the optional `data` of the others lets code test `card.data`
 * without checking the state first.
 */
export type RailCard =
  | { state: CardStateEnum.loaded; data: CardData }
  | { state: Exclude<CardStateEnum, CardStateEnum.loaded>; data?: undefined }

export const toLoadedCard = (data: CardData): RailCard => ({ state: CardStateEnum.loaded, data })

export const generateCardLoading = (count: number): RailCard[] =>
  Array.from({ length: count }, () => ({ state: CardStateEnum.loading }))

export const generateCardShowMore = (): RailCard => ({ state: CardStateEnum.showMore })

/**
 * A card without data is told apart by its position: a show-more card at index 3 gets
 * `showMore-3`.
 */
export const keyExtractorFromCard = ({ state, data }: RailCard, index: number): string =>
  `${state}-${data ? data.id : index}`

export const cardCollectionCacheKeyExtractor = (card: RailCard, index: number): string =>
  card.data ? `${card.data.id}-${card.data.isPurchased}` : keyExtractorFromCard(card, index)

export const cardHeroCacheKeyExtractor = (card: RailCard, index: number): string | undefined => {
  const key = cardCollectionCacheKeyExtractor(card, index)
  // The programme's id joins the key so that a new programme changes it: `7-true-9` for channel 7
  // with programme 9. A loaded card of another type has no hero key.
  if (!card.data || card.data.type === HERO_CHANNEL) return key
  return card.data.type === HERO_CHANNEL_AND_PROGRAM ? `${key}-${card.data.idProgram}` : undefined
}

/** Without the lock image, an element that follows from the item. In whole percent: playback changes it constantly. */
const toLook = ({ data }: RailCard) => ({
  ...data,
  lockImage: undefined,
  watchedPercentage: Math.round(data?.watchedPercentage ?? -1),
  watchedProgress: Math.ceil(data?.watchedProgress ?? -1),
})

/** Whether two cards look the same. */
export const isSameCard = (a: RailCard, b: RailCard | undefined): boolean =>
  a === b || (a.state === b?.state && compareStructural(toLook(a), toLook(b)))
