import { useNavigation } from '@react-navigation/native'
import { focusRegistry, getCurrentFocusedFocusableId, setFocusToDefault } from '../../../focus/focusRegistry'
import { useBackButton } from '../../../platform/back/useBackButton'
import { shallowObjectCompare } from '../../../utils/shallowObjectCompare'
import { AppGameRailFocusableIds } from '../../../widgets/rails/launcher/AppGameRailFocusableIds'
import {
  type FireMenuEvent,
  FocusEventsEnum,
  type ScreenFocusManager,
  useScreenFocusManager,
} from '../../../widgets/TopMenu/screenFocusManager'
import { topMenuStore } from '../../../widgets/TopMenu/topMenuStore'

/** Back leads from the lower rails to the applications, and from there to the menu. */
export const useBackButtonFocusHandling = (fireEvent: FireMenuEvent): void => {
  const navigation = useNavigation()
  useBackButton(() => {
    const focusedId = getCurrentFocusedFocusableId()
    if (!focusedId || !navigation.isFocused()) return false
    if (topMenuStore.isMenuFocused) return true
    if (shallowObjectCompare(focusedId, AppGameRailFocusableIds.appsRail) || !focusRegistry.canFocusDefault())
      fireEvent(FocusEventsEnum.REQUEST_TOP_MENU_FOCUS)
    else setFocusToDefault()
    return true
  })
}

export const useAppGameRailScreenFocus = (): ScreenFocusManager => {
  const { addEventListener, fireEvent } = useScreenFocusManager()
  useBackButtonFocusHandling(fireEvent)
  return { addEventListener }
}
