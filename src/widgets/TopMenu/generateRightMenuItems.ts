import { appStore } from '@integration'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { removeAllFocusableScreenHistory } from '@/focus/focusRegistry'
import { i18n } from '@/localization/i18n'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { profilePageLink } from '@/pages/getPageStores'
import { openPage } from '@/pages/openPage'
import { isLauncher } from '@/platform/device'
import { QelAndroidLauncherLibrary } from '@/platform/nativeModules/QelAndroidLauncherLibrary'
import type { IconName } from '@/ui/icons/icons'
import { NOTIFICATION } from './constants'
import { DisplayTypeEnum } from './DisplayTypeEnum'

export interface RightMenuItemData {
  /** The item's key, and the name of the route where it opens one. */
  screen: string
  icon: IconName
  displayType: 'icon' | 'iconWithBadge'
  active: boolean
  onPress: () => void
}

const item = (screen: string, icon: IconName, onPress: () => void, active = false): RightMenuItemData => ({
  screen,
  icon,
  displayType: screen === NOTIFICATION ? DisplayTypeEnum.iconWithBadge : DisplayTypeEnum.icon,
  active,
  onPress,
})

const openApps = () => navigationServices.replace(Screens.AppGameRailScreen, { link: 'app' })
const openSearch = () => {
  removeAllFocusableScreenHistory()
  navigationServices.replace(Screens.SearchScreen)
}
const openProfile = () => {
  removeAllFocusableScreenHistory()
  openPage({ link: profilePageLink, isTopMenu: true })
}
/** Falls back to English: without the service there may be no translations. */
const explainNoConnection = () =>
  errorStore.addError({
    type: ErrorType.PageNotFoundError,
    errorTitle: i18n.t('page.Error.noConnectionDescription') || 'Please check your internet connection and try again',
  })
const openNotifications = () => QelAndroidLauncherLibrary?.showNotificationPanel()
const openSettings = () => QelAndroidLauncherLibrary?.openSettings()
const openDevtools = () => navigationServices.replace(Screens.DevtoolsScreen)

export interface RightMenuOptions {
  devtoolsEnabled: boolean
  offline?: boolean
  /** The route that shows the bar; by default the one in front. */
  currentScreen?: string
}

/** The icons at the right end of the bar, from left to right. */
export const generateRightMenuItems = ({
  devtoolsEnabled,
  offline = false,
  currentScreen = navigationServices.getCurrentScreen(),
}: RightMenuOptions): RightMenuItemData[] => {
  const { rootStore } = appStore
  const search = rootStore?.search && !offline ? [item(Screens.SearchScreen, 'search', openSearch)] : []
  const devtools = devtoolsEnabled ? [item('DevTools', 'android', openDevtools)] : []
  const onProfilePress = offline ? explainNoConnection : openProfile
  const profile = item(Screens.ProfileScreen, 'profile', onProfilePress, currentScreen === Screens.ProfileScreen)
  if (!isLauncher()) return [profile, ...search, ...devtools]

  const notifications = item(NOTIFICATION, 'bell', openNotifications)
  if (offline || !rootStore) return [item('Settings', 'settings', openSettings), notifications, ...devtools]

  const apps = item(Screens.AppGameRailScreen, 'apps', openApps, currentScreen === Screens.AppGameRailScreen)
  return [...search, profile, notifications, apps, ...devtools]
}
