import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'

export const FADE_IN_MS = 150

interface FadeInViewProps {
  style?: StyleProp<ViewStyle>
  duration?: number | undefined
  children?: ReactNode
}

const fadeIn = { from: { opacity: 0 }, to: { opacity: 1 } }

/** Appears once, when it is first shown. Whoever shows it removes it. */
export const FadeInView = ({ style, duration = FADE_IN_MS, children }: FadeInViewProps) => (
  <Animated.View style={[style, { animationName: fadeIn, animationDuration: duration }]}>{children}</Animated.View>
)
