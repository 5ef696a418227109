import { StyleSheet, View } from 'react-native'
import { convertToDuration, ONE_HOUR_MILLISECONDS } from '@/localization/time'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { Icon } from '@/ui/icons/Icon'
import { SEEK_INDICATOR_WIDTH } from '@/ui/layout'
import { MovingView } from '@/ui/port/motion'
import { FFDisabledPopup } from './FFDisabledPopup'
import { getSeekBarPosition } from './popupPlacement'
import { SeekDirection } from './SeekDirection'
import type { SeekIndicatorProps } from './SeekIndicatorProps'
import { useSeekIndicator } from './useSeekIndicator'

const THUMB_HEIGHT = dip(50)

export const SeekIndicatorTV = (props: SeekIndicatorProps) => {
  const { height, progressBarWidth } = props
  const { direction, position, progress, FFEnabled } = props.seekInformation
  const { containerAnimatedStyle } = useSeekIndicator(props)
  const isForward = direction === SeekDirection.RIGHT
  const labelWidth = dip(position >= ONE_HOUR_MILLISECONDS ? 140 : 95)
  return (
    <MovingView style={[styles.container, { height }, containerAnimatedStyle]}>
      {isForward && !FFEnabled ? (
        <FFDisabledPopup
          seekBarPosition={getSeekBarPosition(progress, progressBarWidth)}
          progressBarWidth={progressBarWidth}
        />
      ) : (
        <View style={[styles.label, { width: labelWidth, left: -labelWidth / 2 }]}>
          <FastText style={styles.time} testID="seekTarget">
            {convertToDuration(position)}
          </FastText>
        </View>
      )}
      <View style={styles.thumb}>
        <Icon name="arrowLeft" style={direction === SeekDirection.LEFT ? styles.activeArrow : styles.arrow} />
        <Icon name="arrowRight" style={isForward && FFEnabled ? styles.activeArrow : styles.arrow} />
      </View>
    </MovingView>
  )
}

const centered = { position: 'absolute', alignItems: 'center', justifyContent: 'center' } as const
const arrow = { width: dip(13), height: dip(22.5) }

const styles = StyleSheet.create({
  container: { position: 'absolute', left: 0, bottom: 0 },
  label: { ...centered, top: -THUMB_HEIGHT / 2 - dip(50), height: dip(39), backgroundColor: COLORS.grayscale1 },
  time: font600(29, COLORS.grayscale6),
  thumb: {
    ...centered,
    flexDirection: 'row',
    gap: dip(18),
    top: -THUMB_HEIGHT / 2,
    left: -SEEK_INDICATOR_WIDTH / 2,
    width: SEEK_INDICATOR_WIDTH,
    height: THUMB_HEIGHT,
    borderRadius: dip(15),
    backgroundColor: COLORS.grayscale6,
  },
  arrow: { ...arrow, tintColor: COLORS.grayscale4 },
  activeArrow: { ...arrow, tintColor: COLORS.grayscale1 },
})
