import { Screens } from '@/navigation/Screens'
import { Group, Screen } from '../Stack'
import { devtoolsRoutesMobile } from './devtoolsRoutesMobile'

/** The welcome screen comes first. */
export const MobileAuthenticationStackGroup = () => (
  <Group>
    <Screen
      name={Screens.AuthenticateScreen}
      getComponent={() => require('@/screens/authentication/welcome/AuthenticateScreenMobile').AuthenticateScreenMobile}
    />
    <Screen
      name={Screens.AuthenticatePINScreen}
      getComponent={() =>
        require('@/screens/authentication/deviceCode/AuthenticatePINScreenMobile').AuthenticatePINScreenMobile
      }
    />
    <Screen
      name={Screens.SignInEmailPasswordScreen}
      getComponent={() =>
        require('@/screens/authentication/signIn/SignInEmailPasswordScreenMobile').SignInEmailPasswordScreenMobile
      }
    />
    <Screen
      name={Screens.AuthenticateServicesScreen}
      getComponent={() =>
        require('@/screens/authentication/services/AuthenticateServicesScreenMobile').AuthenticateServicesScreenMobile
      }
    />
    <Screen
      name={Screens.ForgotPasswordScreen}
      getComponent={() =>
        require('@/screens/authentication/forgotPassword/ForgotPasswordScreenMobile').ForgotPasswordScreenMobile
      }
    />
    <Screen
      name={Screens.SelectLanguageScreen}
      getComponent={() => require('@/screens/authentication/language/SelectLanguageScreen').SelectLanguageScreen}
    />
    {devtoolsRoutesMobile}
  </Group>
)
