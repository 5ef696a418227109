import { Screens } from '@/navigation/Screens'
import { Group, Screen } from '../Stack'

/**
 * One element shared by the main, sign-in and offline groups on mobile; each puts it last, so it
 * never becomes their first screen.
 */
export const devtoolsRoutesMobile = (
  <Group>
    <Screen
      name={Screens.DevtoolsScreen}
      getComponent={() => require('@/devtools/DevtoolsScreenMobile').DevtoolsScreenMobile}
    />
    <Screen
      name={Screens.DevtoolsItemScreen}
      getComponent={() => require('@/devtools/DevtoolsItemScreen').DevtoolsItemScreenMobile}
    />
  </Group>
)
