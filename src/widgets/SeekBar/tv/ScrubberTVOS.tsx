import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { FocusableView } from '@/focus/FocusableView'
import { getCurrentFocusedFocusableId } from '@/focus/focusRegistry'
import { rcu } from '@/focus/keys/rcu'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { useStableCallback } from '@/hooks/useStableCallback'
import type { Pan } from '@/platform/gestures/Pan'
import { PanArea } from '@/platform/gestures/PanArea'
import { playerButtonId } from '@/player/keys/playerButtonId'
import { playerStore } from '@/player/PlayerStore'
import { styleHelpers } from '@/ui/styleHelpers'
import { clamp } from '@/utils/numbers'
import { useProgressBar } from '../useProgressBar'
import { useSeekBarService } from '../useSeekBar'

/** Points of a swipe to the right that start a scrub. */
export const SCRUBING_THRESHOLD_TVOS = 250

const SEEK_BAR = playerButtonId('seekBar')

interface ScrubberTVOSProps {
  isScrubing: boolean
  playerDuration: number
  /** Under a fast-forward ban a swipe stops here. */
  playerProgress: number
  setIsScruberFocused(isFocused: boolean): void
}

/** While it has the focus, a swipe on the Apple TV remote scrubs and a click seeks. */
export const ScrubberTVOS = ({
  isScrubing,
  playerDuration,
  playerProgress,
  setIsScruberFocused,
}: ScrubberTVOSProps) => {
  const { send, getSnapshot } = useSeekBarService()
  const { width, onLayout } = useProgressBar()
  /** Points from the bar's left edge to where the previous swipe ended. */
  const offset = useRef(0)

  const setSeekBarPositionPan = ({ translationX }: Pan, isEnd: boolean): void => {
    const isFocused = getCurrentFocusedFocusableId()?.id === SEEK_BAR.id
    if (!isFocused || playerStore.isBoundToLive || !width || !(isScrubing || translationX > SCRUBING_THRESHOLD_TVOS))
      return
    const x = clamp(offset.current + translationX, 0, width)
    const limit = getSnapshot().context.seekFFEnabled ? playerDuration : playerProgress
    send({ type: 'SCRUB', seekPosition: Math.min((playerDuration * x) / width, limit) })
    // Keeps the controls on screen, as a key would.
    rcu.keyEventEmitterUp.fireEvent(translationX >= 0 ? rcuKeys.RCU_RIGHT_KEY : rcuKeys.RCU_LEFT_KEY)
    if (isEnd) offset.current = x
  }
  const handleMove = useStableCallback((pan: Pan) => setSeekBarPositionPan(pan, false))
  const handleEnd = useStableCallback((pan: Pan) => setSeekBarPositionPan(pan, true))

  return (
    <View style={StyleSheet.absoluteFill} onLayout={onLayout}>
      <PanArea onMove={handleMove} onEnd={handleEnd}>
        <FocusableView
          focusableId={SEEK_BAR}
          nextFocusUp={SEEK_BAR}
          nextFocusRight={SEEK_BAR}
          nextFocusDown={playerButtonId('replay')}
          nextFocusLeft={isScrubing ? SEEK_BAR : playerButtonId('play')}
          onFocus={() => setIsScruberFocused(true)}
          onBlur={() => setIsScruberFocused(false)}
          onPress={() => send('SCRUB_FINISH')}
          style={styleHelpers.flexOne}
          testID="player-seekBar"
        />
      </PanArea>
    </View>
  )
}
