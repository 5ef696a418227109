import { rcuKeys } from '@/focus/keys/rcuKeys'
import type { Pan } from '@/platform/gestures/Pan'

/** Points of travel. */
const DIRECTION_THRESHOLD = 250
const FAST_THRESHOLD = 750
const SLOW_REPEAT_MS = 500
const FAST_REPEAT_MS = 150
/** Points per second. */
const SWIPE_VELOCITY = 5000

const { RCU_LEFT_KEY, RCU_RIGHT_KEY, RCU_UP_KEY, RCU_DOWN_KEY } = rcuKeys

const horizontalKey = (amount: number) => (amount >= 0 ? RCU_RIGHT_KEY : RCU_LEFT_KEY)
const verticalKey = (amount: number) => (amount >= 0 ? RCU_DOWN_KEY : RCU_UP_KEY)

/** Turns a resting finger into a repeating arrow key, and a flick into a single one. */
export const createPanTranslator = (fireKey: (key: number) => void) => {
  let held: { key: number; intervalMs: number; timer: ReturnType<typeof setInterval> } | undefined

  const stop = () => {
    clearInterval(held?.timer)
    held = undefined
  }

  /** A held key keeps its axis until the finger lifts. */
  const findKey = ({ translationX, translationY }: Pan) => {
    if (held) {
      const isHorizontal = held.key === RCU_LEFT_KEY || held.key === RCU_RIGHT_KEY
      return isHorizontal ? horizontalKey(translationX) : verticalKey(translationY)
    }
    if (Math.abs(translationX) > DIRECTION_THRESHOLD) return horizontalKey(translationX)
    if (Math.abs(translationY) > DIRECTION_THRESHOLD) return verticalKey(translationY)
    return undefined
  }

  return {
    onMove(pan: Pan) {
      const key = findKey(pan)
      const isFar = Math.max(Math.abs(pan.translationX), Math.abs(pan.translationY)) > FAST_THRESHOLD
      const intervalMs = isFar ? FAST_REPEAT_MS : SLOW_REPEAT_MS
      if (key === undefined || (key === held?.key && intervalMs === held.intervalMs)) return
      stop()
      held = { key, intervalMs, timer: setInterval(() => fireKey(key), intervalMs) }
    },

    onEnd({ velocityX, velocityY }: Pan) {
      stop()
      if (Math.abs(velocityX) > SWIPE_VELOCITY) fireKey(horizontalKey(velocityX))
      else if (Math.abs(velocityY) > SWIPE_VELOCITY) fireKey(verticalKey(velocityY))
    },

    stop,
  }
}
