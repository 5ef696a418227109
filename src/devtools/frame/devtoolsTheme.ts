import { COLORS } from '@/ui/colors'
import type { Theme } from '@/ui/theme/Theme'

/** The theme's size suits phones and tablets; television needs a larger one. */
export const TV_FONT_SIZE = 26

export const devtoolsTheme: Theme = {
  textColor: COLORS.grayscale6,
  fontSize: 16,
  focusColor: COLORS.aquamarine,
  btnFontSize: 16,
  btnTextColor: COLORS.grayscale6,
  selectedColor: COLORS.mayaBlue,
  backgroundColor: COLORS.darkBlue,
  btnBackgroundColor: COLORS.green,
  btnBackgroundColorUnfocused: COLORS.light20,
  btnBackgroundColorSelected: COLORS.light10,
}
