import { useMemo } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { COLORS } from '../colors'
import { type FontHelper, font400, font600 } from '../fonts'
import { isDrovi } from '../theme/isDrovi'
import type { Theme } from '../theme/Theme'

export interface TitleLook {
  theme: Theme
  /** Drawn like a link: without a background. */
  link?: boolean | undefined
  /** Overrides the theme's size. */
  titleFontSize?: number | undefined
  titleFontModificator?: FontHelper | undefined
  titleFocusedFontModificator?: FontHelper | undefined
  /** Laid over the title's own style. */
  textStyle?: StyleProp<TextStyle>
  focusedTextStyle?: StyleProp<TextStyle>
}

export const useTitleStyle = (look: TitleLook, isFocused: boolean): StyleProp<TextStyle> => {
  const { theme, link, textStyle, focusedTextStyle } = look
  const { titleFontModificator = font400, titleFocusedFontModificator = font600 } = look
  const font = isFocused ? titleFocusedFontModificator : titleFontModificator
  const size = look.titleFontSize || theme.btnFontSize
  const unfocusedColor = link ? theme.selectedColor : isDrovi() ? theme.btnTextColor : COLORS.light80
  const color = isFocused ? theme.btnTextColor : unfocusedColor
  // Depends on the theme's values, because theme objects are recreated at every call.
  return useMemo(
    () => [font(size, color), textStyle, isFocused && focusedTextStyle],
    [font, size, color, textStyle, isFocused, focusedTextStyle],
  )
}
