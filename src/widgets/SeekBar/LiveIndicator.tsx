import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'

const LINE_WIDTH = dip(2)
/** Room for the label at any text size. */
const FRAME_WIDTH = 200
/** A phone's bar ends so near the screen's edge that a centred label would be cut there. */
const SHIFT_AT_ENDS = isTV ? 0 : 8

interface LiveIndicatorProps {
  height?: number
  /** Percent of the bar. */
  progress: number
}

/** Marks the live edge on the progress bar. */
export const LiveIndicator = memo(({ height = isTV ? dip(40) : 28, progress }: LiveIndicatorProps) => (
  <View style={[styles.line, { height, left: `${progress}%` }]} testID="liveIndicator">
    <View style={[styles.frame, { marginLeft: SHIFT_AT_ENDS * (1 - progress / 50) }]}>
      <View style={styles.label}>
        <FastText style={styles.text}>{i18n.t('page.Program.live')?.toUpperCase()}</FastText>
      </View>
    </View>
  </View>
))

const styles = StyleSheet.create({
  line: { position: 'absolute', bottom: 0, width: LINE_WIDTH, backgroundColor: COLORS.grayscale6 },
  frame: {
    position: 'absolute',
    left: (LINE_WIDTH - FRAME_WIDTH) / 2,
    width: FRAME_WIDTH,
    alignItems: 'center',
    ...(isTV ? { bottom: dip(40) } : { bottom: 22 }),
  },
  label: {
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: COLORS.grayscale6,
    ...(isTV ? { minHeight: dip(39), paddingHorizontal: dip(12) } : { minHeight: 20, paddingHorizontal: 4 }),
  },
  text: font700(isTV ? 24 : 12, COLORS.grayscale1),
})
