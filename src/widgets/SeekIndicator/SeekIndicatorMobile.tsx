/*
 * Marks the position on the mobile bar with a dot. Above it appears either the target time of a
 * scrub or the notice about the fast-forward ban, never both.
 */
import { StyleSheet, View } from 'react-native'
import { convertToDuration } from '@/localization/time'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { SEEK_INDICATOR_WIDTH } from '@/ui/layout'
import { FFDisabledPopup } from './FFDisabledPopup'
import { getSeekBarPosition } from './popupPlacement'
import type { SeekIndicatorProps } from './SeekIndicatorProps'

/**
 * The container has no width to centre a label in, so the label gets a frame of its own. At left
 * -50 and 100 wide, the frame has its middle on the position, however long the time is.
 */
const LABEL_FRAME_WIDTH = 100

export const SeekIndicatorMobile = ({ isLive, seekInformation, progressBarWidth }: SeekIndicatorProps) => {
  // position is only the label's text, while progress places things. The dot goes to the nearest
  // whole percent, so 42.4 becomes 42%, but the popup is placed from the unrounded value.
  const { position, progress, isScrubing, isDisabledFFPopupVisible } = seekInformation
  return (
    <View style={[styles.container, { left: `${Math.round(progress)}%` }]}>
      <View style={styles.dot} />
      {isScrubing && !isDisabledFFPopupVisible ? (
        <View style={[styles.labelFrame, { top: isLive ? -56 : -28 }]}>
          <View style={styles.label}>
            <FastText style={styles.time} testID="seekTarget">
              {convertToDuration(position)}
            </FastText>
          </View>
        </View>
      ) : null}
      {isDisabledFFPopupVisible ? (
        <FFDisabledPopup
          seekBarPosition={getSeekBarPosition(progress, progressBarWidth)}
          progressBarWidth={progressBarWidth}
        />
      ) : null}
    </View>
  )
}

/**
 * The dot's left is minus half its width, so its centre and not its edge marks the position.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', bottom: 0, height: SEEK_INDICATOR_WIDTH / 2 + 2 },
  dot: {
    position: 'absolute',
    left: -SEEK_INDICATOR_WIDTH / 2,
    width: SEEK_INDICATOR_WIDTH,
    height: SEEK_INDICATOR_WIDTH,
    borderRadius: SEEK_INDICATOR_WIDTH / 2,
    backgroundColor: COLORS.grayscale6,
  },
  labelFrame: { position: 'absolute', left: -LABEL_FRAME_WIDTH / 2, width: LABEL_FRAME_WIDTH, alignItems: 'center' },
  label: { paddingHorizontal: 6, paddingVertical: 4, borderRadius: 2, backgroundColor: COLORS.grayscale1 },
  time: font700(12, COLORS.grayscale6),
})
