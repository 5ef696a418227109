/*
 * Turns a rail store's items into the cards to draw and sums up the rail's state.
 * `computeRailState` combines both with the check for a lone logo; `toCard` converts a single
 * item, so the rules for duplicates and trailing cards don't depend on the kind of rail.
 * `getRailItemByCardIndex` goes the other way, from a card back to its item.
 */
import { Logo, type RailItem, type RailStoreV2 } from '@integration'
import { isTV } from '@/platform/device'
import { clamp } from '@/utils/numbers'
import { MAX_LOADING_PLACEHOLDERS } from './constants'
import { generateCardLoading, generateCardShowMore, type RailCard } from './RailCard'

export enum RailState {
  initialLoading = 'initialLoading',
  loaded = 'loaded',
  loadedEmpty = 'loadedEmpty',
  loadingMoreItems = 'loadingMoreItems',
}

export interface RailConfig {
  showMoreCard: boolean
}

/** Phones and tablets have an arrow beside the title instead of a show-more card. */
export const defaultRailConfig: RailConfig = { showMoreCard: isTV }

type RailItems = Pick<RailStoreV2, 'items' | 'isReady' | 'isLoadingState' | 'totalItemsCount' | 'presentShowMore'>

export type ToCard<Rail extends RailItems> = (item: Rail['items'][number], rail: Rail) => RailCard

/** One card per item id, followed by loading cards or by the show-more card. */
export const itemsToCards = <Rail extends RailItems>(rail: Rail, toCard: ToCard<Rail>, config: RailConfig) => {
  const { items } = rail
  const seenIds = new Set<number>()
  const cards: RailCard[] = []
  for (const item of items) {
    if (seenIds.has(item.id)) continue
    seenIds.add(item.id)
    cards.push(toCard(item, rail))
  }

  if (rail.isLoadingState) {
    // `items` is counted with its duplicates. At 20 items of 100 the 80 missing are cut to 6; at
    // 20 of 20 one placeholder still appears, while an empty rail with a total of 0 gets none.
    const missing = rail.totalItemsCount - items.length
    cards.push(...generateCardLoading(clamp(missing, items.length > 0 ? 1 : 0, MAX_LOADING_PLACEHOLDERS)))
  } else if (rail.presentShowMore && config.showMoreCard) {
    cards.push(generateCardShowMore())
  }
  return cards
}

export const getRailState = ({ items, isReady, isLoadingState }: RailItems): RailState => {
  // Has to come first: an empty rail that isn't ready is in its initial loading even while
  // `isLoadingState` is set.
  if (items.length === 0 && !isReady) return RailState.initialLoading
  if (isLoadingState) return RailState.loadingMoreItems
  return items.length === 0 ? RailState.loadedEmpty : RailState.loaded
}

/** Undefined unless the card is loaded and the store still has its item. */
export const getRailItemByCardIndex = (
  rail: Pick<RailStoreV2, 'items'>,
  cards: readonly RailCard[],
  index: number,
): RailItem | undefined => {
  // Matches by id, since dropped duplicates shift the indexes: for items 1, 2, 1, 3 the card at
  // index 2 belongs to the item at index 3.
  const data = cards[index]?.data
  return data && rail.items.find(({ id }) => id === data.id)
}

export const isRailLogoWidget = (items: readonly RailItem[]): boolean => items.length === 1 && items[0] instanceof Logo

export const computeRailState = <Rail extends RailItems>(rail: Rail, toCard: ToCard<Rail>, config: RailConfig) => ({
  railState: getRailState(rail),
  cards: itemsToCards(rail, toCard, config),
  isLogoWidget: isRailLogoWidget(rail.items),
})

export type RailRecord = ReturnType<typeof computeRailState>
