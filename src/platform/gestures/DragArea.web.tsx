import { type PointerEvent, useRef } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { toViewProps } from '../elementProps'
import { getPageScale } from '../page'
import { createDragTracker, type DragAreaProps, type DragTracker, type Sample } from './createDragTracker'

const toSample = ({ pageX, pageY, timeStamp }: PointerEvent): Sample => ({
  x: pageX / getPageScale(),
  y: pageY / getPageScale(),
  timeMs: timeStamp,
})

/** Uses pointer events: touch events end when the child under the finger is removed, as lists do while they scroll. */
export const DragArea = ({ handlers, style, testID, children }: DragAreaProps) => {
  const track = useRef<DragTracker>(undefined)
  const isClickBlocked = useRef(false)

  const start = (event: PointerEvent): void => {
    if (!event.isPrimary || event.button !== 0) return
    track.current = createDragTracker(toSample(event))
    isClickBlocked.current = handlers.onTouch()
  }

  const move = (event: PointerEvent): void => {
    const pan = event.isPrimary && track.current?.(toSample(event))
    if (!pan) return
    isClickBlocked.current = true
    event.currentTarget.setPointerCapture(event.pointerId)
    handlers.onDrag(pan)
  }

  const end = (event: PointerEvent): void => {
    if (!event.isPrimary) return
    const pan = event.type === 'pointerup' && track.current?.(toSample(event))
    track.current = undefined
    if (pan) handlers.onRelease(pan)
  }

  return (
    <div
      data-testid={testID}
      {...toViewProps([styles.area, style])}
      onPointerDown={start}
      onPointerMove={move}
      onPointerUp={end}
      onPointerCancel={end}
      onClickCapture={event => isClickBlocked.current && event.stopPropagation()}
    >
      {children}
    </div>
  )
}

// Keeps the browser from scrolling the page or selecting text. React Native's types lack these styles.
const styles = StyleSheet.create({ area: { touchAction: 'none', userSelect: 'none' } as ViewStyle })
