import { appStore, featureEnabler } from '@integration'
import { useFocusEffect } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useCallback, useEffect, useState } from 'react'
import { useLatest as useUpdatedRef } from '@/hooks/useLatest'
import { useTimeout } from '@/hooks/useTimeout'
import { playerStore } from '@/player/PlayerStore'
import { isPlayModeSupportZapper } from '@/player/PlayMode'
import { ZAPPER_FADE_OUT_TIMEOUT } from './constants'

export { useUpdatedRef }

/** An operator's tree may lack the zapper, which would open as an empty box that takes the keys. */
const isZapperOffered = () =>
  featureEnabler.variation('ZAPPER_ENABLED') && (!appStore.rootStore || appStore.rootStore.zapper !== undefined)

export interface ZapperVisibility {
  isZapperVisible: boolean
  isZapperAvailable: boolean
  showZapperAndHideAfterTimeout(): void
  hideZapper(): void
  /** Keeps the zapper open under another screen, until the player is in front again. */
  clearZapperHidingTimeout(): void
}

/** For the player screen, which must be an observer. */
export const useZapperVisibility = (): ZapperVisibility => {
  const [isZapperVisible, setIsZapperVisible] = useState(false)
  const isVisible = useUpdatedRef(isZapperVisible)
  const hideTimeout = useTimeout()

  const showZapperAndHideAfterTimeout = useCallback(() => {
    setIsZapperVisible(true)
    hideTimeout.start(() => setIsZapperVisible(false), ZAPPER_FADE_OUT_TIMEOUT)
  }, [hideTimeout])

  const hideZapper = useCallback(() => {
    setIsZapperVisible(false)
    hideTimeout.clear()
  }, [hideTimeout])

  useFocusEffect(
    useCallback(() => {
      if (isVisible.current) showZapperAndHideAfterTimeout()
    }, [isVisible, showZapperAndHideAfterTimeout]),
  )

  // Its id: a channel that goes on to its next programme is a new asset, too.
  useEffect(() => reaction(() => playerStore.asset?.id, hideZapper), [hideZapper])

  return {
    isZapperVisible,
    isZapperAvailable: isPlayModeSupportZapper(playerStore.currentPlayMode) && isZapperOffered(),
    showZapperAndHideAfterTimeout,
    hideZapper,
    clearZapperHidingTimeout: hideTimeout.clear,
  }
}
