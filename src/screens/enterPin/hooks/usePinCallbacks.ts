import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { type CallbackEntry, callbackManager } from '../../../navigation/callbackManager'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { EnterPinPopupCallbackId } from '../../../parental/pinConstants'

const { confirm: CONFIRM, goBack: GO_BACK } = EnterPinPopupCallbackId

const isPinPopupInFront = (): boolean => navigationServices.getCurrentScreen() === Screens.EnterPinPopup

/** Leaves the navigation to the opener's back callback, where there is one. */
export const cancelPinEntry = (): void => {
  if (callbackManager.hasCallback(GO_BACK)) callbackManager.propagate(GO_BACK)
  else navigationServices.goBack()
}

/** Frees the popup's callback ids when it closes. The returned function reaches the opener even after that. */
export const usePinCallbacks = (): ((digits?: number[]) => void) => {
  const releasedConfirm = useRef<CallbackEntry['cb']>(undefined)

  useFocusEffect(
    useCallback(() => {
      releasedConfirm.current = undefined
      return () => {
        // The ids belong to the next PIN popup already.
        if (isPinPopupInFront()) return
        releasedConfirm.current = callbackManager.listeners.get(CONFIRM)
        callbackManager.unsubscribe([CONFIRM, GO_BACK])
      }
    }, []),
  )

  return useCallback(digits => (releasedConfirm.current ?? callbackManager.listeners.get(CONFIRM))?.(digits), [])
}
