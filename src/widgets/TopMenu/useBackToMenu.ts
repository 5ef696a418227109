import { useNavigation } from '@react-navigation/native'
import type { FocusableId } from '../../focus/focusableId'
import { focusRegistry, getCurrentFocusedFocusableId, setFocusToDefault } from '../../focus/focusRegistry'
import { useBackButton } from '../../platform/back/useBackButton'
import { shallowObjectCompare } from '../../utils/shallowObjectCompare'
import { type FireMenuEvent, FocusEventsEnum } from './screenFocusManager'
import { topMenuStore } from './topMenuStore'

/** Back leads to the screen's default element, and from there to the top menu. */
export const useBackToMenu = (defaultId: FocusableId, fireEvent: FireMenuEvent): void => {
  const navigation = useNavigation()
  useBackButton(() => {
    const focusedId = getCurrentFocusedFocusableId()
    if (!focusedId || !navigation.isFocused()) return false
    if (topMenuStore.isMenuFocused) return true
    if (shallowObjectCompare(focusedId, defaultId) || !focusRegistry.canFocusDefault())
      fireEvent(FocusEventsEnum.REQUEST_TOP_MENU_FOCUS)
    else setFocusToDefault()
    return true
  })
}
