/*
 * Chooses the way to sign in from the LOGIN_METHOD feature flag and opens it: the device code, the
 * form or the operator's page in a browser. An unknown type is logged and leads nowhere.
 */
import { LOGIN_METHOD } from '@integration'
import { showFailure } from '@/errors/useFailures'
import { logger } from '@/logging/logger'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { openLink } from '@/platform/links/openLink'
import { featureFlags } from '@/stores/featureFlags'
import { configureExtAuthLink } from './external/configureExtAuthLink'

export const getLoginType = (): string => featureFlags.LOGIN_METHOD

export const navigateToAuthScreenByType = (authType: string): void => {
  // The external link is built at each call, because building it also creates and stores a new
  // code verifier.
  if (authType === LOGIN_METHOD.PIN_LOGIN) navigationServices.navigate(Screens.AuthenticatePINScreen)
  else if (authType === LOGIN_METHOD.LOGIN_FORM) navigationServices.navigate(Screens.SignInEmailPasswordScreen)
  else if (authType === LOGIN_METHOD.EXTERNAL_LOGIN) void openLink(configureExtAuthLink(), showFailure)
  else logger.log(`Unable to handle this type of auth: ${authType}`, { category: 'LOGIN' })
}

export const getAuthenticateScreenStuff = () => {
  // Read once per call: the returned function keeps this type even if the flag changes later.
  const authType = getLoginType()
  return { authType, navigateToAuthScreen: () => navigateToAuthScreenByType(authType) }
}
