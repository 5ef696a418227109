import { type PropsWithChildren, useRef } from 'react'
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getPageScale } from '../page'
import type { Pan } from './Pan'

/** Points that a finger may slip before a tap becomes a drag. */
const TAP_SLOP = 8
/** The velocity is that of the last moments, so a finger that rests before it lifts has none. */
const VELOCITY_WINDOW_MS = 100

interface Sample {
  x: number
  y: number
  timeMs: number
}

export interface DragHandlers {
  /** Returning true keeps this touch from the children. */
  onTouch(): boolean
  onDrag(pan: Pan): void
  onRelease(pan: Pan): void
}

type DragAreaProps = PropsWithChildren<{ handlers: DragHandlers; style: StyleProp<ViewStyle>; testID?: string }>

const toSample = ({ nativeEvent }: GestureResponderEvent): Sample => ({
  x: nativeEvent.pageX / getPageScale(),
  y: nativeEvent.pageY / getPageScale(),
  timeMs: nativeEvent.timestamp,
})

/** Reports drags in any direction, and leaves taps to its children. */
export const DragArea = ({ handlers, style, testID, children }: DragAreaProps) => {
  const touch = useRef({ start: { x: 0, y: 0, timeMs: 0 }, recent: [] as Sample[], isDrag: false }).current

  const measure = (event: GestureResponderEvent): Pan => {
    const now = toSample(event)
    touch.recent = [...touch.recent.filter(({ timeMs }) => now.timeMs - timeMs <= VELOCITY_WINDOW_MS), now]
    const [oldest = now] = touch.recent
    const perSecond = now.timeMs > oldest.timeMs ? 1000 / (now.timeMs - oldest.timeMs) : 0
    const translationX = now.x - touch.start.x
    const translationY = now.y - touch.start.y
    touch.isDrag ||= Math.hypot(translationX, translationY) > TAP_SLOP
    return {
      translationX,
      translationY,
      velocityX: (now.x - oldest.x) * perSecond,
      velocityY: (now.y - oldest.y) * perSecond,
    }
  }

  const start = (event: GestureResponderEvent): boolean => {
    touch.start = toSample(event)
    touch.recent = [touch.start]
    touch.isDrag = false
    return handlers.onTouch()
  }

  const report = (event: GestureResponderEvent, handler: (pan: Pan) => void): void => {
    const pan = measure(event)
    if (touch.isDrag) handler(pan)
  }

  return (
    <View
      testID={testID}
      style={[styles.area, style]}
      onStartShouldSetResponderCapture={start}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponderCapture={event => {
        measure(event)
        return touch.isDrag
      }}
      onResponderTerminationRequest={() => false}
      onResponderMove={event => report(event, handlers.onDrag)}
      onResponderRelease={event => report(event, handlers.onRelease)}
    >
      {children}
    </View>
  )
}

// Keeps the browser from scrolling the page or selecting text. React Native's types lack these styles.
const styles = StyleSheet.create({ area: { touchAction: 'none', userSelect: 'none' } as ViewStyle })
