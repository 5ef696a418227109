import { useNavigation } from '@react-navigation/native'
import { focusRegistry, getCurrentFocusedFocusableId, setFocusToDefault } from '@/focus/focusRegistry'
import { useBackButton } from '@/platform/back/useBackButton'
import { type FireMenuEvent, FocusEventsEnum } from './screenFocusManager'
import { topMenuStore } from './topMenuStore'

/** Back leads to the screen's default element, and from there to the top menu. */
export const useBackToMenu = (fireEvent: FireMenuEvent): void => {
  const navigation = useNavigation()
  useBackButton(() => {
    if (!getCurrentFocusedFocusableId() || !navigation.isFocused()) return false
    if (topMenuStore.isMenuFocused) return true
    if (focusRegistry.isCurrentFocusableDefault() || !focusRegistry.canFocusDefault())
      fireEvent(FocusEventsEnum.REQUEST_TOP_MENU_FOCUS)
    else setFocusToDefault()
    return true
  })
}
