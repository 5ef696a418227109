import type { ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { FastText } from '../FastText'
import { CachedImage } from './CachedImage'

// Views whose styles may hold transitions and keyframes. The system plays them without asking JavaScript for frames.

export const MovingView = Animated.View
export const MovingText = Animated.createAnimatedComponent(FastText)
export const MovingImage = Animated.createAnimatedComponent(CachedImage)

/** The part of an animation's style that says what changes. */
export const keyframes = (frames: { from?: ViewStyle; to: ViewStyle }) => ({ animationName: frames }) as ViewStyle
