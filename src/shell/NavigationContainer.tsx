import { NavigationContainer as Container } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { navigationServices, onUnhandledAction } from '@/navigation/navigationServices'
import { navigationTheme } from '@/navigation/screenOptions'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'
import { OfflineStack } from './stacks/OfflineStack'
import { OnlineStackNavigator } from './stacks/OnlineStackNavigator'
import { forgetPlayed, getFirstScreens } from './start/newActivity'

const setNavigator = (navigator: Parameters<typeof navigationServices.setNavigator>[0]) => {
  navigationServices.setNavigator(navigator)
}

/** Otherwise the browser's tab would show route names. */
const DOCUMENT_TITLE = { enabled: false }

export const NavigationContainer = observer(() => {
  const isLoaded = runState.appStoreState === AppStoreState.LOADED
  return (
    // Both stacks have the developer tools: without the key, one would take over the other's open routes.
    <Container
      key={isLoaded ? 'online' : 'offline'}
      ref={setNavigator}
      theme={navigationTheme}
      documentTitle={DOCUMENT_TITLE}
      initialState={isLoaded ? getFirstScreens() : undefined}
      onReady={isLoaded ? forgetPlayed : undefined}
      onStateChange={navigationServices.onStateChange}
      onUnhandledAction={onUnhandledAction}
    >
      {isLoaded ? <OnlineStackNavigator /> : <OfflineStack />}
    </Container>
  )
})
