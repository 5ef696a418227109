import './src/platform/polyfills'
// Early, so that the browser opens its database while everything else loads.
import { whenStorageIsReady } from './src/platform/whenStorageIsReady'
// Starts loading the fonts in parallel.
import './src/platform/fonts'
import { registerRootComponent } from 'expo'
import { AppRegistry, LogBox } from 'react-native'
import { installConsoleFilters } from './src/logging/installConsoleFilters'
import { fitPage } from './src/platform/page'
import { Launch } from './src/shell/Launch'

LogBox.ignoreAllLogs()
installConsoleFilters()
fitPage()

whenStorageIsReady(() => {
  AppRegistry.registerComponent('lumo', () => Launch)
  // The generated native projects and the browser ask for the root view under Expo's own name.
  registerRootComponent(Launch)
})
