// A worker thread starts without the loader that lets the main thread read TypeScript.
import { register } from 'tsx/esm/api'

register()
await import('./drawOrders.ts')
