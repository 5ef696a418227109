// First, for its effect: the browser opens its database while everything else loads.
import './src/platform/storage'
// For its effect: the fonts load beside the storage.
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
