/*
 * Draws the bar for touch screens: progress, the two times, the touch area and, when there is live
 * progress, a button back to the broadcast. During a scrub the machine's seekPosition goes into
 * getBarValues, whose results feed the bar, the times and the limit given to the touch area. The
 * live variant first turns the programme's times into positions and then renders the same
 * component.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { backToLive } from '@/player/control/playbackControls'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { clamp } from '@/utils/numbers'
import { SeekDirection } from '../../SeekIndicator/SeekDirection'
import { getBarValues } from '../getBarValues'
import { getLivePositions } from '../getLivePositions'
import { isAnyScrub } from '../machine/createSeekBarService'
import { PlayerProgressBar } from '../PlayerProgressBar'
import type { SeekBarLiveProps, SeekBarProps } from '../SeekBarProps'
import { useSeekBar } from '../useSeekBar'
import { Scrubber } from './Scrubber'

/** Above the touch area for scrubs there is room for the label of the live edge. */
const ROW_HEIGHT = 112

/** Leads back to the broadcast. It lies over the label of the live edge, which is too small for a finger. */
const LiveButton = ({ progress }: { progress: number }) => (
  <View style={styles.liveTrack}>
    <Pressable
      role="button"
      style={[styles.live, { left: `${clamp(progress, 0, 100)}%` }]}
      onPress={backToLive}
      accessibilityLabel={i18n.t('page.Program.live')}
      testID="player-backToLive"
    />
  </View>
)

interface TouchProps {
  /**
   * The touch area calls this for each touch it tries to scrub with, before it checks whether the
   * position can be reached.
   */
  showControllers?: (() => void) | undefined
}

/**
 * LiveButton comes last in the row because later siblings lie on top. It covers 0 to 44 from the
 * row's top, while the touch area, 50 high and centred in 112, begins at 31, so the two overlap.
 */
export const SeekBarMobile = ({ style, theme, showControllers, ...positions }: SeekBarProps & TouchProps) => {
  const { state } = useSeekBar()
  const { seekPosition, seekFFEnabled, isDisabledFFPopupVisible } = state.context
  const isScrubing = isAnyScrub(state)
  // Outside a scrub seekPosition says nothing about playback: it starts at 0 and RESET puts it
  // back there. Hence undefined is passed instead.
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
        <FastText style={styles.remaining} testID="remainingTime">
          {bar.remaining}
        </FastText>
      </View>
      <Scrubber
        playerDuration={positions.playerDuration}
        showControllers={showControllers}
        currentSeekPosition={bar.progress}
      />
      {positions.liveProgress ? <LiveButton progress={positions.liveProgress} /> : null}
    </View>
  )
}

export const SeekBarLiveMobile = ({ style, theme, showControllers, ...times }: SeekBarLiveProps & TouchProps) => (
  <SeekBarMobile style={style} theme={theme} showControllers={showControllers} {...getLivePositions(times)} />
)

/**
 * Digits of equal width keep the times from jittering as they count.
 */
const time = { ...font600(15, COLORS.grayscale5), fontVariant: ['tabular-nums' as const] }

/**
 * The negative margin works with the container's bottom of 80: it moves the row's lower edge down
 * by 56 to 24, which puts the middle of the row at 80. The live button's marginLeft is minus half
 * its width, so it is centred on the live edge.
 */
const styles = StyleSheet.create({
  // As high as what takes touches, because Android delivers none outside a view's parent.
  row: {
    height: ROW_HEIGHT,
    marginBottom: -ROW_HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  times: {
    position: 'absolute',
    top: ROW_HEIGHT / 2 + 28,
    left: '2.5%',
    flexDirection: 'row',
    gap: 10,
    pointerEvents: 'none',
  },
  time,
  remaining: { ...time, opacity: 0.7 },
  liveTrack: { position: 'absolute', top: 0, left: '2.5%', width: '95%', height: 44, pointerEvents: 'box-none' },
  live: { position: 'absolute', width: 56, height: 44, marginLeft: -28 },
})
