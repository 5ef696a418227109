/*
 * Draws the playback bar as layers on one track: the live part, the buffer, the played part and,
 * during a scrub, the seek indicator. The fills all start at the left edge and overlap, so their
 * order decides what is seen: the played part has to come after the buffer. The track's measured
 * width goes on to the seek indicator.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { getProgressBarHeight } from '@/player/getProgressBarHeight'
import { COLORS } from '@/ui/colors'
import type { Theme } from '@/ui/theme/Theme'
import { clamp } from '@/utils/numbers'
import { SeekIndicator } from '../SeekIndicator/SeekIndicator'
import type { SeekInformation } from '../SeekIndicator/SeekIndicatorProps'
import { LiveIndicator } from './LiveIndicator'
import { useProgressBar } from './useProgressBar'

const RADIUS = isTV ? dip(3.5) : 3

/** The progress values are percent of the bar. */
interface PlayerProgressBarProps {
  progress: number
  progressBuffer: number
  /**
   * 0 and undefined both mean that there is no live edge: its fill and label are left out, and the
   * seek indicator is told that this isn't live.
   */
  liveProgress?: number | undefined
  seekInformation?: SeekInformation | undefined
  isFocused?: boolean | undefined
  theme: Theme
}

/**
 * The clamp keeps a fill inside the track: 104 is drawn as 100%, and -3 as 0%.
 */
const Fill = ({ to, color = COLORS.grayscale6 }: { to: number; color?: string | undefined }) => (
  <View style={[styles.fill, { width: `${clamp(to, 0, 100)}%`, backgroundColor: color }]} />
)

export const PlayerProgressBar = memo((props: PlayerProgressBarProps) => {
  const { liveProgress, seekInformation } = props
  const { width, onLayout } = useProgressBar()
  const height = getProgressBarHeight(props.isFocused)
  return (
    <View style={[styles.track, { height }]} onLayout={onLayout} testID="playerProgressBar">
      {liveProgress ? (
        <>
          <Fill to={liveProgress} />
          <LiveIndicator progress={clamp(liveProgress, 0, 100)} />
        </>
      ) : null}
      <Fill to={props.progressBuffer} />
      <Fill to={props.progress} color={props.theme.selectedColor} />
      {seekInformation ? (
        <SeekIndicator
          isLive={Boolean(liveProgress)}
          seekInformation={seekInformation}
          height={height / 2}
          progressBarWidth={width}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  track: { width: isTV ? '100%' : '95%', borderRadius: RADIUS, backgroundColor: COLORS.light30 },
  fill: { position: 'absolute', top: 0, bottom: 0, borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
})
