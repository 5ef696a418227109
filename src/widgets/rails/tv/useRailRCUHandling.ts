import { isEntity, type RailStoreV2 } from '@integration'
import { isEpisodesRailContext } from '@/details/DetailsRoute'
import { useIsFocusedWhile } from '@/navigation/useIsFocusedWhile'
import { getRailItemByCardIndex } from '../model/itemsToCards'
import type { RailCard } from '../model/RailCard'
import { useInfoRCU } from './useInfoRCU'
import { useRailsGridsPlayPauseRCU } from './useRailsGridsPlayPauseRCU'

interface FocusedRail {
  rail: RailStoreV2
  cards: readonly RailCard[]
  focusedItemIndex: number
  isFocused: boolean
}

/** INFO and play/pause for the focused card. */
export const useRailRCUHandling = ({ rail, cards, focusedItemIndex, isFocused }: FocusedRail): void => {
  const item = getRailItemByCardIndex(rail, cards, focusedItemIndex)
  const takesKeys = useIsFocusedWhile(isFocused)
  const keys = {
    railSubtype: rail.subtype,
    asset: item && isEntity(item) ? item : undefined,
    skip: !takesKeys,
  }
  useInfoRCU({ ...keys, pushToStack: isEpisodesRailContext(rail.subtype) })
  useRailsGridsPlayPauseRCU(keys)
}
