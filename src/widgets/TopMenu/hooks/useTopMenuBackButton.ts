import { useIsFocused } from '@react-navigation/native'
import { focusRegistry, removeAllFocusableScreenHistory, setFocusToDefault } from '../../../focus/focusRegistry'
import { useLatest } from '../../../hooks/useLatest'
import { navigateToBaseScreen } from '../../../navigation/navigateToBaseScreen'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { useBackButton } from '../../../platform/back/useBackButton'
import { isLauncher } from '../../../platform/device'
import { getMenuBackAction } from '../getMenuBackAction'
import type { TopMenuProps } from '../TopMenuProps'
import type { TopMenuState } from './useTopMenu'

/** The bar itself becomes the default of a page that has nothing else. */
const canFocusContent = (): boolean => focusRegistry.canFocusDefault() && !focusRegistry.isCurrentFocusableDefault()

const handleBack = (menu: TopMenuState, props: TopMenuProps): void => {
  const { currentRouteLink, fallbackBackPress, requestDefaultFocus = setFocusToDefault } = props
  const action = getMenuBackAction({
    links: menu.leftItems.map(item => item.inAppLink),
    highlightIndex: menu.getHighlight(),
    currentRouteLink,
    currentScreen: menu.currentScreen,
    isLauncher: isLauncher(),
    hasFallback: Boolean(fallbackBackPress),
    hasContent: Boolean(props.requestDefaultFocus) || canFocusContent(),
  })
  if (action === 'focusContent') requestDefaultFocus()
  else if (action === 'askToExit') navigationServices.navigate(Screens.ExitPopup)
  else if (action === 'fallback') fallbackBackPress?.()
  else navigateToBaseScreen()
  if (action === 'leaveProfile') removeAllFocusableScreenHistory()
}

/** Subscribes when the bar gains the focus, which puts it ahead of the screen's own handlers. */
export const useTopMenuBackButton = (menu: TopMenuState, props: TopMenuProps, isMenuFocused: boolean): void => {
  const isActive = useIsFocused() && isMenuFocused
  const latest = useLatest({ menu, props })
  useBackButton(
    () => {
      handleBack(latest.current.menu, latest.current.props)
      return true
    },
    [isActive],
    { skip: !isActive },
  )
}
