import { getNow, type Linear, type Program } from '@integration'
import type { Animated } from 'react-native'
import { animateEPGScroll, animateEPGValue, type ScrollTarget } from '@/guide/animations'
import { epgStore } from '@/guide/EpgStore'
import {
  durationToWidth,
  EPG_MOBILE_VELOCITY_RATIO,
  getHasHorizontalVelocity,
  getHasVerticalVelocity,
  MAX_VELOCITY_DIFF_FOR_PARALLEL_SCROLL,
  SCROLL_GRID_TIME_FACTOR,
} from '@/guide/geometry'
import { clampMinutes, clampVerticalOffset } from '@/guide/limits'
import {
  addListenerToHorizontalOffsetValue,
  addListenerToVerticalOffsetValue,
  getHorizontalPosition,
  removeHorizontalOffsetValueListeners,
  removeVerticalOffsetValueListeners,
} from '@/guide/offsets'
import { getMobileScreenDimensions } from '@/platform/device'
import type { DragHandlers } from '@/platform/gestures/createDragTracker'
import type { Pan } from '@/platform/gestures/Pan'
import { openChannel, openProgramDetails } from '../hooks/programActions'

let start = { minutes: 0, offset: 0 }
let fling: Animated.CompositeAnimation | undefined

const getVelocity = ({ velocityX, velocityY }: Pan) => ({
  x: velocityX / EPG_MOBILE_VELOCITY_RATIO,
  y: velocityY / EPG_MOBILE_VELOCITY_RATIO,
})

const endFling = (): void => {
  fling = undefined
  removeHorizontalOffsetValueListeners()
  removeVerticalOffsetValueListeners()
}

const startFling = (velocity: number, target: Omit<ScrollTarget, 'duration'>): void => {
  const animation = animateEPGScroll([{ ...target, duration: Math.abs(velocity) * EPG_MOBILE_VELOCITY_RATIO }])
  fling = animation
  // On devices a stopped animation reports its end later, when another may have begun.
  animation.start(() => fling === animation && endFling())
}

/** Returns whether the grid was moving. */
export const stopFling = (): boolean => {
  if (!fling) return false
  fling.stop()
  endFling()
  return true
}

export const gridDrag: DragHandlers = {
  // A touch that stops the grid presses nothing.
  onTouch() {
    const wasMoving = stopFling()
    start = { minutes: epgStore.selectedTimeInMinutes, offset: epgStore.verticalOffset }
    return wasMoving
  },

  onDrag(pan) {
    const { x, y } = getVelocity(pan)
    const { width, height } = getMobileScreenDimensions()
    const horizontalLead = Math.abs(x) - (Math.abs(y) * width) / height
    if (horizontalLead < MAX_VELOCITY_DIFF_FOR_PARALLEL_SCROLL) {
      const offset = clampVerticalOffset(start.offset - Math.round(pan.translationY))
      epgStore.setVerticalOffset(offset)
      epgStore.verticalOffsetValue.setValue(-offset)
    }
    if (horizontalLead > -MAX_VELOCITY_DIFF_FOR_PARALLEL_SCROLL)
      epgStore.setSelectedTimeInMinutes(
        clampMinutes(Math.round(start.minutes - Math.round(pan.translationX) / SCROLL_GRID_TIME_FACTOR)),
      )
  },

  onRelease(pan) {
    const { x, y } = getVelocity(pan)
    // At an end nothing would move, and yet the next tap would be lost: no fling starts there.
    if (getHasHorizontalVelocity(x) && Math.abs(x) > Math.abs(y)) {
      const toValue = getHorizontalPosition(x)
      if (toValue === durationToWidth(epgStore.anchorTime - epgStore.selectedTime)) return
      addListenerToHorizontalOffsetValue()
      startFling(x, { value: epgStore.horizontalOffsetValue, toValue })
    } else if (getHasVerticalVelocity(y) && Math.abs(y) > Math.abs(x)) {
      const offset = clampVerticalOffset(epgStore.verticalOffset - y)
      if (offset === epgStore.verticalOffset) return
      addListenerToVerticalOffsetValue()
      startFling(y, { value: epgStore.verticalOffsetValue, toValue: -offset })
    }
  },
}

export const onProgramPress = (program: Program): void => {
  if (!fling) openProgramDetails(program)
}

export const onChannelPress = (channel: Linear): void => {
  if (!fling) openChannel(channel)
}

/** To what is on now, on the first channels. */
export const goToStart = (): void => {
  stopFling()
  epgStore.setSelectedTime(getNow())
  epgStore.setVerticalOffset(0)
  animateEPGValue(epgStore.verticalOffsetValue, 0)
}
