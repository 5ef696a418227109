import { useMemo } from 'react'
import type { TextStyle } from 'react-native'
import { isTV } from '@/platform/device'
import { type FontHelper, font400, font600, font700 } from '@/ui/fonts'
import {
  ACTIVATION_MODAL_CODE_SCALE,
  ACTIVATION_MODAL_SUPPORT_LINE_SCALE,
  ACTIVATION_MODAL_TEXT_SCALE,
  ACTIVATION_MODAL_TITLE_SCALE,
} from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

export const useActivationModalStyles = ({ fontSize, textColor, selectedColor }: Theme) =>
  useMemo(() => {
    const centred = (font: FontHelper, scale: number, color = textColor): TextStyle => ({
      ...font(fontSize * scale, color),
      textAlign: 'center',
    })
    return {
      supportPhoneStyle: centred(font400, ACTIVATION_MODAL_SUPPORT_LINE_SCALE),
      commonTextStyle: centred(font400, ACTIVATION_MODAL_TEXT_SCALE),
      commonTitleStyle: centred(isTV ? font600 : font700, ACTIVATION_MODAL_TITLE_SCALE),
      activationCodeStyle: centred(font700, ACTIVATION_MODAL_CODE_SCALE),
      activationLinkStyle: centred(font700, ACTIVATION_MODAL_TEXT_SCALE, isTV ? textColor : selectedColor),
    }
  }, [fontSize, textColor, selectedColor])
