import { navigationServices } from './navigationServices'
import { Screens } from './Screens'

/** Opens the device-limit screen above whatever is open. */
export const navigateToDeviceLimitReachedScreen = (): void =>
  navigationServices.navigate(Screens.AppMainStack, { screen: Screens.DevicesLimitReachedScreen })
