import { guardServiceTime } from '@integration'
import { type GestureResponderEvent, StatusBar } from 'react-native'
import { initSignIn } from './config/signIn'
import { NetworkLogger } from './devtools/network/NetworkLogger'
import { initEnvironment } from './environment/environment'
import { initMacAddress } from './environment/macAddress'
import { useVORDALListener } from './errors/useVORDALListener'
import { isMobile } from './platform/device'
import { GestureRoot } from './platform/gestures/GestureRoot'
import { localStorage } from './platform/localStorage'
import { wrapWithTVOSGestureHandlerIfNeeded } from './shell/gestures/TVOSGestureHandler'
import { NavigationContainer } from './shell/NavigationContainer'
import { Splash } from './shell/splash/Splash'
import { exposeDebugHandle } from './shell/start/debugHandle'
import { initDeviceOrientation } from './shell/start/initDeviceOrientation'
import { useInitApp } from './shell/start/useInitApp'
import { noteTouch, TouchShield } from './shell/TouchShield'
import { lookStore } from './stores/lookStore'
import { ErrorBoundary } from './widgets/errors/ErrorBoundary'
import { ErrorHandler } from './widgets/errors/ErrorHandler'
import { GlobalErrors } from './widgets/errors/GlobalErrors'
import { NativePlayer } from './widgets/NativePlayer/NativePlayer'

guardServiceTime()
localStorage.init()
initEnvironment()
initMacAddress()
initDeviceOrientation()
initSignIn()
exposeDebugHandle()

/** Constant elements: a render of `Root` renders none of them again. */
const layers = (
  <>
    {isMobile && <StatusBar translucent barStyle="light-content" backgroundColor="transparent" />}
    <NativePlayer />
    <NetworkLogger />
    <GlobalErrors />
    <ErrorHandler />
    <NavigationContainer />
    {isMobile && <TouchShield />}
    <Splash />
  </>
)

const handleTouch = (event: GestureResponderEvent): void => {
  lookStore.notePresence()
  noteTouch(event)
}

const Root = () => {
  useInitApp()
  useVORDALListener()
  return <GestureRoot onTouchStart={handleTouch}>{wrapWithTVOSGestureHandlerIfNeeded(layers)}</GestureRoot>
}

export const App = () => (
  <ErrorBoundary>
    <Root />
  </ErrorBoundary>
)
