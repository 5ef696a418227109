import { COLORS } from '../colors'
import { type FontHelper, type FontStyle, font400, font600 } from '../fonts'
import { isDrovi } from '../theme/isDrovi'
import type { Theme } from '../theme/Theme'

interface TitleLook {
  theme: Theme
  isFocused: boolean
  link?: boolean | undefined
  size?: number | undefined
  font?: FontHelper | undefined
  focusedFont?: FontHelper | undefined
}

const getUnfocusedColor = ({ selectedColor, btnTextColor }: Theme, link: boolean | undefined): string | undefined => {
  if (link) return selectedColor
  return isDrovi() ? btnTextColor : COLORS.light80
}

export const getTitleStyle = ({
  theme,
  isFocused,
  link,
  size,
  font = font400,
  focusedFont = font600,
}: TitleLook): FontStyle => {
  const titleSize = size || theme.btnFontSize
  return isFocused ? focusedFont(titleSize, theme.btnTextColor) : font(titleSize, getUnfocusedColor(theme, link))
}
