import { runState } from '@/stores/runState'
import { navigationServices } from './navigationServices'
import { Screens } from './Screens'

/** Leaves only the home page in the main stack. */
export const navigateToBaseScreen = (): void =>
  navigationServices.replaceRoot(Screens.BaseScreen, { link: runState.homePageLink })
