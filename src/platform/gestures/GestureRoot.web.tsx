import { View, type ViewProps } from 'react-native'

const FILL = { flex: 1 }

/** In the browser gestures need no root of the library's, so it loads with the first screen that has one. */
export const GestureRoot = (props: ViewProps) => <View style={FILL} {...props} />
