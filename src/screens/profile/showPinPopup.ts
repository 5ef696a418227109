import { callbackManager } from '@/navigation/callbackManager'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { EnterPinPopupCallbackId, type EnterPinPopupParams } from '@/parental/pinConstants'

export interface PinPopupRequest extends EnterPinPopupParams {
  /** An access popup doesn't close itself on Back: this must. */
  onBackPressed: () => void
  /** Gets the digits when the popup asked for a new PIN. */
  onConfirm: (digits: number[]) => void
}

/** A popup that is already shown is replaced, so that the steps of a PIN change don't pile up. */
export const showPinPopup = ({ onBackPressed, onConfirm, ...params }: PinPopupRequest): void => {
  const isShown = navigationServices.getCurrentScreen() === Screens.EnterPinPopup
  const open = isShown ? navigationServices.replace : navigationServices.navigate
  open(Screens.EnterPinPopup, params)
  callbackManager.subscribe([
    { id: EnterPinPopupCallbackId.goBack, cb: onBackPressed },
    { id: EnterPinPopupCallbackId.confirm, cb: onConfirm },
  ])
}
