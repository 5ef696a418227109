import { useEffect, useRef } from 'react'
import type { FocusableListHandle } from '../../../ui/focusableList/FocusableListProps'
import type { RailCard } from '../model/RailCard'

/** What the viewer has just watched moves to the front of some rails; the focus follows it. Returns the list's ref. */
export const useReturnToFirstCard = (cards: readonly RailCard[]) => {
  const listRef = useRef<FocusableListHandle>(null)
  const firstId = cards[0]?.data?.id
  const rememberedId = useRef(firstId)

  useEffect(() => {
    if (firstId === undefined) return
    if (rememberedId.current !== undefined && rememberedId.current !== firstId) listRef.current?.scrollTo(0)
    rememberedId.current = firstId
  }, [firstId])

  return listRef
}
