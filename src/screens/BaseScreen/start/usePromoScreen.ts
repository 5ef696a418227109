import { appStore } from '@integration'
import { useIsFocused } from '@react-navigation/native'
import { when } from 'mobx'
import { useEffect, useState } from 'react'
import { getStaticAssetsUrl } from '@/localization/i18n'
import { navigateToDeviceLimitReachedScreen } from '@/navigation/navigateToDeviceLimitReachedScreen'
import { styleHelpers } from '@/ui/styleHelpers'
import { getRootTheme } from '@/ui/theme/screenThemes'
import {
  canHomeOpen,
  continueLoading,
  isHomeComplete,
  keepRailsLoading,
  leaveForHome,
  promoScreenInit,
} from './homeStart'
import { initTimeouts } from './initTimeouts'

/** After this the home page opens with whatever has arrived. */
const START_LIMIT_MS = 10_000
/** On a slow line, the page doesn't wait longer than this for its channel to start. */
const CHANNEL_LIMIT_MS = 2000

/** Prepares the home page and opens it. For an observer. */
export const usePromoScreen = () => {
  const { deviceLimitExceeded } = appStore.deviceStore
  const canPrepare = !appStore.loginStore.isPostLoginProcessing && !deviceLimitExceeded
  // Under the PIN popup of the first channel, or the device limit, the page waits for the viewer.
  const isInFront = useIsFocused()
  const [hasContinued, setHasContinued] = useState(false)

  useEffect(() => {
    if (!canPrepare) return
    void promoScreenInit()
    const stopLoading = keepRailsLoading()
    const stopWaiting = when(canHomeOpen, () => {
      continueLoading()
      setHasContinued(true)
    })
    return () => {
      stopWaiting()
      stopLoading()
    }
  }, [canPrepare])

  useEffect(() => {
    if (!deviceLimitExceeded) return
    // The navigator handles actions only after its own effects have run.
    const timer = setTimeout(navigateToDeviceLimitReachedScreen)
    return () => clearTimeout(timer)
  }, [deviceLimitExceeded])

  const mayLeave = canPrepare && isInFront
  useEffect(() => {
    if (!mayLeave || !hasContinued) return
    return when(isHomeComplete, leaveForHome, { timeout: CHANNEL_LIMIT_MS, onError: leaveForHome })
  }, [mayLeave, hasContinued])

  useEffect(() => {
    if (!mayLeave) return
    const timer = setTimeout(() => {
      initTimeouts()
      leaveForHome()
    }, START_LIMIT_MS)
    return () => clearTimeout(timer)
  }, [mayLeave])

  return {
    containerStyle: [styleHelpers.flexOneCentered, { backgroundColor: getRootTheme().backgroundColor }],
    loaderGifSource: { uri: `${getStaticAssetsUrl() ?? ''}assets/rolling.gif` },
  }
}
