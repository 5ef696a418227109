/*
 * Follows a finger through React Native's responder system. Each touch starts a new tracker;
 * unless `onTouch` claims the touch at once, the children keep it until the tracker returns a pan,
 * and then this view takes over.
 */
import { useRef } from 'react'
import { type GestureResponderEvent, View } from 'react-native'
import { createDragTracker, type DragAreaProps, type DragTracker, type Sample } from './createDragTracker'
import type { Pan } from './Pan'

const toSample = ({ nativeEvent: { pageX, pageY, timestamp } }: GestureResponderEvent): Sample => ({
  x: pageX,
  y: pageY,
  timeMs: timestamp,
})

export const DragArea = ({ handlers, ...view }: DragAreaProps) => {
  const track = useRef<DragTracker>(undefined)

  const start = (event: GestureResponderEvent): boolean => {
    // The capture phase reaches this view before its children, so the tracker exists whichever
    // view gets the touch.
    track.current = createDragTracker(toSample(event))
    return handlers.onTouch()
  }

  const report = (event: GestureResponderEvent, handler: (pan: Pan) => void): void => {
    // A tap yields no pan, so its release never reaches `onRelease`.
    const pan = track.current?.(toSample(event))
    if (pan) handler(pan)
  }

  return (
    <View
      {...view}
      onStartShouldSetResponderCapture={start}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponderCapture={event => track.current?.(toSample(event)) !== undefined}
      onResponderTerminationRequest={() => false}
      onResponderMove={event => report(event, handlers.onDrag)}
      onResponderRelease={event => report(event, handlers.onRelease)}
    />
  )
}
