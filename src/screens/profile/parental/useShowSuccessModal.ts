import { useEffect } from 'react'
import { i18n } from '@/localization/i18n'
import { callbackManager } from '@/navigation/callbackManager'
import { DialogCallbackId } from '@/navigation/DialogCallbackId'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getTypeOfPinString } from '@/parental/pin/pinTexts'
import type { PinPopupGroup } from '@/parental/pinConstants'
import { PinPopupTypes } from '@/parental/pinConstants'
import { isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { SuccessModalButtonIds, SuccessModalButtonKeys } from '../dialogButtons'
import { fireProfileEvent } from '../focus/profileEvents'
import { PopupTypesEnum, ProfileEventsEnum } from '../profileEnums'

/** Closes the popup in front, and gives the focus to the button that started the PIN change. */
export const closePinChange = (kind: PinPopupGroup): void => {
  navigationServices.goBack()
  const { CHANGE_PARENTAL_PIN, CHANGE_PURCHASE_PIN } = PopupTypesEnum
  const popupType = kind === PinPopupTypes.Parental ? CHANGE_PARENTAL_PIN : CHANGE_PURCHASE_PIN
  fireProfileEvent({ key: ProfileEventsEnum.POPUP_CLOSED, popupType })
}

/** The dialog replaces the current route: the PIN popup on television, elsewhere the section's own screen. */
export const useShowSuccessModal = (
  setChangedKind: (kind: undefined) => void,
  changedKind: PinPopupGroup | undefined,
): void =>
  useEffect(() => {
    if (!changedKind) return
    const close = () => {
      closePinChange(changedKind)
      setChangedKind(undefined)
    }
    callbackManager.subscribe([{ id: DialogCallbackId.goBack, cb: close }])
    navigationServices.replace(Screens.DialogPopup, {
      title: isTV ? undefined : i18n.t('page.Parental.done'),
      body: i18n.t('page.Parental.changeSuccessfully', { typeOfPinChange: getTypeOfPinString(changedKind) }),
      icon: 'check',
      buttons: [
        {
          id: SuccessModalButtonIds.DONE,
          title: i18n.t(SuccessModalButtonKeys.DONE),
          callbackId: DialogCallbackId.goBack,
          requestFocus: true,
          color: COLORS.green,
          titleColor: COLORS.grayscale6,
        },
      ],
    })
    return () => callbackManager.unsubscribe([DialogCallbackId.goBack])
  }, [changedKind, setChangedKind])
