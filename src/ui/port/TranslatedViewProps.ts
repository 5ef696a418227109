import type { ReactNode } from 'react'
import type { Animated, StyleProp, ViewStyle } from 'react-native'

export type TranslatedStyle = Omit<ViewStyle, 'transform'> & {
  transform: [{ translateX: Animated.Value } | { translateY: Animated.Value }]
}

/** A view that an animated value moves along one axis, without a render. */
export interface TranslatedViewProps {
  style: [StyleProp<ViewStyle>, TranslatedStyle]
  children?: ReactNode
}

export const translateBy = (value: Animated.Value, horizontal: boolean | undefined): TranslatedStyle => ({
  transform: [horizontal ? { translateX: value } : { translateY: value }],
})
