import { appStore } from '@integration'
import { useEffect, useRef } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { knownPlaces } from '@/platform/player/knownPlaces'
import type { CardData } from '../Card/CardData'
import type { RailCard } from './model/RailCard'

const wasWatchedHere = ({ id, type }: CardData) => {
  const recordingId = appStore.recordRepository.getSingleRecord(id)?.data.id
  // A channel is the last one that was watched on this device.
  return type !== undefined || knownPlaces.has(String(id)) || knownPlaces.has(String(recordingId))
}

/**
 * What the viewer has just watched moves to the front of some rails. Calls `scrollToStart`, so that it is in sight. What
 * another device has watched moves nothing under the viewer.
 */
export const useReturnToFirstCard = (cards: readonly RailCard[], scrollToStart: () => void): void => {
  const first = cards[0]?.data
  const latest = useLatest(() => first && wasWatchedHere(first) && scrollToStart())
  const firstId = first?.id
  const rememberedId = useRef(firstId)

  useEffect(() => {
    if (firstId === undefined) return
    if (rememberedId.current !== undefined && rememberedId.current !== firstId) latest.current()
    rememberedId.current = firstId
  }, [firstId, latest])
}
