import { useCallback, useState } from 'react'
import { type PopupTypesEnum, ProfileEventsEnum } from '../profileEnums'
import { useProfileEvent } from './useProfileEvent'

/** Which element of a section requests the focus: the given one at first, later the opener of a popup that closed. */
export const usePopupFocusRequest = (initial: PopupTypesEnum) => {
  const [currentlyClosedPopupType, setType] = useState<PopupTypesEnum | undefined>(initial)
  useProfileEvent(ProfileEventsEnum.POPUP_CLOSED, ({ popupType }) => popupType && setType(popupType))
  const onBlur = useCallback((type: PopupTypesEnum) => setType(current => (current === type ? undefined : current)), [])
  return { currentlyClosedPopupType, onBlur }
}
