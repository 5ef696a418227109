import { useState } from 'react'
import { showFailure, useFailures } from '@/errors/useFailures'
import type { PinPopupGroup } from '@/parental/pinConstants'
import { type PinPopupType, PinPopupTypes } from '@/parental/pinConstants'
import { type PinPopupRequest, showPinPopup } from '../showPinPopup'
import { closePinChange, useShowSuccessModal } from './useShowSuccessModal'

const isPinUpdate = (actionName: string) => /\.update(Parental|Purchase)Pin$/.test(actionName)

/** The first steps of the two PIN changes. Each asks for the new PIN twice and ends in the success dialog. */
export const usePinPopupSettings = () => {
  const [changedKind, setChangedKind] = useState<PinPopupGroup>()
  useShowSuccessModal(setChangedKind, changedKind)
  useFailures(isPinUpdate, showFailure)

  const createChange = (kind: PinPopupGroup, first: PinPopupType, second: PinPopupType): PinPopupRequest => {
    const onBackPressed = () => closePinChange(kind)
    return {
      type: first,
      onBackPressed,
      onConfirm: newPin => showPinPopup({ type: second, newPin, onBackPressed, onConfirm: () => setChangedKind(kind) }),
    }
  }
  const { Parental, Purchase } = PinPopupTypes
  return {
    newParentalPin: createChange(Parental, Parental.New, Parental.Confirm),
    newPurchasePin: createChange(Purchase, Purchase.ChangePin, Purchase.ConfirmPinChange),
  }
}
