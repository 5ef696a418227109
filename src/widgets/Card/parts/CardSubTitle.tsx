import { memo, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { isMobile } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { RAIL_CARD_SUB_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

export interface CardSubTitleProps {
  theme: Theme
  /** The default on phones and tablets. */
  dimmed?: boolean | undefined
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

export const CardSubTitle = memo(({ theme, dimmed = isMobile, style, children }: CardSubTitleProps) => (
  <FastText
    numberOfLines={1}
    style={[font400(theme.fontSize * RAIL_CARD_SUB_TITLE_SCALE, theme.textColor), dimmed && styles.dimmed, style]}
  >
    {children}
  </FastText>
))

const styles = StyleSheet.create({
  dimmed: { opacity: 0.7 },
})
