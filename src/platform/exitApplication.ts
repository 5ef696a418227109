import { BackHandler, TVEventControl } from 'react-native'
import { isTVOS } from './device'

/** An Apple TV application can't close itself: there the next Back leads out. */
export const exitApplication = (): void => (isTVOS ? TVEventControl.disableTVMenuKey() : BackHandler.exitApp())
