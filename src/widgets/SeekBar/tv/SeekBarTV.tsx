/*
 * Draws the television bar as a row of elapsed time, bar and remaining time. During a scrub the
 * machine's target replaces the playback position in all three, held at the live edge when there
 * is live progress. On Apple TV, ScrubberTVOS lies over the bar, sends swipes to the machine and
 * reports its focus back, which the bar then shows.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ONE_HOUR_MILLISECONDS } from '@/localization/time'
import { dip, isTVOS } from '@/platform/device'
import { playerStore } from '@/player/PlayerStore'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { SeekDirection } from '../../SeekIndicator/SeekDirection'
import { getBarValues } from '../getBarValues'
import { isAnyScrub } from '../machine/createSeekBarService'
import { PlayerProgressBar } from '../PlayerProgressBar'
import { clampForSeekPosition } from '../positions'
import type { SeekBarPositions, SeekBarProps } from '../SeekBarProps'
import { useSeekBar } from '../useSeekBar'
import { ScrubberTVOS } from './ScrubberTVOS'

/** A swipe can take the machine's position past the live edge; the indicator stops there. */
const getShownTarget = (target: number, { liveProgress, playerDuration }: SeekBarPositions): number =>
  liveProgress
    ? clampForSeekPosition(
        target,
        playerDuration,
        playerStore.currentProgramStartDate,
        playerStore.currentProgramEndDate,
      )
    : target

export const SeekBarTV = ({ style, theme, ...positions }: SeekBarProps) => {
  const { playerDuration, playerProgress, liveProgress } = positions
  // Set by ScrubberTVOS alone, so it stays false on televisions that don't render it.
  const [isScruberFocused, setIsScruberFocused] = useState(false)
  const { state } = useSeekBar()
  const isScrubing = isAnyScrub(state)
  // Only the displayed target is clamped; the machine keeps its own seekPosition. With a
  // playerDuration of 3,600,000 ms and half the programme broadcast, a target of 2,400,000 is
  // shown as 1,800,000.
  const bar = getBarValues(positions, isScrubing ? getShownTarget(state.context.seekPosition, positions) : undefined)
  // Only scrubingRight counts as right. Any other state gives left, including the scrubing state
  // that a swipe leads to.
  const seekInformation = {
    direction: state.matches('scrubingRight') ? SeekDirection.RIGHT : SeekDirection.LEFT,
    position: bar.position,
    progress: bar.progress,
    isScrubing,
    FFEnabled: state.context.seekFFEnabled,
  }
  // From exactly one hour on, the wider style comes last in the array and overrides the width.
  // Below that the value is false, which React Native skips in a style array.
  const timeWidth = playerDuration >= ONE_HOUR_MILLISECONDS && styles.withHours

  return (
    <View style={[styles.row, style]}>
      <FastText style={[styles.elapsed, timeWidth]} testID="elapsedTime">
        {bar.elapsed}
      </FastText>
      <View style={styles.barArea}>
        <PlayerProgressBar
          progress={bar.progress}
          progressBuffer={bar.progressBuffer}
          liveProgress={liveProgress}
          seekInformation={isScrubing ? seekInformation : undefined}
          isFocused={isScruberFocused}
          theme={theme}
        />
        {isTVOS ? (
          <ScrubberTVOS
            isScrubing={isScrubing}
            playerDuration={playerDuration}
            playerProgress={playerProgress}
            setIsScruberFocused={setIsScruberFocused}
          />
        ) : null}
      </View>
      <FastText style={[styles.remaining, timeWidth]} testID="remainingTime">
        {bar.remaining}
      </FastText>
    </View>
  )
}

/**
 * A fixed width and digits of equal width keep the bar's length steady while the times count,
 * since barArea takes whatever room they leave.
 */
const time = { width: dip(120), fontVariant: ['tabular-nums' as const] }

/**
 * barArea stretches to the row's full height, which gives the ScrubberTVOS overlay that height
 * too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: dip(40) },
  elapsed: { ...font700(28, COLORS.grayscale6), ...time, textAlign: 'right' },
  remaining: { ...font700(30, COLORS.grayscale6), ...time, opacity: 0.73 },
  withHours: { width: dip(165) },
  barArea: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
})
