/*
 * Turns touches on the bar into machine events. A drag sends SCRUB for its points and SCRUB_FINISH
 * at its end, while a tap sends both at once if its position was accepted.
 */
import type { TrackTouch } from '@/platform/gestures/TouchTrack'
import { clamp } from '@/utils/numbers'
import { useProgressBar } from '../useProgressBar'
import { useSeekBar } from '../useSeekBar'

export const SCRUBBER_HEIGHT = 50

export interface ScrubberProps {
  playerDuration: number
  showControllers?: (() => void) | undefined
  /** Percent of the bar. Under a fast-forward ban nothing to the right of it can be reached. */
  currentSeekPosition: number
}

export const useScurrberMobile = ({ playerDuration, showControllers, currentSeekPosition }: ScrubberProps) => {
  const { width, onLayout } = useProgressBar()
  const { send, shouldShowFFDisabledPopup, showFFDisablePopup, hideFFDisabledPopup } = useSeekBar()

  /** Returns whether the position was sent. */
  const scrubTo = (x: number): boolean => {
    // Runs before the checks, so a touch that can't scrub calls it too.
    showControllers?.()
    if (!width || playerDuration <= 0) return false
    // In a bar 300 wide, x = 75 gives 0.25, so a duration of 3,600,000 ms sends 900,000. A finger
    // beyond either end counts as that end.
    const share = clamp(x / width, 0, 1)
    if (shouldShowFFDisabledPopup(currentSeekPosition, share * 100)) {
      showFFDisablePopup()
      return false
    }
    hideFFDisabledPopup()
    send({ type: 'SCRUB', seekPosition: playerDuration * share })
    return true
  }

  const setScrubberPositionPan = ({ state, x }: TrackTouch): void => {
    if (state !== 'END') {
      scrubTo(x)
      return
    }
    hideFFDisabledPopup()
    // A drag that sent no position hasn't started a scrub, and outside a scrub the machine drops
    // this event.
    send('SCRUB_FINISH')
  }

  const setScrubberPositionTap = ({ x }: TrackTouch): void => {
    if (scrubTo(x)) send('SCRUB_FINISH')
  }

  return { setScrubberPositionPan, setScrubberPositionTap, onLayout }
}
