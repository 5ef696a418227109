import { type SharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { FADE_IN_MS } from './FadeInView'

interface Animation {
  animatedValue: SharedValue<number>
  toValue: number
  duration?: number | undefined
  /** Not called when something else has stopped the animation. */
  onFinish?: (() => void) | undefined
}

export const animate = ({ animatedValue, toValue, duration = FADE_IN_MS, onFinish }: Animation): void => {
  animatedValue.value = withTiming(toValue, { duration }, isFinished => {
    'worklet'
    if (isFinished && onFinish) scheduleOnRN(onFinish)
  })
}
