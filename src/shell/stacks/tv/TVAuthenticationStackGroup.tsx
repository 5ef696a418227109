import { Screens } from '@/navigation/Screens'
import { commonScreenPopupOptions, screenWithoutAnimationOptions } from '@/navigation/screenOptions'
import { Group, Screen } from '../Stack'

/** The sign-in stack's own popups. */
export const ModalGroupsTV = () => (
  <Group screenOptions={commonScreenPopupOptions}>
    <Screen
      name={Screens.SelectLanguagePopup}
      getComponent={() => require('@/screens/authentication/language/SelectLanguagePopup').default}
    />
    <Screen name={Screens.DialogPopup} getComponent={() => require('@/screens/dialog/DialogPopupTV').DialogPopupTV} />
  </Group>
)

/** The welcome screen comes first. */
export const TVAuthenticationStackGroup = () => (
  <Group>
    <Screen
      name={Screens.AuthenticateScreen}
      getComponent={() => require('@/screens/authentication/welcome/AuthenticateScreenTV').AuthenticateScreenTV}
    />
    <Screen
      name={Screens.AuthenticatePINScreen}
      getComponent={() =>
        require('@/screens/authentication/deviceCode/AuthenticatePINScreenTV').AuthenticatePINScreenTV
      }
    />
    <Screen
      name={Screens.SignInEmailPasswordScreen}
      getComponent={() =>
        require('@/screens/authentication/signIn/SignInEmailPasswordScreenTV').SignInEmailPasswordScreenTV
      }
    />
    <Screen
      name={Screens.AuthenticateServicesScreen}
      getComponent={() =>
        require('@/screens/authentication/services/AuthenticateServicesScreenTV').AuthenticateServicesScreenTV
      }
    />
    <Screen
      name={Screens.ForgotPasswordScreen}
      getComponent={() =>
        require('@/screens/authentication/forgotPassword/ForgotPasswordScreenTV').ForgotPasswordScreenTV
      }
    />
    <Screen
      name={Screens.SucceedScreen}
      options={screenWithoutAnimationOptions}
      getComponent={() => require('@/screens/authentication/forgotPassword/SucceedScreenTV').SucceedScreenTV}
    />
    <Screen
      name={Screens.SignUpScreen}
      getComponent={() => require('@/screens/authentication/signUp/SignUpScreen').SignUpScreen}
    />

    {ModalGroupsTV()}
  </Group>
)
