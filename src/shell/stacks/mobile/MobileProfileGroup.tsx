import { Screens } from '@/navigation/Screens'
import { screenWithoutAnimationOptions, transparentModalScreenOptions } from '@/navigation/screenOptions'
import { protectPage } from '../protectPage'
import { Group, Screen } from '../Stack'

/** The settings and their sections. */
export const MobileProfileGroup = () => (
  <Group screenOptions={transparentModalScreenOptions}>
    <Screen
      name={Screens.ProfileScreen}
      layout={protectPage}
      getComponent={() => require('@/screens/profile/mobile/ProfileMobile').ProfileMobile}
    />
    <Screen
      name={Screens.ParentalControl}
      options={screenWithoutAnimationOptions}
      getComponent={() => require('@/screens/profile/parental/ParentalControl').ParentalControl}
    />
    <Screen
      name={Screens.DevicesManagement}
      options={screenWithoutAnimationOptions}
      getComponent={() => require('@/screens/profile/devices/DevicesManagement').DevicesManagementMobile}
    />
    <Screen
      name={Screens.CookiesPolicy}
      getComponent={() => require('@/screens/profile/cookies/CookiesPolicyScreen').CookiesPolicyScreen}
    />
    <Screen
      name={Screens.ProfileSelectLanguageMobile}
      getComponent={() =>
        require('@/screens/profile/languages/mobile/ProfileSelectLanguageMobile').ProfileSelectLanguageMobile
      }
    />
    <Screen
      name={Screens.ProfileSelectLanguagePopupMobile}
      getComponent={() =>
        require('@/screens/profile/languages/mobile/ProfileSelectLanguagePopupMobile').ProfileSelectLanguagePopupMobile
      }
    />
    <Screen
      name={Screens.ProfileSelectLanguageConfirmationPopupMobile}
      getComponent={() =>
        require('@/screens/profile/languages/mobile/ProfileSelectLanguageConfirmationPopupMobile')
          .ProfileSelectLanguageConfirmationPopupMobile
      }
    />
    <Screen
      name={Screens.FavoritesScreenMobile}
      getComponent={() => require('@/screens/profile/favorites/mobile/FavoritesScreenMobile').FavoritesScreenMobile}
    />
  </Group>
)
