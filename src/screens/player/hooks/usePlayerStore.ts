import { autorun } from 'mobx'
import { useEffect, useState } from 'react'
import { playerStore } from '@/player/PlayerStore'

/** Follows the two flags, also in a view that is no observer. */
export const usePlayerStore = () => {
  const [isPlaying, setIsPlaying] = useState(() => playerStore.isPlaying)
  const [isPaused, setIsPaused] = useState(() => playerStore.isPaused)
  useEffect(
    () =>
      autorun(() => {
        setIsPlaying(playerStore.isPlaying)
        setIsPaused(playerStore.isPaused)
      }),
    [],
  )
  return { isPaused, isPlaying }
}
