import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { Pan } from './Pan'

/** Points that a finger may slip before a tap becomes a drag. */
const TAP_SLOP = 8
/** The velocity is that of the last moments, so a finger that rests before it lifts has none. */
const VELOCITY_WINDOW_MS = 100

export interface DragHandlers {
  /** Returning true keeps this touch from the children. */
  onTouch(): boolean
  onDrag(pan: Pan): void
  onRelease(pan: Pan): void
}

/** A view that reports drags in any direction, and leaves taps to its children. */
export type DragAreaProps = PropsWithChildren<{ handlers: DragHandlers; style: StyleProp<ViewStyle>; testID?: string }>

export interface Sample {
  x: number
  y: number
  timeMs: number
}

/** Follows one finger from the place where it came down. */
export const createDragTracker = (start: Sample) => {
  let recent = [start]
  let isDrag = false

  /** Returns nothing while the touch may still be a tap. */
  return (now: Sample): Pan | undefined => {
    recent = [...recent.filter(({ timeMs }) => now.timeMs - timeMs <= VELOCITY_WINDOW_MS), now]
    const translationX = now.x - start.x
    const translationY = now.y - start.y
    isDrag ||= Math.hypot(translationX, translationY) > TAP_SLOP
    if (!isDrag) return undefined
    const [oldest = now] = recent
    const perSecond = now.timeMs > oldest.timeMs ? 1000 / (now.timeMs - oldest.timeMs) : 0
    const velocityX = (now.x - oldest.x) * perSecond
    const velocityY = (now.y - oldest.y) * perSecond
    return { translationX, translationY, velocityX, velocityY }
  }
}

export type DragTracker = ReturnType<typeof createDragTracker>
