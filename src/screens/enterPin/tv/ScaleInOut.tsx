import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { Animated } from 'react-native'

export interface ScaleInOutHandle {
  animate(): void
}

interface ScaleInOutProps {
  ref: Ref<ScaleInOutHandle>
  toScale: number
  /** Milliseconds each way. */
  duration: number
  children: ReactNode
}

/** Pulses its child on request. */
export const ScaleInOut = ({ ref, toScale, duration, children }: ScaleInOutProps) => {
  const [scale] = useState(() => new Animated.Value(1))
  useImperativeHandle(ref, () => ({
    animate: () =>
      Animated.sequence(
        [toScale, 1].map(toValue => Animated.timing(scale, { toValue, duration, useNativeDriver: false })),
      ).start(),
  }))
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>
}
