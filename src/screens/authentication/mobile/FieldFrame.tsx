import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { INPUT_ERROR_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

interface FieldFrameProps {
  theme: Theme
  hasError: boolean
  errorText: string | undefined
  children: ReactNode
}

/** The row of a text field, with the outline and the text of its error. */
export const FieldFrame = ({ theme, hasError, errorText, children }: FieldFrameProps) => (
  <View>
    <View style={styles.row}>
      {children}
      {hasError && <View style={styles.outline} testID="fieldErrorOutline" />}
    </View>
    {hasError && errorText ? (
      <FastText style={[font700(theme.fontSize * INPUT_ERROR_SCALE, COLORS.lightRed), styles.text]}>
        {errorText}
      </FastText>
    ) : null}
  </View>
)

const RADIUS = 4

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: RADIUS, overflow: 'hidden' },
  outline: {
    position: 'absolute',
    inset: 0,
    borderWidth: 2,
    borderRadius: RADIUS,
    borderColor: COLORS.lightRed,
    pointerEvents: 'none',
  },
  text: { marginTop: 6 },
})
