import { registerRootComponent } from 'expo'
// For its effect: the fonts load beside the storage.
import './src/platform/fonts'
import { fitPage } from './src/platform/page'
import { whenStorageIsReady } from './src/platform/storage'

fitPage()

whenStorageIsReady(() => {
  // Required here and not imported above: loading the program already reads the storage.
  const { App } = require('./src/App') as typeof import('./src/App')
  registerRootComponent(App)
})
