import { useMemo, useState } from 'react'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { COMMON_MODAL_BUTTONS } from '@/focus/knownFocusables'
import { navigationServices } from '@/navigation/navigationServices'
import { checkPinEntry } from '@/parental/pin/checkPinEntry'
import { getLabelsByType } from '@/parental/pin/pinTexts'
import { saveNewPin } from '@/parental/pin/saveNewPin'
import { useIsStillShown } from '@/parental/pin/useIsStillShown'
import { type EnterPinPopupParams, PinPopupTypes } from '@/parental/pinConstants'
import { font400, font700 } from '@/ui/fonts'
import {
  PIN_PARENTAL_ERROR_SCALE,
  PIN_PARENTAL_RATING_SCALE,
  PIN_SUB_TITLE_SCALE,
  PIN_TITLE_SCALE,
} from '@/ui/textScales'
import { getRootTheme } from '@/ui/theme/screenThemes'
import type { LockOutProps } from '../enterPinPopupWrapper'
import { cancelPinEntry, usePinCallbacks } from './usePinCallbacks'

const BACK_BUTTON_ID = { group: FocusableGroups.codeBoxButtons, id: COMMON_MODAL_BUTTONS.back }

const createLook = () => {
  const theme = getRootTheme()
  const { fontSize, textColor } = theme
  return {
    theme,
    titleStyle: font700(fontSize * PIN_TITLE_SCALE, textColor),
    subtitleStyle: font400(fontSize * PIN_SUB_TITLE_SCALE, textColor),
    parentalRatingStyle: font400(fontSize * PIN_PARENTAL_RATING_SCALE, textColor),
    errorStyle: font400(fontSize * PIN_PARENTAL_ERROR_SCALE, textColor),
  }
}

type Options = Omit<EnterPinPopupParams, 'parentalRating'> & Pick<LockOutProps, 'onPinEntered'>

export const useEnterPinPopupTV = ({ type, subType, newPin, onPinEntered }: Options) => {
  const [look] = useState(createLook)
  const [wrongPin, setWrongPin] = useState(false)
  const [isChecking, setIsChecking] = useState(false)
  const [resetCodeTrigger, setResetCodeTrigger] = useState(0)
  const labels = useMemo(() => getLabelsByType(type, subType), [type, subType])
  const confirm = usePinCallbacks()
  const isStillShown = useIsStillShown()
  const isAccess = type === PinPopupTypes.Access

  const resetCode = () => setResetCodeTrigger(count => count + 1)

  const finish = (isCorrect: boolean) => {
    if (!isCorrect) {
      setWrongPin(true)
      resetCode()
    } else if (isStillShown()) {
      // For every other type the opener decides what follows.
      if (isAccess) navigationServices.goBack()
      confirm()
    }
  }

  const onCodeComplete = async (digits: number[]) => {
    const code = digits.join('')
    if (isAccess || type === PinPopupTypes.Purchase.NewPurchase) {
      setIsChecking(true)
      const isCorrect = await checkPinEntry({ code, pinType: type, onPinEntered })
      setIsChecking(false)
      if (isCorrect === undefined) resetCode()
      else finish(isCorrect)
    } else if (newPin?.length) {
      const isCorrect = newPin.join('') === code
      // Empty boxes invite another try.
      if (isCorrect && !(await saveNewPin(type, code))) return resetCode()
      onPinEntered(isCorrect)
      finish(isCorrect)
    } else {
      resetCode()
      confirm(digits)
    }
  }

  const handleClose = (): true => {
    resetCode()
    if (isAccess) cancelPinEntry()
    else navigationServices.goBack()
    return true
  }

  return {
    ...look,
    ...labels,
    wrongPin,
    isChecking,
    resetCodeTrigger,
    focusableId: BACK_BUTTON_ID,
    onCodeChange: () => setWrongPin(false),
    onCodeComplete,
    handleClose,
  }
}
