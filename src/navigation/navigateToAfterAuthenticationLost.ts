import { navigationServices } from './navigationServices'
import { Screens } from './Screens'

/** Leaves only the sign-in stack, at its welcome screen. */
export const navigateToAfterAuthenticationLost = (): void =>
  navigationServices.replaceRoot(Screens.AuthenticationStack, { screen: Screens.AuthenticateScreen })
