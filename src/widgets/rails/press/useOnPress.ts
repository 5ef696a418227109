/*
 * Turns a press on a card's index into navigation. The handler deals with the show-more card
 * first, then finds the store's item behind the card and hands it to `onItemPressedAction`, or
 * without one chooses by the item's class. An action gets the card's data along with the item, as
 * the hero rail reads `isPurchased` from it.
 */
import { isEntity, Linear, LinkAsAsset, type RailItem, type RailStoreV2 } from '@integration'
import { useCallback } from 'react'
import { goToDetailsScreen } from '@/details/entry/goToDetailsScreen'
import { handlePressCategoryRail, handlePressShowMore } from '@/details/entry/linkCards'
import type { CardData } from '../../Card/CardData'
import { openGridItem } from '../../grid/openGridItem'
import { getRailItemByCardIndex } from '../model/itemsToCards'
import { CardStateEnum, type RailCard } from '../model/RailCard'

export interface PressedItem {
  item: RailItem
  card: CardData
  railStore: RailStoreV2
}

export interface PressOptions {
  cards: readonly RailCard[]
  railStore: RailStoreV2
  /** Replaces the default, which opens a link card's target or any other item's details. */
  onItemPressedAction?: ((pressed: PressedItem) => void) | undefined
  /** The details open above the current screen. */
  pushToStack?: boolean | undefined
}

/** Returns the press handler of a rail, which takes a card's index. */
export const useOnPress = (options: PressOptions) => {
  const { cards, railStore, onItemPressedAction, pushToStack } = options
  return useCallback(
    (index: number): void => {
      const card = cards[index]
      // This card has no data, so the lookup below finds nothing and the handler ends there.
      if (card?.state === CardStateEnum.showMore) handlePressShowMore(railStore)
      const item = getRailItemByCardIndex(railStore, cards, index)
      // The store may have dropped the item since the cards were built; such a press does nothing.
      if (!item || !card?.data) return
      if (onItemPressedAction) onItemPressedAction({ item, card: card.data, railStore })
      else if (item instanceof LinkAsAsset) handlePressCategoryRail(item)
      else if (item instanceof Linear) openGridItem(item, railStore.subtype)
      else if (isEntity(item)) goToDetailsScreen({ initialAsset: item, context: railStore.subtype, pushToStack })
    },
    [cards, railStore, onItemPressedAction, pushToStack],
  )
}
