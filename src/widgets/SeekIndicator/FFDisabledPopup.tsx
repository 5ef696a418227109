/*
 * Places the notice about the fast-forward ban along the bar in two passes. The first lays it out
 * transparent at the left so that onLayout can report the text's width; the second passes that
 * width to getPopupOffset for the real position. Without a bar width it renders nothing.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font600 } from '@/ui/fonts'
import { getPopupOffset } from './popupPlacement'

/**
 * Counts on both sides of the text, so the frame is wider than the bar by twice this amount.
 */
const PADDING = dip(6)

interface FFDisabledPopupProps {
  seekBarPosition: number
  progressBarWidth: number | undefined
}

/** Tells the viewer that fast-forward is banned. Invisible until its text has been measured. */
export const FFDisabledPopup = ({ seekBarPosition, progressBarWidth }: FFDisabledPopupProps) => {
  const [textWidth, setTextWidth] = useState<number>()
  if (!progressBarWidth) return null
  // Opacity hides the text but still lays it out. If it were left out instead, onLayout would
  // never fire and the popup would never appear.
  const placement = textWidth
    ? { left: getPopupOffset(seekBarPosition, progressBarWidth, textWidth, PADDING) }
    : { left: 0, opacity: 0 }
  return (
    // The frame has the bar's width: the indicator has none, and would squeeze the text.
    <View style={[styles.frame, { width: progressBarWidth + 2 * PADDING }, placement]}>
      <View style={styles.box}>
        <FastText
          style={styles.text}
          numberOfLines={1}
          onLayout={event => setTextWidth(event.nativeEvent.layout.width)}
        >
          {i18n.t('player.ffDisabled')}
        </FastText>
      </View>
    </View>
  )
}

/**
 * flex-start lets the box shrink to its text, and maxWidth keeps it within the frame.
 */
const styles = StyleSheet.create({
  frame: { position: 'absolute', top: isTV ? -dip(80) : -40, alignItems: 'flex-start' },
  box: { maxWidth: '100%', paddingHorizontal: PADDING, paddingVertical: dip(1), backgroundColor: COLORS.grayscale1 },
  text: font600(isTV ? 29 : 18.5, COLORS.grayscale6),
})
