/*
 * Gives the popup texts of the rent screens one centred look in the theme's colour.
 */
import { StyleSheet } from 'react-native'
import { FastText } from '@/ui/FastText'
import { font400, font700 } from '@/ui/fonts'
import { POPUP_ALLTEXTS_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

interface PopupTextProps {
  theme: Theme
  /**
   * Multiplies the theme's font size: 10 with a scale of 2 gives 20.
   */
  scale?: number
  bold?: boolean
  children: string | undefined
}

export const PopupText = ({ theme, scale = POPUP_ALLTEXTS_SCALE, bold, children }: PopupTextProps) => (
  <FastText style={[styles.text, (bold ? font700 : font400)(theme.fontSize * scale, theme.textColor)]}>
    {children}
  </FastText>
)

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
})
