import { useRef } from 'react'
import { type GestureResponderEvent, View, type ViewProps, type ViewStyle } from 'react-native'
import { getPageScale } from '../page'

/** Points that a finger may slip before a tap becomes a drag. */
const TAP_SLOP = 8

/** A browser would take a drag to the right for its Back gesture. */
const NO_BROWSER_GESTURES = { touchAction: 'none' } as ViewStyle

export interface TrackTouch {
  state: 'ACTIVE' | 'END' | 'CANCELLED'
  /** Points from the view's left edge. */
  x: number
}

interface TouchTrackProps extends Pick<ViewProps, 'style' | 'onLayout' | 'testID'> {
  isEnabled: boolean
  onDrag(touch: TrackTouch): void
  onTap(touch: TrackTouch): void
}

/** An empty view that reports taps and horizontal drags. */
export const TouchTrack = ({ isEnabled, onDrag, onTap, style, ...view }: TouchTrackProps) => {
  const touch = useRef({ viewLeft: 0, startX: 0, isDrag: false }).current
  // From the page's coordinates: on Android `locationX` is wrong once the finger has left the view.
  const getX = ({ nativeEvent }: GestureResponderEvent): number => (nativeEvent.pageX - touch.viewLeft) / getPageScale()

  const start = (event: GestureResponderEvent): void => {
    touch.viewLeft = event.nativeEvent.pageX - event.nativeEvent.locationX
    touch.startX = getX(event)
    touch.isDrag = false
  }

  const move = (event: GestureResponderEvent): void => {
    const x = getX(event)
    touch.isDrag ||= Math.abs(x - touch.startX) > TAP_SLOP
    if (touch.isDrag) onDrag({ state: 'ACTIVE', x })
  }

  return (
    <View
      {...view}
      style={[NO_BROWSER_GESTURES, style]}
      onStartShouldSetResponder={() => isEnabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={start}
      onResponderMove={move}
      onResponderRelease={event => (touch.isDrag ? onDrag : onTap)({ state: 'END', x: getX(event) })}
      onResponderTerminate={event => touch.isDrag && onDrag({ state: 'CANCELLED', x: getX(event) })}
    />
  )
}
