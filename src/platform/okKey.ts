import { TVEventHandler } from 'react-native'
import { addAndroidKeyListener } from './nativeModules/androidKeys'

/** Android's codes for OK on a remote control and on a keyboard. */
const OK_CODES = [23, 66]
const KEY_UP = 1

/** Calls back for OK, whatever has the focus: for a view that can't rely on the application's own keys and focus. */
export const onOkKey = (handle: () => void): (() => void) => {
  const stopAndroid = addAndroidKeyListener(({ key, action }) => {
    if (OK_CODES.includes(key) && action === KEY_UP) handle()
  })
  const apple = TVEventHandler.addListener(({ eventType, eventKeyAction }) => {
    if (eventType === 'select' && eventKeyAction !== 0) handle()
  })
  return () => {
    stopAndroid()
    apple?.remove()
  }
}
