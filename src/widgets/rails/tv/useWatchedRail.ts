import type { RailCard } from '../model/RailCard'
import type { PressOptions } from '../press/useOnPress'
import { type PageRailSource, usePageRail } from './PageRail'
import { useRailRCUHandling } from './useRailRCUHandling'
import { useReturnToFirstCard } from './useReturnToFirstCard'

/** A page's rail that starts with what was watched last, and answers INFO and play/pause. */
export const useWatchedRail = (
  source: PageRailSource,
  cards: RailCard[],
  onItemPressedAction: PressOptions['onItemPressedAction'],
) => {
  const pageRail = usePageRail(source, cards, { onItemPressedAction })
  const { focusedItemIndex, isFocused } = pageRail.railFocusManager
  useRailRCUHandling({ rail: source.railStore, cards, focusedItemIndex, isFocused })
  return { ...pageRail, listRef: useReturnToFirstCard(cards) }
}
