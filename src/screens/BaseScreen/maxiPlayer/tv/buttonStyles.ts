import { dip } from '@/platform/device'
import { font400 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'

export const buttonContainerStyles = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  paddingHorizontal: dip(30),
  paddingVertical: dip(16),
  marginRight: dip(12),
  borderRadius: dip(4),
} as const

export const buttonIconStyles = { width: dip(30), height: dip(27.75), marginRight: dip(10) }

export const generateButtonStyles = (theme: Theme) => ({
  button: { ...buttonContainerStyles, backgroundColor: theme.btnBackgroundColorUnfocused },
  text: font400(theme.btnFontSize, theme.btnTextColor),
  icon: { ...buttonIconStyles, tintColor: theme.btnTextColor },
  focus: { backgroundColor: theme.focusColor },
})
