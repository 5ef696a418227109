import type { ViewStyle } from 'react-native'

/** A change inside the view then lays out and paints nothing around it. */
export const ISOLATED: Pick<ViewStyle, never> = { contain: 'strict' }
