import { TVEventControl } from 'react-native'
import { isTVOS } from '../device'

let isLeftToSystem = false

/** Back comes to the program again, unless a view leaves it to the system. */
export const takeBack = (): void => {
  if (!isLeftToSystem) TVEventControl.enableTVMenuKey()
}

/**
 * An Apple TV application can't close itself: only a Back that the program hasn't asked for leads out. Until the
 * returned function is called, each does.
 */
export const leaveBackToSystem = (): (() => void) => {
  if (!isTVOS) return () => {}
  isLeftToSystem = true
  TVEventControl.disableTVMenuKey()
  return () => {
    isLeftToSystem = false
    takeBack()
  }
}
