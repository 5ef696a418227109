import { StyleSheet, type TextStyle } from 'react-native'
import { dip } from '../../platform/device'
import { FastText } from '../../ui/FastText'

export const ActivationCode = ({ code, style }: { code: string | undefined; style: TextStyle }) => (
  <FastText numberOfLines={1} style={[styles.code, style]}>
    {code}
  </FastText>
)

const LETTER_SPACING = dip(20)

const styles = StyleSheet.create({
  // The padding balances the spacing after the last letter.
  code: { letterSpacing: LETTER_SPACING, paddingStart: LETTER_SPACING, textAlign: 'center' },
})
