import { useMemo } from 'react'
import { View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import type { PanAreaProps } from './Pan'

const FILL = { flex: 1 }

/** Reports a finger's movement on the touch surface of the Apple TV remote. */
export const PanArea = ({ onMove, onEnd, children }: PanAreaProps) => {
  const gesture = useMemo(
    () => Gesture.Pan().runOnJS(true).onStart(onMove).onUpdate(onMove).onEnd(onEnd),
    [onMove, onEnd],
  )
  return (
    <GestureDetector gesture={gesture}>
      <View style={FILL} collapsable={false}>
        {children}
      </View>
    </GestureDetector>
  )
}
