import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { FADE_IN_MS } from './animation/FadeInView'
import { MovingView } from './port/motion'

interface FadeInOutViewProps {
  isVisible: boolean
  /** Milliseconds. */
  fadeInDuration?: number | undefined
  fadeOutDuration?: number | undefined
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Fades when `isVisible` changes, but not at mount. The children stay mounted while it is invisible. */
export const FadeInOutView = (props: FadeInOutViewProps) => {
  const { isVisible, fadeInDuration = FADE_IN_MS, fadeOutDuration = FADE_IN_MS, style, children } = props
  const fade = {
    opacity: isVisible ? 1 : 0,
    transitionProperty: 'opacity',
    transitionDuration: `${isVisible ? fadeInDuration : fadeOutDuration}ms`,
  }
  return <MovingView style={[style, fade]}>{children}</MovingView>
}
