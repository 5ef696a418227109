import Animated from 'react-native-reanimated'

/** A view whose transitions run beside the program, so that a slide costs a key press nothing. */
export const SlidingRow = Animated.View
