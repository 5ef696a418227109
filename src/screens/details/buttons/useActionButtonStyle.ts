import type { ButtonData } from '@/details/buttons/DetailsButton'
import { DETAILS_BUTTONS_DEFAULT_INDEX } from '@/focus/knownFocusables'
import { isMobile } from '@/platform/device'
import { RECORD_SIGN_BACKING } from '@/programmes/iconSizes'
import { font400 } from '@/ui/fonts'
import type { Theme } from '@/ui/theme/Theme'
import {
  DETAILS_BUTTON_ICON_BASE_STYLE,
  getButtonBoxStyle,
  getDisabledBackground,
} from '@/widgets/RecordButton/detailsButtonStyles'
import { DISABLED_BUTTON_CONTENT_OPACITY } from '@/widgets/RecordButton/disabledOpacities'

interface ButtonLook extends Pick<ButtonData, 'disabled' | 'iconColor' | 'iconSize' | 'isRemoval'> {
  buttonIndex: number
  buttonWidth?: ButtonData['width']
  isFocused: boolean
  theme: Theme
}

export const useActionButtonStyle = ({
  buttonIndex,
  buttonWidth,
  disabled,
  iconColor,
  iconSize,
  isRemoval,
  isFocused,
  theme,
}: ButtonLook) => {
  const opacity = disabled ? DISABLED_BUTTON_CONTENT_OPACITY : 1
  const isHighlighted = isFocused || (isMobile && buttonIndex === DETAILS_BUTTONS_DEFAULT_INDEX && !isRemoval)
  const tintColor = typeof iconColor === 'function' ? iconColor(isFocused, theme.btnTextColor) : iconColor
  return {
    buttonStyle: {
      ...getButtonBoxStyle(buttonWidth),
      backgroundColor: isHighlighted ? theme.focusColor : theme.btnBackgroundColorUnfocused,
    },
    disabledButtonStyle: getDisabledBackground(theme),
    iconStyle: {
      ...DETAILS_BUTTON_ICON_BASE_STYLE,
      tintColor: tintColor ?? theme.btnTextColor,
      opacity,
      ...iconSize,
      ...(isRemoval && RECORD_SIGN_BACKING),
    },
    titleStyle: { ...font400(theme.btnFontSize, theme.btnTextColor), opacity },
  }
}
