/**
 * Mixes and adjusts hex colours by way of Oklab, where equal steps look roughly equal. Each
 * function turns its input into lightness and two colour axes with toLab, works on those numbers,
 * and returns through toHex. The two conversions are inverses, so their matrices must change
 * together.
 */
type Lab = [number, number, number]

const toLinear = (value: number) => (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4)
const fromLinear = (value: number) => (value <= 0.0031308 ? value * 12.92 : 1.055 * value ** (1 / 2.4) - 0.055)

const toLab = (hex: string): Lab => {
  // Expects # and six digits. A short form such as #abc leaves nothing to parse for blue and
  // yields NaN.
  const channel = (at: number) => toLinear(Number.parseInt(hex.slice(at, at + 2), 16) / 255)
  const [r, g, b] = [channel(1), channel(3), channel(5)]
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b)
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b)
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b)
  return [
    0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s,
    0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s,
  ]
}

const toHex = ([lightness, a, b]: Lab): string => {
  const l = (lightness + 0.3963377774 * a + 0.2158037573 * b) ** 3
  const m = (lightness - 0.1055613458 * a - 0.0638541728 * b) ** 3
  const s = (lightness - 0.0894841775 * a - 1.291485548 * b) ** 3
  const channels = [
    4.0767416621 * l - 3.3077115913 * m + 0.2309699292 * s,
    -1.2684380046 * l + 2.6097574011 * m - 0.3413193965 * s,
    -0.0041960863 * l - 0.7034186147 * m + 1.707614701 * s,
  ]
  // A mixed or turned colour can fall outside what sRGB can show, so each channel is clamped to 0
  // to 255.
  return `#${channels
    .map(value =>
      Math.round(255 * Math.min(1, Math.max(0, fromLinear(Math.max(0, value)))))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`
}

/** Mixes in Oklab, so that intermediate colours don't turn grey. */
export const mix = (from: string, to: string, share: number): string => {
  const [a, b] = [toLab(from), toLab(to)]
  // A share of 0 gives the first colour, 1 the second. Black and white at 0.5 give #636363, not
  // #808080, as the middle is taken in perceived lightness.
  const at = (i: 0 | 1 | 2) => a[i] + (b[i] - a[i]) * share
  return toHex([at(0), at(1), at(2)])
}

/** Rotates the hue; lightness and chroma stay. */
export const turnHue = (colour: string, degrees: number): string => {
  const [l, a, b] = toLab(colour)
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)]
  return toHex([l, a * cos - b * sin, a * sin + b * cos])
}

/**
 * From 0 for black to 1 for white.
 */
export const lightnessOf = (colour: string): number => toLab(colour)[0]
