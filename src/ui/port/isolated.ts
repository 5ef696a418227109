import type { ViewStyle } from 'react-native'

/** For a view whose size doesn't depend on its content, and that draws nothing outside itself. */
export const ISOLATED: Pick<ViewStyle, never> = {}
