import { StyleSheet, View } from 'react-native'
import { COLORS } from '../../../ui/colors'
import { FastText } from '../../../ui/FastText'
import { font600 } from '../../../ui/fonts'
import { SeekDirection } from '../../SeekIndicator/SeekDirection'
import { getBarValues } from '../getBarValues'
import { getLivePositions } from '../getLivePositions'
import { isAnyScrub } from '../machine/createSeekBarService'
import { PlayerProgressBar } from '../PlayerProgressBar'
import type { SeekBarLiveProps, SeekBarProps } from '../SeekBarProps'
import { useSeekBar } from '../useSeekBar'
import { Scrubber } from './Scrubber'
import { SCRUBBER_HEIGHT } from './useScurrberMobile'

interface TouchProps {
  showControllers?: (() => void) | undefined
}

export const SeekBarMobile = ({ style, theme, showControllers, ...positions }: SeekBarProps & TouchProps) => {
  const { state } = useSeekBar()
  const { seekPosition, seekFFEnabled, isDisabledFFPopupVisible } = state.context
  const isScrubing = isAnyScrub(state)
  const bar = getBarValues(positions, isScrubing ? seekPosition : undefined)
  return (
    <View style={[styles.row, style]}>
      <PlayerProgressBar
        progress={bar.progress}
        progressBuffer={bar.progressBuffer}
        liveProgress={positions.liveProgress}
        theme={theme}
        seekInformation={{
          direction: SeekDirection.LEFT,
          position: bar.position,
          progress: bar.progress,
          isScrubing,
          FFEnabled: seekFFEnabled,
          isDisabledFFPopupVisible,
        }}
      />
      <View style={styles.times}>
        <FastText style={styles.time} testID="elapsedTime">
          {bar.elapsed}
        </FastText>
        <FastText style={styles.remaining} testID="remainingTime">{`/ ${bar.remaining}`}</FastText>
      </View>
      <Scrubber
        playerDuration={positions.playerDuration}
        showControllers={showControllers}
        currentSeekPosition={bar.progress}
      />
    </View>
  )
}

export const SeekBarLiveMobile = ({ style, theme, showControllers, ...times }: SeekBarLiveProps & TouchProps) => (
  <SeekBarMobile style={style} theme={theme} showControllers={showControllers} {...getLivePositions(times)} />
)

const time = { ...font600(15, COLORS.grayscale5), fontVariant: ['tabular-nums' as const] }

const styles = StyleSheet.create({
  // As high as the touch area, because Android delivers no touches outside a view's parent.
  row: { height: SCRUBBER_HEIGHT, marginBottom: -SCRUBBER_HEIGHT / 2, alignItems: 'center', justifyContent: 'center' },
  times: {
    position: 'absolute',
    top: SCRUBBER_HEIGHT / 2 + 28,
    left: '2.5%',
    flexDirection: 'row',
    gap: 4,
    pointerEvents: 'none',
  },
  time,
  remaining: { ...time, opacity: 0.7 },
})
