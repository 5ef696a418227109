import { useEffect } from 'react'
import { forgetLongPause, togglePlayPause } from '@/player/control/togglePlayPause'

/** For the player screen: a pause ends with it. */
export const useTogglePlayPause = (): (() => void) => {
  useEffect(() => forgetLongPause, [])
  return togglePlayPause
}
