import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { keyframes, MovingView } from '../port/motion'

export const FADE_IN_MS = 150

interface FadeInViewProps {
  style?: StyleProp<ViewStyle>
  duration?: number | undefined
  children?: ReactNode
}

/** Fades in at mount. There is no fade-out. */
export const FadeInView = ({ style, duration = FADE_IN_MS, children }: FadeInViewProps) => (
  <MovingView
    style={[style, styles.appearing, duration !== FADE_IN_MS && ({ animationDuration: `${duration}ms` } as ViewStyle)]}
  >
    {children}
  </MovingView>
)

const styles = StyleSheet.create({
  appearing: {
    ...keyframes({ from: { opacity: 0 }, to: { opacity: 1 } }),
    animationDuration: `${FADE_IN_MS}ms`,
  } as ViewStyle,
})
