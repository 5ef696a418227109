import { navigationServices } from './navigationServices'
import { Screens } from './Screens'

/** Leaves only the main stack, at the loading screen that leads to the home page. */
export const navigateToAfterAuthenticated = (): void =>
  navigationServices.replaceRoot(Screens.AppMainStack, { screen: Screens.PromotionScreen })
