import { UIDAPresentationTypeEnum } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { type ScreenName, Screens } from '@/navigation/Screens'
import { COOKIES_POLICY_TYPE, DEVTOOLS_ITEM_TYPE, getMenuItems } from '../getMenuItems'
import { askForSettingsPin } from '../parental/askForSettingsPin'
import { useSettingsPage } from '../settingsPage'

const ROUTES: Record<string, ScreenName> = {
  [UIDAPresentationTypeEnum.devices]: Screens.DevicesManagement,
  [UIDAPresentationTypeEnum.favorites]: Screens.FavoritesScreenMobile,
  [UIDAPresentationTypeEnum.language]: Screens.ProfileSelectLanguageMobile,
  [UIDAPresentationTypeEnum.subscription]: Screens.SubscriptionsScreen,
  [COOKIES_POLICY_TYPE]: Screens.CookiesPolicy,
  [DEVTOOLS_ITEM_TYPE]: Screens.DevtoolsScreen,
}

const navigateToRoute = (subtype: string): void => {
  const route = ROUTES[subtype]
  if (route) navigationServices.navigate(route)
  else if (subtype === UIDAPresentationTypeEnum.parental_control)
    askForSettingsPin(() => navigationServices.navigate(Screens.ParentalControl))
}

export const useProfileMobile = () => ({ menuItems: getMenuItems({ pageStore: useSettingsPage() }), navigateToRoute })
