import type { ComponentType } from 'react'
import { View, type ViewProps, type ViewStyle } from 'react-native'
import type { CSSStyle } from 'react-native-reanimated'

/** The browser slides by itself. */
export const SlidingRow = View as ComponentType<
  Omit<ViewProps, 'style'> & { style?: (CSSStyle<ViewStyle> | ViewStyle)[] }
>
