import { COLORS } from '../../ui/colors'
import type { Theme } from '../../ui/theme/Theme'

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
