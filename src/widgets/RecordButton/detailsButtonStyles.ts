/*
 * Holds the measures of the details buttons and their icons, for television and for other devices,
 * and derives from them the box style and the background of a disabled button. The platform is
 * fixed, so the constants are worked out once, at load.
 */
import type { DimensionValue, ImageStyle, ViewStyle } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { addAlpha } from '@/ui/colors'
import type { Theme } from '@/ui/theme/Theme'
import { toHexColor } from '@/ui/theme/toHexColor'
import { DISABLED_BUTTON_BACKGROUND_OPACITY } from './disabledOpacities'

export const DETAILS_BUTTON_BASE_STYLE = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  height: isTV ? dip(70) : 38,
  width: isTV ? dip(300) : '100%',
  borderRadius: dip(4),
  marginRight: isTV ? dip(20) : 0,
  marginBottom: isTV ? dip(20) : 8,
} as const satisfies ViewStyle

/**
 * The width is also the size of the spinner in `ButtonContent`, so a change here resizes both.
 */
export const DETAILS_BUTTON_ICON_BASE_STYLE = isTV
  ? ({ width: dip(30.3), height: dip(30.3), marginRight: dip(18.37) } satisfies ImageStyle)
  : ({ width: 15, height: 15, marginRight: 10 } satisfies ImageStyle)

/** On television the width is a minimum: a long title widens the button and is not cut. */
export const getButtonBoxStyle = (width: DimensionValue = DETAILS_BUTTON_BASE_STYLE.width): ViewStyle => ({
  ...DETAILS_BUTTON_BASE_STYLE,
  ...(isTV ? { width: 'auto', minWidth: width, paddingHorizontal: dip(24) } : { width }),
})

/**
 * If `toHexColor` gives nothing for the theme's colour, the colour goes to `addAlpha` as it is.
 */
export const getDisabledBackground = ({ btnBackgroundColorUnfocused: color }: Theme): ViewStyle => ({
  backgroundColor: addAlpha(toHexColor(color) ?? color, DISABLED_BUTTON_BACKGROUND_OPACITY),
})
