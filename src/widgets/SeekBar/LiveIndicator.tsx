import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '../../localization/i18n'
import { dip, isTV } from '../../platform/device'
import { COLORS } from '../../ui/colors'
import { FastText } from '../../ui/FastText'
import { font700 } from '../../ui/fonts'

const LINE_WIDTH = dip(2)
const LABEL = isTV ? { width: dip(79), height: dip(39), top: -dip(39) } : { width: 34, height: 20, top: -14 }

interface LiveIndicatorProps {
  height?: number
  /** Percent of the bar. */
  progress: number
}

/** Marks the live edge on the progress bar. */
export const LiveIndicator = memo(({ height = isTV ? dip(40) : 28, progress }: LiveIndicatorProps) => (
  <View style={[styles.line, { height, left: `${progress}%` }]} testID="liveIndicator">
    <View style={styles.label}>
      <FastText style={styles.text}>{i18n.t('page.Program.live')?.toUpperCase()}</FastText>
    </View>
  </View>
))

const styles = StyleSheet.create({
  line: { position: 'absolute', bottom: 0, width: LINE_WIDTH, backgroundColor: COLORS.grayscale6 },
  label: {
    ...LABEL,
    position: 'absolute',
    left: (LINE_WIDTH - LABEL.width) / 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: COLORS.grayscale6,
  },
  text: font700(isTV ? 24 : 12, COLORS.grayscale1),
})
