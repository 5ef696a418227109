/*
 * Shows the hours and minutes of `getShownTime`. It sets no timer itself: as an observer it
 * redraws when an observable read there changes. The caller's style comes last and wins over the
 * default font.
 */
import { getShownTime } from '@integration'
import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { formatDateTime } from '@/localization/formatDateTime'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'

export const Clock = observer(({ style }: { style?: StyleProp<TextStyle> }) => (
  <FastText style={[styles.time, style]}>{formatDateTime(getShownTime(), 'hoursMinutes')}</FastText>
))

const styles = StyleSheet.create({
  time: font600(39, COLORS.grayscale6),
})
