/*
 * Natively `Animated.View` follows the animated value in the style by itself.
 */
import { Animated } from 'react-native'
import type { TranslatedViewProps } from './TranslatedViewProps'

export const TranslatedView = (props: TranslatedViewProps) => <Animated.View {...props} />
