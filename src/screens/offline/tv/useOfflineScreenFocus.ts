import { useNavigation } from '@react-navigation/native'
import { getCurrentFocusedFocusableId, setFocusToDefault } from '../../../focus/focusRegistry'
import { useBackButton } from '../../../platform/back/useBackButton'
import { shallowObjectCompare } from '../../../utils/shallowObjectCompare'
import {
  type FireMenuEvent,
  FocusEventsEnum,
  type ScreenFocusManager,
  useScreenFocusManager,
} from '../../../widgets/TopMenu/screenFocusManager'
import { topMenuStore } from '../../../widgets/TopMenu/topMenuStore'
import { OfflineFocusableIds } from './OfflineFocusableIds'

/** Back leads from the rails to the button, and from there to the menu. */
export const useBackButtonFocusHandling = (fireEvent: FireMenuEvent): void => {
  const navigation = useNavigation()
  useBackButton(() => {
    const focusedId = getCurrentFocusedFocusableId()
    if (!focusedId || !navigation.isFocused()) return false
    if (topMenuStore.isMenuFocused) return true
    if (shallowObjectCompare(focusedId, OfflineFocusableIds.errorButton))
      fireEvent(FocusEventsEnum.REQUEST_TOP_MENU_FOCUS)
    else setFocusToDefault()
    return true
  })
}

export const useOfflineScreenFocus = (): ScreenFocusManager => {
  const { addEventListener, fireEvent } = useScreenFocusManager()
  useBackButtonFocusHandling(fireEvent)
  return { addEventListener }
}
