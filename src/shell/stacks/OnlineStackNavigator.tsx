import { Screens } from '@/navigation/Screens'
import { commonStackOptions } from '@/navigation/screenOptions'
import { isTV } from '@/platform/device'
import { InitialScreen } from './InitialScreen'
import { Group, Navigator, Screen } from './Stack'
import { devtoolsRoutesTV } from './tv/devtoolsRoutesTV'

/** On television the sign-in screens reach the developer tools here, in the variant that a remote control can drive. */
export const OnlineSharedGroup = () => (
  <Group>
    <Screen name={Screens.InitialScreen} component={InitialScreen} />
    {isTV && devtoolsRoutesTV}
  </Group>
)

const sharedRoutes = OnlineSharedGroup()

export const OnlineStackNavigator = () => (
  <Navigator screenOptions={commonStackOptions} initialRouteName={Screens.InitialScreen}>
    {sharedRoutes}
    <Screen
      name={Screens.AuthenticationStack}
      getComponent={() => require('./AuthenticationStack').AuthenticationStack}
    />
    <Screen name={Screens.AppMainStack} getComponent={() => require('./AppMainStack').AppMainStack} />
  </Navigator>
)
