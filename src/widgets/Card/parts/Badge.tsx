/*
 * Draws one line of text on a coloured box whose corners are rounded at the left, at the right, at
 * both sides or not at all. The font and the corner styles are exported for use outside `Badge`.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font700 } from '@/ui/fonts'
import { FastView } from '@/ui/port/FastView'
import { DETAILS_BADGE_SCALE, LEAST_TEXT_SIZE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'
import { tvOrMobile } from '../constants'

export const NEW_EPISODE_BADGE_COLOR = '#9C56BD'
export const RENTED_BADGE_COLOR = COLORS.grassGreen

export interface BadgeProps {
  color: string
  text: string | undefined
  theme: Theme
  /** True rounds all corners. */
  roundedBorder?: boolean | 'left' | 'right' | undefined
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/**
 * The size follows the theme but never falls below `LEAST_TEXT_SIZE`: with a least size of 10, a
 * font size of 16 at a scale of 0.5 gives 10, not 8.
 */
export const getBadgeFont = (scale: number, { fontSize }: Theme, color: string | undefined) =>
  font700(Math.max(fontSize * scale, LEAST_TEXT_SIZE), color)

/**
 * Without `roundedBorder` all corners stay square. `style` comes after the corners and the colour
 * and can override both, as `textStyle` can the font.
 */
export const Badge = ({ color, text, theme, roundedBorder, style, textStyle }: BadgeProps) => (
  <FastView
    style={[
      styles.box,
      (roundedBorder === true || roundedBorder === 'left') && badgeCorners.left,
      (roundedBorder === true || roundedBorder === 'right') && badgeCorners.right,
      { backgroundColor: color },
      style,
    ]}
  >
    <FastText numberOfLines={1} style={[getBadgeFont(DETAILS_BADGE_SCALE, theme, COLORS.grayscale6), textStyle]}>
      {text}
    </FastText>
  </FastView>
)

const RADIUS = dip(4)

export const badgeCorners = StyleSheet.create({
  left: { borderTopLeftRadius: RADIUS, borderBottomLeftRadius: RADIUS },
  right: { borderTopRightRadius: RADIUS, borderBottomRightRadius: RADIUS },
})

/**
 * The height is fixed and doesn't grow with the text.
 */
const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    paddingHorizontal: tvOrMobile(8, 4),
    height: deviceSelect({ tv: dip(35), tablet: 21, phone: 16 }),
  },
})
