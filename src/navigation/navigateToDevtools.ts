import { navigationServices } from './navigationServices'
import { Screens } from './Screens'

export const navigateToDevtools = (): void => navigationServices.navigate(Screens.DevtoolsScreen)
