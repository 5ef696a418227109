import { BackHandler } from 'react-native'
import type { BackHandlerFunction } from './BackHandlerFunction'

/** The newest handler is asked first. Returns the function that removes it. */
export const addBackHandler = (handler: BackHandlerFunction): (() => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => subscription.remove()
}
