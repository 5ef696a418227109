import { useIsFocused } from '@react-navigation/native'
import { useEffect, useLayoutEffect } from 'react'
import { useLatest } from '@/hooks/useLatest'
import { useBackButton } from '@/platform/back/useBackButton'
import { runningNavigation } from '@/stores/runningNavigation'
import type { FocusWrapperOptions } from './FocusWrapperOptions'
import { focusRegistry } from './focusRegistry'
import { withFocusBackHandler } from './withFocusBackHandler'

interface FocusedScreen {
  screenName: string
  isHistoryEnabled: boolean
  options?: FocusWrapperOptions | undefined
}

const goBackNow = () => {
  if (focusRegistry.getShouldFireBackAfterFocus() && runningNavigation.canGoBack()) runningNavigation.goBack()
  focusRegistry.setShouldFireBackAfterFocus(false)
}

/** Makes a screen the current one of the focus registry while it is in front. */
export const useWithFocus = ({ screenName, isHistoryEnabled, options }: FocusedScreen): void => {
  const isFocused = useIsFocused()
  const isModal = options?.isModal

  // Before paint: the screen's views register after paint, under the screen that is current then.
  useLayoutEffect(() => {
    focusRegistry.handleScreenMount(screenName)
    focusRegistry.handleScreenFocus(screenName, isHistoryEnabled)
    focusRegistry.addFocusEventListener({
      focusEventKeyEnum: 'BACK_READY',
      eventHandler: goBackNow,
      screen: screenName,
    })
    return () => focusRegistry.handleScreenUnmount(screenName, isModal)
  }, [screenName, isHistoryEnabled, isModal])

  useEffect(() => {
    if (isFocused && focusRegistry.handleScreenFocus(screenName, isHistoryEnabled)) focusRegistry.restoreFocus()
  }, [isFocused, screenName, isHistoryEnabled])

  // Subscribes only once: subscribing again would put the screen's handler ahead of its popup's.
  const back = useLatest({ isFocused, screenName, options })
  useBackButton(() => withFocusBackHandler(back.current))
}
