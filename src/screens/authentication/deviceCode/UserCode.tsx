/*
 * Shows the code, or a spinner while it is awaited, in a box with a steady minimum height. On a TV
 * the code is drawn at its full size. On phones and tablets FittedCode measures the row and the
 * text, then shrinks the text to fit.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { deviceSelect, dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { Spinner } from '@/ui/Spinner'

/** On one line: a code with many wide letters is drawn smaller. */
const FittedCode = ({ code }: { code: string }) => {
  const [room, setRoom] = useState(0)
  const [width, setWidth] = useState(0)
  // The scale is 0 until both widths are measured, so the code isn't seen at the wrong size first.
  // A row of 300 and a text of 400 give 0.75; a row of 400 and a text of 300 give 1, as the code
  // is never enlarged. The transform leaves the measured layout width alone, so scaling doesn't
  // set off another measurement.
  const scale = room && width ? Math.min(1, room / width) : 0
  return (
    <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <View style={styles.line}>
        <FastText
          style={[styles.code, { transform: [{ scale }] }]}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          testID="userCode"
        >
          {code}
        </FastText>
      </View>
    </View>
  )
}

interface UserCodeProps {
  /**
   * Empty while loading and after a failed request; in the second case the box stays blank.
   */
  code: string
  isLoading: boolean
}

/** Keeps its height while there is no code yet. */
export const UserCode = ({ code, isLoading }: UserCodeProps) => (
  <View style={styles.box}>
    {isLoading ? (
      <Spinner size={SPINNER_SIZE} />
    ) : isTV ? (
      <FastText style={styles.code} testID="userCode">
        {code}
      </FastText>
    ) : (
      <FittedCode code={code} />
    )}
  </View>
)

const SPINNER_SIZE = isTV ? dip(80) : 32
/**
 * Must stand before the styles, which spread it as the module loads. Its line height is also the
 * box's minimum height.
 */
const font = font700(deviceSelect({ tv: 110, tablet: 56, phone: 34 }), COLORS.grayscale6)

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: font.lineHeight,
    marginVertical: isTV ? dip(30) : 24,
  },
  room: { alignSelf: 'stretch', alignItems: 'center' },
  // Wider than any code, which would break into lines otherwise.
  line: { width: 1000, alignItems: 'center' },
  code: {
    ...font,
    textAlign: 'center',
    letterSpacing: isTV ? dip(25) : 11,
    textShadowColor: COLORS.dark50,
    textShadowOffset: { width: 0, height: dip(3) },
    textShadowRadius: dip(10),
  },
})
