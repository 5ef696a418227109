import { useRef, useState } from 'react'
import { type MenuItem, TypeOfApplicationLink } from '../../../../integration'
import { ErrorType } from '../../../errors/ErrorType'
import { errorStore } from '../../../errors/errorStore'
import { removeAllFocusableScreenHistory } from '../../../focus/focusRegistry'
import { useArrowForwarding } from '../../../focus/keys/useArrowForwarding'
import { navigationServices } from '../../../navigation/navigationServices'
import { openPage } from '../../../navigation/openPage'
import { Screens } from '../../../navigation/Screens'
import { NOTIFICATION } from '../constants'
import type { TopMenuProps } from '../TopMenuProps'
import type { TopMenuState } from './useTopMenu'

const openLeftItem = (menuItem: MenuItem) => {
  if (menuItem.typeOfAppLink === TypeOfApplicationLink.grid) {
    navigationServices.navigate(Screens.GridScreen, { menuItem })
    removeAllFocusableScreenHistory()
    return
  }
  openPage({
    link: menuItem.inAppLink,
    isTopMenu: true,
    // Not earlier: a viewer who leaves the PIN popup returns to the bar.
    onSuccess: removeAllFocusableScreenHistory,
    onFail: () => errorStore.addError({ type: ErrorType.PageNotFoundError }),
  })
}

/** The items as they are drawn, and the bar's focus, blur and press. */
export const useMenuItems = (menu: TopMenuState, { currentRouteLink, onMenuFocus, onMenuBlur }: TopMenuProps) => {
  const { leftItems, rightItems, highlightIndex } = menu
  const [isMenuFocused, setIsMenuFocused] = useState(false)
  const hasFocus = useRef(false)
  // On for as long as the bar has the focus, so the arrows still work after a press that opens nothing.
  const arrows = useArrowForwarding('horizontal')

  const onFocus = () => {
    hasFocus.current = true
    arrows.start()
    onMenuFocus?.()
    setIsMenuFocused(true)
  }

  const onBlur = () => {
    hasFocus.current = false
    arrows.stop()
    onMenuBlur?.()
    setIsMenuFocused(false)
    menu.setCurrentLinkFocus()
  }

  const onPress = () => {
    const index = menu.getHighlight()
    const left = leftItems[index]
    const right = rightItems[index - leftItems.length]
    if (left && left.inAppLink !== currentRouteLink) openLeftItem(left)
    if (!right || right.screen === menu.currentScreen) return
    right.onPress()
    if (right.screen !== NOTIFICATION) removeAllFocusableScreenHistory()
  }

  const isHighlighted = (index: number) => isMenuFocused && index === highlightIndex
  return {
    isMenuFocused,
    hasFocus,
    onFocus,
    onBlur,
    onPress,
    leftViews: leftItems.map((item, index) => ({
      ...item,
      active: item.inAppLink === currentRouteLink,
      focused: isHighlighted(index),
      testID: String(item.id),
    })),
    rightViews: rightItems.map((item, index) => ({ ...item, focused: isHighlighted(leftItems.length + index) })),
  }
}
