import { reaction } from 'mobx'
import { useCallback, useEffect, useRef, useState } from 'react'
import { useStableCallback } from '@/hooks/useStableCallback'
import { useTimeout } from '@/hooks/useTimeout'
import { SubtitleInset } from '@/platform/player/surface'
import { ANIMATION_DELAY_FADE_OUT } from '@/player/constants'
import { playerStore } from '@/player/PlayerStore'
import { useSubtitles } from '@/player/useSubtitles'
import { transition } from '@/ui/animation/transition'

const FADE_OUT_MS = 500
const OPAQUE = { opacity: 1, ...transition('opacity', 0) }
const FADED = { opacity: 0, ...transition('opacity', FADE_OUT_MS) }

/** @param isKeptOpaque The overlay holds something else than the controls, and must not fade with them. */
export const useShowingControllers = (isKeptOpaque = false) => {
  const [isUIVisible, setIsUIVisible] = useState(false)
  const hideTimeout = useTimeout()
  const isTouched = useRef(false)

  const hideLater = useCallback(() => {
    if (playerStore.isShowingHiddenChannels || isTouched.current) hideTimeout.clear()
    else hideTimeout.start(() => setIsUIVisible(false), ANIMATION_DELAY_FADE_OUT)
  }, [hideTimeout])

  const showControllersCallback = useCallback(() => {
    setIsUIVisible(true)
    hideLater()
  }, [hideLater])

  useEffect(
    () => reaction(() => playerStore.isShowingHiddenChannels, showControllersCallback, { fireImmediately: true }),
    [showControllersCallback],
  )

  useEffect(
    () =>
      reaction(
        () => playerStore.timeEventLock,
        isLocked => isLocked && showControllersCallback(),
      ),
    [showControllersCallback],
  )

  /** Returns true when the controls were hidden: the press that revealed them does nothing else. */
  const activateUIIfOff = useStableCallback((): boolean => {
    showControllersCallback()
    return !isUIVisible
  })

  const switchActivationUI = useStableCallback(() => (isUIVisible ? setIsUIVisible(false) : showControllersCallback()))

  const setTouched = (isOn: boolean) => () => {
    isTouched.current = isOn
    hideLater()
  }

  const isOverlayVisible = isUIVisible || isKeptOpaque
  useSubtitles(isOverlayVisible ? SubtitleInset.controls : SubtitleInset.nothing)

  return {
    isUIVisible,
    setIsUIVisible,
    /** The style of the overlay, which must be a `MovingView`. */
    fadeAnimation: isOverlayVisible ? OPAQUE : FADED,
    hideTimeout,
    showControllersCallback,
    activateUIIfOff,
    switchActivationUI,
    /** For the view around the controls: they stay for as long as a finger is on them. */
    touchHandlers: { onTouchStart: setTouched(true), onTouchEnd: setTouched(false), onTouchCancel: setTouched(false) },
  }
}
