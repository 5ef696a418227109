import { enableFreeze } from 'react-native-screens'
import { isTVOS } from './device'

/** On Apple TV a covered screen doesn't render until it is uncovered. */
export const freezeCoveredScreens = (): void => enableFreeze(isTVOS)
