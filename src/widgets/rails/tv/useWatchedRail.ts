import { useRef } from 'react'
import type { FocusableListHandle } from '@/ui/focusableList/FocusableListProps'
import type { RailCard } from '../model/RailCard'
import type { PressOptions } from '../press/useOnPress'
import { useReturnToFirstCard } from '../useReturnToFirstCard'
import { type PageRailSource, usePageRail } from './PageRail'

/** A page's rail that starts with what was watched last, and answers INFO and play/pause. */
export const useWatchedRail = (
  source: PageRailSource,
  cards: RailCard[],
  onItemPressedAction: PressOptions['onItemPressedAction'],
) => {
  const pageRail = usePageRail(source, cards, { onItemPressedAction })
  const listRef = useRef<FocusableListHandle>(null)
  useReturnToFirstCard(cards, () => listRef.current?.scrollTo(0))
  return { ...pageRail, answersKeys: true, listRef }
}
