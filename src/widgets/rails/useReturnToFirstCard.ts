import { useEffect, useRef } from 'react'
import { useLatest } from '../../hooks/useLatest'
import type { RailCard } from './model/RailCard'

/** What the viewer has just watched moves to the front of some rails. Calls `scrollToStart`, so that it is in sight. */
export const useReturnToFirstCard = (cards: readonly RailCard[], scrollToStart: () => void): void => {
  const latest = useLatest(scrollToStart)
  const firstId = cards[0]?.data?.id
  const rememberedId = useRef(firstId)

  useEffect(() => {
    if (firstId === undefined) return
    if (rememberedId.current !== undefined && rememberedId.current !== firstId) latest.current()
    rememberedId.current = firstId
  }, [firstId, latest])
}
