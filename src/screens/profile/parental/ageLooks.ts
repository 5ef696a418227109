import type { ViewStyle } from 'react-native'
import { i18n } from '@/localization/i18n'
import { AGE_THRESHOLD_NONE } from '@/parental/pinConstants'
import { addAlpha, COLORS, inactiveAgeButtonColor } from '@/ui/colors'
import { SETTINGS_PARENTAL_AGE_VALUE_SCALE, SETTINGS_PARENTAL_NONE_VALUE_SCALE } from '@/ui/textScales'
import { getAgeButtonBackgroundColor } from '@/ui/theme/shades'
import type { Theme } from '@/ui/theme/Theme'

export const isNoLimit = (age: string): boolean => age === AGE_THRESHOLD_NONE || age === '0'

export const getAgeLabel = (age: string) => (isNoLimit(age) ? i18n.t('page.Parental.none') : `${age}+`)

export const getAgeFontSize = (age: string, { fontSize }: Theme): number =>
  fontSize * (isNoLimit(age) ? SETTINGS_PARENTAL_NONE_VALUE_SCALE : SETTINGS_PARENTAL_AGE_VALUE_SCALE)

// Only the background is translucent, so that the label of an unlit button stays readable.
const UNLIT = addAlpha(inactiveAgeButtonColor, 0.3)

export const getAgeBackground = (isLit: boolean, theme: Theme): ViewStyle => ({
  backgroundColor: isLit ? getAgeButtonBackgroundColor(theme) : UNLIT,
})

export const getAgeLineBackground = (isFilled: boolean): ViewStyle => ({
  backgroundColor: isFilled ? COLORS.grayscale6 : UNLIT,
})
