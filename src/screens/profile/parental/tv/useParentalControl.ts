import { UIDAPresentationTypeEnum } from '@integration'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { usePopupFocusRequest } from '../../focus/usePopupFocusRequest'
import { useSectionFocus } from '../../focus/useSectionFocus'
import { getProfileSectionTheme } from '../../getProfileSectionTheme'
import { PopupTypesEnum } from '../../profileEnums'
import { showPinPopup } from '../../showPinPopup'
import { useAgeRestrictionPicker } from '../useAgeRestrictionPicker'
import { usePinPopupSettings } from '../usePinPopupSettings'

const GROUPS = [FocusableGroups.ageLimitButton, FocusableGroups.profileParentalButtons]

export const useParentalControl = () => {
  const { ages, value, setValue } = useAgeRestrictionPicker()
  const { newParentalPin, newPurchasePin } = usePinPopupSettings()
  const currentAgeId = { group: FocusableGroups.ageLimitButton, id: value }
  const nextFocusLeft = useSectionFocus({
    defaultId: currentAgeId,
    groups: GROUPS,
    hasOwnLeftKey: true,
  })
  return {
    ...usePopupFocusRequest(PopupTypesEnum.ENTRANCE_PIN_SUCCESS),
    theme: getProfileSectionTheme(UIDAPresentationTypeEnum.parental_control),
    ages,
    currentAgeLimit: value,
    currentAgeId,
    nextFocusLeft,
    onAgeButtonPress: setValue,
    onChangeParentalPinPress: () => showPinPopup(newParentalPin),
    onChangePurchasePinPress: () => showPinPopup(newPurchasePin),
  }
}
