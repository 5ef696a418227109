import { processColor } from 'react-native'
import { toHexDigits } from '../colors'

const SIX_DIGITS = /^#[\da-f]{6}$/i

/**
 * Converts any style colour, such as "#FFF", "red" or "rgb(0, 0, 0)", to "#RRGGBB", or to "#RRGGBBAA" if it is
 * translucent. Returns undefined for an invalid colour.
 */
export const toHexColor = (value: string | number | null | undefined): string | undefined => {
  const text = String(value ?? '').trim()
  if (SIX_DIGITS.test(text)) return text
  const color = processColor(text)
  if (typeof color !== 'number') return undefined
  const [alpha, ...channels] = [24, 16, 8, 0].map(shift => (color >>> shift) & 255) as [number, ...number[]]
  return `#${channels.map(toHexDigits).join('')}${alpha === 255 ? '' : toHexDigits(alpha)}`
}

/** Drops the alpha, for colours that get their own later. */
export const toOpaqueHexColor = (value: string | number | null | undefined): string | undefined =>
  toHexColor(value)?.slice(0, '#RRGGBB'.length)
