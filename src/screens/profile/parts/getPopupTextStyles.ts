import type { TextStyle } from 'react-native'
import { dip } from '@/platform/device'
import { type FontHelper, font400 } from '@/ui/fonts'
import { POPUP_TEXT_SCALE, POPUP_TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

const spacing: TextStyle = { textAlign: 'center', marginBottom: dip(20) }

export const getPopupTextStyles = ({ fontSize, textColor }: Theme, titleFont: FontHelper = font400) => ({
  titleStyle: [titleFont(fontSize * POPUP_TITLE_SCALE, textColor), spacing],
  textStyle: [font400(fontSize * POPUP_TEXT_SCALE, textColor), spacing],
})
