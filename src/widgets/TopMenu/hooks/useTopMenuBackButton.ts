import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { focusRegistry, removeAllFocusableScreenHistory, setFocusToDefault } from '@/focus/focusRegistry'
import { useLatest } from '@/hooks/useLatest'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { leaveBackToSystem } from '@/platform/back/systemBack'
import { useBackButton } from '@/platform/back/useBackButton'
import { isLauncher, isTVOS } from '@/platform/device'
import { exitApplication } from '@/platform/exitApplication'
import { runState } from '@/stores/runState'
import { getMenuBackAction, type MenuBackAction } from '../getMenuBackAction'
import type { TopMenuProps } from '../TopMenuProps'
import type { TopMenuState } from './useTopMenu'

/** The bar itself becomes the default of a page that has nothing else. */
const canFocusContent = (): boolean => focusRegistry.canFocusDefault() && !focusRegistry.isCurrentFocusableDefault()

const getAction = (menu: TopMenuState, props: TopMenuProps): MenuBackAction =>
  getMenuBackAction({
    links: menu.leftItems.map(item => item.inAppLink),
    // Offline there is no other page.
    homeLink: props.offline ? props.currentRouteLink : runState.homePageLink,
    highlightIndex: menu.getHighlight(),
    currentRouteLink: props.currentRouteLink,
    currentScreen: menu.currentScreen,
    isLauncher: isLauncher(),
    hasFallback: Boolean(props.fallbackBackPress),
    hasContent: Boolean(props.requestDefaultFocus) || canFocusContent(),
  })

/** Apple's applications leave without a question. */
const askToExit = (): void => (isTVOS ? exitApplication() : navigationServices.navigate(Screens.ExitPopup))

const handleBack = (menu: TopMenuState, props: TopMenuProps): void => {
  const { fallbackBackPress, requestDefaultFocus = setFocusToDefault } = props
  const action = getAction(menu, props)
  if (action === 'focusContent') requestDefaultFocus()
  else if (action === 'askToExit') askToExit()
  else if (action === 'fallback') fallbackBackPress?.()
  else navigateToBaseScreen()
  if (action === 'leaveIconPage') removeAllFocusableScreenHistory()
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

  const isLeaving = isActive && isTVOS && getAction(menu, props) === 'askToExit'
  useEffect(() => (isLeaving ? leaveBackToSystem() : undefined), [isLeaving])
}
