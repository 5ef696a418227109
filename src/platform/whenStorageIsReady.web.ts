export { whenStorageIsReady } from './storage.web'
