import './src/platform/polyfills'
// Early, so that the browser opens its database while everything else loads.
import './src/platform/storage'
// Starts loading the fonts in parallel.
import './src/platform/fonts'
import './src/platform/gestures/GestureRoot'
import { registerRootComponent } from 'expo'
import { AppRegistry, LogBox } from 'react-native'
import { installConsoleFilters } from './src/logging/installConsoleFilters'
import { fitPage } from './src/platform/page'
import { whenStorageIsReady } from './src/platform/storage'
import { Launch } from './src/shell/Launch'

LogBox.ignoreAllLogs()
installConsoleFilters()
fitPage()

whenStorageIsReady(() => {
  AppRegistry.registerComponent('lumo', () => Launch)
  // The generated native projects and the browser ask for the root view under Expo's own name.
  registerRootComponent(Launch)
})
