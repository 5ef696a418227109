import { getRootTheme } from '@/ui/theme/screenThemes'
import { navigationServices } from './navigationServices'
import { Screens } from './Screens'

/** Opens the developer tools in the nearest stack that has them. */
export const navigateToDevtools = (): void =>
  navigationServices.navigate(Screens.DevtoolsScreen, { theme: getRootTheme() })
