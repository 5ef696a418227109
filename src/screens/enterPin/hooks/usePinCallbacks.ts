import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { type CallbackEntry, callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { EnterPinPopupCallbackId } from '@/parental/pinConstants'

const { confirm: CONFIRM, goBack: GO_BACK } = EnterPinPopupCallbackId

const isPinPopupInFront = (): boolean => navigationServices.getCurrentScreen() === Screens.EnterPinPopup

/** Leaves the navigation to the opener's back callback, where there is one. */
export const cancelPinEntry = (): void => {
  if (callbackManager.hasCallback(GO_BACK)) callbackManager.propagate(GO_BACK)
  else navigationServices.goBack()
}

/** Takes the callbacks out of the manager. */
const releaseCallbacks = (): CallbackEntry[] => {
  const ids = [CONFIRM, GO_BACK]
  const released = ids.flatMap(id => {
    const cb = callbackManager.listeners.get(id)
    return cb ? [{ id, cb }] : []
  })
  callbackManager.unsubscribe(ids)
  return released
}

/** Frees the popup's callback ids when it closes. The returned function reaches the opener even after that. */
export const usePinCallbacks = (): ((digits?: number[]) => void) => {
  const released = useRef<CallbackEntry[]>([])

  useFocusEffect(
    useCallback(() => {
      // A screen above the popup has closed, and no other opener has come meanwhile.
      if (!callbackManager.hasCallback(CONFIRM)) callbackManager.subscribe(released.current)
      released.current = []
      return () => {
        // The ids belong to the next PIN popup already.
        if (!isPinPopupInFront()) released.current = releaseCallbacks()
      }
    }, []),
  )

  return useCallback(digits => {
    const confirm = released.current.find(({ id }) => id === CONFIRM)?.cb ?? callbackManager.listeners.get(CONFIRM)
    confirm?.(digits)
  }, [])
}
