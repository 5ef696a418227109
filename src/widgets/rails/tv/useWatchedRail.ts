import type { RailCard } from '../model/RailCard'
import type { PressOptions } from '../press/useOnPress'
import { type PageRailSource, usePageRail } from './PageRail'
import { useReturnToFirstCard } from './useReturnToFirstCard'

/** A page's rail that starts with what was watched last, and answers INFO and play/pause. */
export const useWatchedRail = (
  source: PageRailSource,
  cards: RailCard[],
  onItemPressedAction: PressOptions['onItemPressedAction'],
) => {
  const pageRail = usePageRail(source, cards, { onItemPressedAction })
  return { ...pageRail, answersKeys: true, listRef: useReturnToFirstCard(cards) }
}
