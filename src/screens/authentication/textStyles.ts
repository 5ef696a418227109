import type { TextStyle } from 'react-native'
import { isTablet } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { font400, font700 } from '@/ui/fonts'
import { SIGN_UP_LINK_SCALE, SUBTITLE_SCALE, TITLE_SCALE } from '@/ui/textScales'
import type { Theme } from '@/ui/theme/Theme'

export const MOBILE_SPINNER_SIZE = isTablet ? 84 : 64
export const MOBILE_SIDE_MARGIN = isTablet ? '16%' : 30

export const getTVTextStyles = ({ textColor = COLORS.grayscale6 }: Theme) =>
  ({
    title: font700(60, textColor),
    text: { ...font400(35, textColor), opacity: 0.8 },
    strong: font700(35, textColor),
  }) satisfies Record<string, TextStyle>

export const getMobileTextStyles = ({ fontSize, selectedColor, textColor = COLORS.grayscale6 }: Theme) =>
  ({
    title: { ...font700(fontSize * TITLE_SCALE, textColor), textAlign: 'center' },
    text: { ...font400(fontSize * SUBTITLE_SCALE, textColor), textAlign: 'center', opacity: 0.8 },
    strong: { ...font700(fontSize * SUBTITLE_SCALE, textColor), textAlign: 'center' },
    link: { ...font700(fontSize * SIGN_UP_LINK_SCALE, selectedColor), textDecorationLine: 'underline' },
  }) satisfies Record<string, TextStyle>
