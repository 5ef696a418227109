import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

const FILL = { flex: 1 }

/** In the browser gestures need no root of the library's, so it loads with the first screen that has one. */
export const GestureRoot = ({ children }: PropsWithChildren) => <View style={FILL}>{children}</View>
