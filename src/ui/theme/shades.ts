import type { ViewStyle } from 'react-native'
import { isTV } from '@/platform/device'
import { clamp } from '@/utils/numbers'
import { addAlpha, COLORS, toHexDigits } from '../colors'
import type { Theme } from './Theme'
import { toHexColor } from './toHexColor'

/** Hue in degrees, the others from 0 to 1. */
interface Hsl {
  hue: number
  saturation: number
  lightness: number
}

type Rgb = [red: number, green: number, blue: number]

/** Channels from 0 to 1. An invalid colour counts as black. */
const toRgb = (color: string): Rgb => {
  const hex = toHexColor(color) ?? COLORS.grayscale1
  return [1, 3, 5].map(start => Number.parseInt(hex.slice(start, start + 2), 16) / 255) as Rgb
}

const toHex = (channels: Rgb): string =>
  `#${channels.map(channel => toHexDigits(Math.round(clamp(channel, 0, 1) * 255))).join('')}`

export const toHsl = (color: string): Hsl => {
  const [red, green, blue] = toRgb(color)
  const max = Math.max(red, green, blue)
  const range = max - Math.min(red, green, blue)
  const lightness = max - range / 2
  if (range === 0) return { hue: 0, saturation: 0, lightness }
  const sixth =
    max === red ? (green - blue) / range : max === green ? (blue - red) / range + 2 : (red - green) / range + 4
  return { hue: sixth * 60, saturation: range / (1 - Math.abs(2 * lightness - 1)), lightness }
}

export const fromHsl = ({ hue, saturation, lightness }: Hsl): string => {
  const amplitude = saturation * Math.min(lightness, 1 - lightness)
  const channel = (offset: number) => {
    const sector = (offset + hue / 30 + 12) % 12
    return lightness - amplitude * Math.max(-1, Math.min(sector - 3, 9 - sector, 1))
  }
  return toHex([channel(0), channel(8), channel(4)])
}

/** Lowers saturation and raises lightness, both in percentage points. */
const shade = (color: string, { desaturate, lighten }: { desaturate: number; lighten: number }): string => {
  const { hue, saturation, lightness } = toHsl(color)
  return fromHsl({
    hue,
    saturation: clamp(saturation - desaturate / 100, 0, 1),
    lightness: clamp(lightness + lighten / 100, 0, 1),
  })
}

/** Raises each channel by percentage points. */
const brighten = (color: string, points: number): string =>
  toHex(toRgb(color).map(channel => channel + points / 100) as Rgb)

const MIN_TEXT_CONTRAST = 4.5
/** With a little to spare, since bars and panels are a shade lighter than their page. */
const MIN_ACCENT_CONTRAST = 4.7

/** Relative luminance, plus the offset that contrast ratios are calculated with. */
const getLuminance = (color: string): number => {
  const linear = (channel: number) => (channel <= 0.040_45 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4)
  const [red, green, blue] = toRgb(color)
  return 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue) + 0.05
}

const getContrast = (color: string, background: string): number => {
  const ratio = getLuminance(color) / getLuminance(background)
  return Math.max(ratio, 1 / ratio)
}

/** The given text colour, or black where the operator's background is too light for it. */
export const getLegibleColor = (textColor: string | undefined, background: string | undefined) => {
  if (!textColor || !background) return textColor
  const contrast = getContrast(textColor, background)
  return contrast >= MIN_TEXT_CONTRAST || contrast >= getContrast(COLORS.grayscale1, background)
    ? textColor
    : COLORS.grayscale1
}

/**
 * For views that write in the focus colour: an accent that carries white text is often a little too dark to be a text
 * itself, so it is lightened, or darkened on a light page, as far as that takes.
 */
export const withLegibleFocusColor = (theme: Theme): Theme => {
  const { focusColor, backgroundColor } = theme
  if (!focusColor) return theme
  const step = getLuminance(focusColor) < getLuminance(backgroundColor) ? -0.01 : 0.01
  const hsl = toHsl(focusColor)
  let color = focusColor
  while (getContrast(color, backgroundColor) < MIN_ACCENT_CONTRAST && hsl.lightness > 0 && hsl.lightness < 1) {
    hsl.lightness += step
    color = fromHsl(hsl)
  }
  return { ...theme, focusColor: color }
}

/** The backdrop of a modal. */
export const getModalBackgroundStyle = ({ backgroundColor }: Theme): ViewStyle => ({
  backgroundColor: addAlpha(backgroundColor, 0.85),
})

/** The box of a popup on phones and tablets. */
export const getModalContentViewStyles = ({ backgroundColor }: Theme): ViewStyle => ({
  backgroundColor: shade(backgroundColor, { desaturate: toHsl(backgroundColor).saturation * 50, lighten: 8 }),
  borderColor: COLORS.light20,
  borderWidth: 1,
})

/** The background of the ages that a parental limit covers. */
export const getAgeButtonBackgroundColor = ({ backgroundColor }: Theme): string =>
  isTV
    ? shade(backgroundColor, { desaturate: toHsl(backgroundColor).saturation * 70, lighten: 20 })
    : shade(backgroundColor, { desaturate: 16, lighten: 16 })

/** The background of the bottom bar on phones and tablets. */
export const getMobileBackgroundColor = (color: string): string => shade(color, { desaturate: 10, lighten: 8 })

/** The background of the error flash. */
export const getErrorBackgroundColor = (color: string): string => brighten(color, 10)

/** The box of the popup containers. */
export const getPopupBackgroundColor = ({ backgroundColor }: Theme): string =>
  shade(backgroundColor, { desaturate: 50, lighten: 8 })
