/*
 * Shows the routes for a signed-in viewer, with the tab menu on mobile as a sibling after the
 * navigator, so it is not tied to one screen.
 */
import { observer } from 'mobx-react-lite'
import type { PropsWithChildren } from 'react'
import { commonStackOptions } from '@/navigation/screenOptions'
import { isHomeIndicatorAutoHidden } from '@/navigation/systemBars'
import { isMobile, isTV } from '@/platform/device'
import { BottomTabMenu } from '@/widgets/BottomTabMenu/BottomTabMenu'
import { migrationRoute } from './migrationRoute'
import { MobileAppMainStackGroup } from './mobile/MobileAppMainStackGroup'
import { Navigator } from './Stack'
import { AppMainStackGroupTV } from './tv/AppMainStackGroupTV'
import { useAutoLogout } from './useAutoLogout'

/**
 * Called as a function, not rendered as a component: a navigator accepts only screens, groups and
 * fragments as children.
 */
const routes = isTV ? AppMainStackGroupTV() : MobileAppMainStackGroup()

export const LoggedInWrapper = ({ children }: PropsWithChildren) => {
  useAutoLogout()
  return children
}

/**
 * Observes the home indicator's box, so a change there updates the options of the mounted
 * navigator.
 */
export const AppMainStack = observer(() => (
  <LoggedInWrapper>
    <Navigator screenOptions={{ ...commonStackOptions, autoHideHomeIndicator: isHomeIndicatorAutoHidden.get() }}>
      {routes}
      {migrationRoute}
    </Navigator>
    {isMobile && <BottomTabMenu />}
  </LoggedInWrapper>
))
