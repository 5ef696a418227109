import './src/platform/polyfills'
// Early, so that the browser opens its database while everything else loads.
import './src/platform/storage'
// Starts loading the fonts in parallel.
import './src/platform/fonts'
import { registerRootComponent } from 'expo'
import { fitPage } from './src/platform/page'
import { whenStorageIsReady } from './src/platform/storage'

fitPage()

whenStorageIsReady(() => {
  // Required here and not imported above: loading the program already reads the storage.
  const { App } = require('./src/App') as typeof import('./src/App')
  registerRootComponent(App)
})
