import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { playerStore } from '../../../player/PlayerStore'

const LOADER_DELAY_MS = 4000

/** True once the player has been loading or buffering for a while, until it is ready. */
export const usePlayerActivityIndicatorState = (): boolean => {
  const [isShown, setIsShown] = useState(false)
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const stop = reaction(
      () => playerStore.state,
      state => {
        if (state === 'LOADING' || state === 'BUFFERING') timer ??= setTimeout(() => setIsShown(true), LOADER_DELAY_MS)
        else if (state === 'READY') {
          clearTimeout(timer)
          timer = undefined
          setIsShown(false)
        }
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
