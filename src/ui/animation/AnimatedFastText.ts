import Animated from 'react-native-reanimated'
import { FastText } from '../FastText'

/** A text whose style can follow an animation. */
export const AnimatedFastText = Animated.createAnimatedComponent(FastText)
