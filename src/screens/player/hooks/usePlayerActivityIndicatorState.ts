import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { playerStore } from '@/player/PlayerStore'

const LOADER_DELAY_MS = 1000

/** A load begins with questions to the service, of which the player knows nothing yet. */
const isWaiting = (): boolean => {
  const { isPlayerInLoadingState, state } = playerStore
  return isPlayerInLoadingState || state === 'LOADING' || state === 'BUFFERING'
}

/** True once the viewer has waited for a second, until the picture is there. */
export const usePlayerActivityIndicatorState = (): boolean => {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const stop = reaction(
      isWaiting,
      isWaiting => {
        clearTimeout(timer)
        if (isWaiting) timer = setTimeout(() => setIsShown(true), LOADER_DELAY_MS)
        else setIsShown(false)
      },
      { fireImmediately: true },
    )
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [])
  return isShown
}
