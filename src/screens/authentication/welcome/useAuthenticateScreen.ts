import { appStore, LOGIN_METHOD } from '@integration'
import { useState } from 'react'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { isTV } from '@/platform/device'
import { featureFlags } from '@/stores/featureFlags'
import { getAuthTheme } from '@/ui/theme/screenThemes'
import { useHandleExternalLogin } from '../external/useHandleExternalLogin'
import { getAuthenticateScreenStuff } from '../getAuthenticateScreenStuff'
import { useAuth } from '../useAuth'
import { useSilentSignIn } from './useSilentSignIn'

export const useAuthenticateScreen = () => {
  const [theme] = useState(getAuthTheme)
  const { authType, navigateToAuthScreen } = getAuthenticateScreenStuff()
  useSilentSignIn()
  const [isSigningIn] = useHandleExternalLogin(isTV && authType !== LOGIN_METHOD.EXTERNAL_LOGIN)
  return {
    ...useAuth(),
    theme,
    logo: appStore.customerLogo,
    isSigningIn,
    signIn: isSigningIn ? undefined : navigateToAuthScreen,
    hasForm: authType === LOGIN_METHOD.LOGIN_FORM,
    hasLanguages: featureFlags.FEATURE_MULTILANGUAGE,
    hasDevtools: getDevtoolsEnabled(),
  }
}
