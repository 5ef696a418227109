import { useRef, useState } from 'react'
import { removeAllFocusableScreenHistory } from '@/focus/focusRegistry'
import { useArrowForwarding } from '@/focus/keys/useArrowForwarding'
import { openMenuItem } from '@/pages/openMenuItem'
import { NOTIFICATION } from '../constants'
import type { TopMenuProps } from '../TopMenuProps'
import type { TopMenuState } from './useTopMenu'

/** Not before the page opens: a viewer who leaves the PIN popup returns to the bar. */
const LEFT_ITEM = { isTopMenu: true, onSuccess: removeAllFocusableScreenHistory }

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
    if (left && left.inAppLink !== currentRouteLink) openMenuItem(left, LEFT_ITEM)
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
