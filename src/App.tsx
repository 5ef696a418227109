import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { Suspense, use } from 'react'
import { initSignIn } from './config/signIn'
import { DevtoolsItemScreenMobile, DevtoolsItemScreenTV } from './devtools/DevtoolsItemScreen'
import { DevtoolsScreenMobile } from './devtools/DevtoolsScreenMobile'
import { DevtoolsScreenTV } from './devtools/DevtoolsScreenTV'
import { DemoModalWithFocus } from './devtools/focus/DemoModalWithFocus'
import { DemoScreenWithFocus } from './devtools/focus/DemoScreenWithFocus'
import { DemoScreenWithFocusHistory } from './devtools/focus/DemoScreenWithFocusHistory'
import { NetworkLogger } from './devtools/network/NetworkLogger'
import { initEnvironment } from './environment/environment'
import { initMacAddress } from './environment/macAddress'
import { rcu } from './focus/keys/rcu'
import { useRunOnMount } from './hooks/useRunOnMount'
import { navigationServices, onUnhandledAction } from './navigation/navigationServices'
import { Screens } from './navigation/Screens'
import { isTV } from './platform/device'
import { fontsLoaded } from './platform/fonts'
import { localStorage } from './platform/localStorage'
import { AndroidPlayerSurface } from './platform/player/AndroidPlayerSurface'

localStorage.init()
initEnvironment()
initMacAddress()
initSignIn()

const Stack = createNativeStackNavigator()
const stackOptions = { headerShown: false, gestureEnabled: false, animation: 'none' } as const
const navigationTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'transparent' } }

const DeveloperTools = () => {
  use(fontsLoaded)
  useRunOnMount(() => rcu.init())
  return (
    <NavigationContainer
      ref={navigator => void navigationServices.setNavigator(navigator)}
      theme={navigationTheme}
      onStateChange={navigationServices.onStateChange}
      onUnhandledAction={onUnhandledAction}
    >
      <Stack.Navigator screenOptions={stackOptions}>
        <Stack.Screen name={Screens.DevtoolsScreen} component={isTV ? DevtoolsScreenTV : DevtoolsScreenMobile} />
        <Stack.Screen
          name={Screens.DevtoolsItemScreen}
          component={isTV ? DevtoolsItemScreenTV : DevtoolsItemScreenMobile}
        />

        <Stack.Screen name={Screens.DemoScreenWithFocusHistory} component={DemoScreenWithFocusHistory} />
        <Stack.Screen name={Screens.DemoScreenWithFocus} component={DemoScreenWithFocus} />
        <Stack.Screen
          name={Screens.DemoModalWithFocus}
          component={DemoModalWithFocus}
          options={{ presentation: 'transparentModal' }}
        />
      </Stack.Navigator>
    </NavigationContainer>
  )
}

/** TODO: the start-up road takes this place and leads to the home page. */
export const App = () => (
  <Suspense>
    <AndroidPlayerSurface />
    <NetworkLogger />
    <DeveloperTools />
  </Suspense>
)
