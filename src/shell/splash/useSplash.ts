/*
 * Decides when the splash goes away, using two independent timers that both end in `hideSplash`.
 * The short one starts once the start has ended and the look has nothing left to play; the long
 * one starts with the device's completed boot and is the upper limit. The caller must be an
 * observer, since the state of the start is read from observables during render.
 */
import { runInAction } from 'mobx'
import { useCallback, useEffect, useState } from 'react'
import type { SplashExtensionEnum } from '@/config/config'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { isUpdateRequired } from '@/widgets/errors/isUpdateRequired'
import { isSplashVisible } from './isSplashVisible'
import { getSplashLook } from './SplashSource'
import { SPLASH_EXTENDED_TIME, SPLASH_MAXIMAL_DISPLAY_TIME, SPLASH_MINIMAL_DISPLAY_TIME } from './splashTimes'
import { useBootCompleted } from './useBootCompleted'

/** A critical error or a required update ends it, too, although the state stays what it was. */
const hasStartEnded = () =>
  [AppStoreState.LOADED, AppStoreState.LOADED_OFFLINE].includes(runState.appStoreState) ||
  errorStore.hasError(ErrorType.Critical) ||
  isUpdateRequired()

/** For an observer. Once hidden, the splash never returns. */
export const useSplash = (type?: SplashExtensionEnum) => {
  const look = getSplashLook(type)
  const [isVisible, setIsVisible] = useState(true)
  const [isVideoCompleted, setIsVideoCompleted] = useState(false)
  const { bootCompleted } = useBootCompleted()
  // Local state drives the splash itself, the shared box tells the screens below. The stable
  // identity keeps the effects from restarting their timers.
  const hideSplash = useCallback(() => {
    setIsVisible(false)
    runInAction(() => isSplashVisible.set(false))
  }, [])
  // A still picture or a gif needs no report of its end; any other look waits for
  // `setIsVideoCompleted`.
  const isDone = hasStartEnded() && (isVideoCompleted || look.isStatic || look.isGif)

  useEffect(() => {
    if (!isDone) return
    const timer = setTimeout(hideSplash, SPLASH_MINIMAL_DISPLAY_TIME)
    return () => clearTimeout(timer)
  }, [isDone, hideSplash])

  useEffect(() => {
    if (!bootCompleted || !isVisible) return
    let timer = setTimeout(() => {
      // The state is read when the timer fires, not when it was set. Reusing `timer` lets the
      // cleanup cancel the extension too.
      if (runState.appStoreState === AppStoreState.INITIALIZING) timer = setTimeout(hideSplash, SPLASH_EXTENDED_TIME)
      else hideSplash()
    }, SPLASH_MAXIMAL_DISPLAY_TIME)
    return () => clearTimeout(timer)
  }, [bootCompleted, isVisible, hideSplash])

  return { ...look, isVisible, hideSplash, setIsVideoCompleted }
}
