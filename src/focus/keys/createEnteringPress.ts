import { isTVOS } from '@/platform/device'

/** Longer than an arrow is down during a single press. */
const PRESS_MS = 300

/**
 * Apple TV reports an arrow after the focus has moved, so the arrow that leads to a view arrives there, too. For a view
 * that takes the arrows itself.
 */
export const createEnteringPress = () => {
  let enteredAt = Number.NEGATIVE_INFINITY
  return {
    /** The view has got the focus, and may have got it by an arrow. */
    begin(): void {
      if (isTVOS) enteredAt = performance.now()
    },

    /** Whether the arrow that has just come is the one that led here. True once. */
    isOn(): boolean {
      const isEntering = performance.now() - enteredAt < PRESS_MS
      enteredAt = Number.NEGATIVE_INFINITY
      return isEntering
    },
  }
}
