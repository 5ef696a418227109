import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { create, type Font } from 'fontkit'
import { getOrAdd } from '../getOrAdd'
import type { Drawing } from './Drawing'

const FACES = {
  anton: 'anton/400Regular/Anton_400Regular.ttf',
  gothic: 'league-gothic/400Regular/LeagueGothic_400Regular.ttf',
  serif: 'dm-serif-display/400Regular/DMSerifDisplay_400Regular.ttf',
  instrument: 'instrument-serif/400Regular/InstrumentSerif_400Regular.ttf',
  fraunces: 'fraunces/700Bold/Fraunces_700Bold.ttf',
  marcellus: 'marcellus/400Regular/Marcellus_400Regular.ttf',
  unbounded: 'unbounded/300Light/Unbounded_300Light.ttf',
  unboundedBold: 'unbounded/700Bold/Unbounded_700Bold.ttf',
  baloo: 'baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf',
  josefin: 'josefin-sans/600SemiBold/JosefinSans_600SemiBold.ttf',
  abril: 'abril-fatface/400Regular/AbrilFatface_400Regular.ttf',
  brush: 'caveat-brush/400Regular/CaveatBrush_400Regular.ttf',
  yeseva: 'yeseva-one/400Regular/YesevaOne_400Regular.ttf',
  inter: 'inter/600SemiBold/Inter_600SemiBold.ttf',
  interBold: 'inter/800ExtraBold/Inter_800ExtraBold.ttf',
} as const

export type Face = keyof typeof FACES

const require = createRequire(import.meta.url)
const fonts = new Map<Face, Font>()

const open = (face: Face): Font => {
  const known = fonts.get(face)
  if (known) return known
  const font = create(readFileSync(require.resolve(`@expo-google-fonts/${FACES[face]}`))) as Font
  fonts.set(face, font)
  return font
}

/** The display fonts cover Latin only; Cyrillic and Greek titles fall back to two other fonts. */
const fontFor = (face: Face, text: string): Font => {
  const covers = (candidate: Face) =>
    [...text].every(letter => open(candidate).hasGlyphForCodePoint(letter.codePointAt(0) as number))
  return open(([face, 'yeseva', 'interBold'] as const).find(covers) ?? 'interBold')
}

const widths = new Map<string, number>()

/** A text's width in em. Cached, because line breaking measures the same words many times. */
export const measure = (face: Face, text: string, tracking = 0): number => {
  const width = getOrAdd(widths, `${face} ${text}`, () => {
    const font = fontFor(face, text)
    return font.layout(text).advanceWidth / font.unitsPerEm
  })
  return width + tracking * Math.max(0, [...text].length - 1)
}

export type Align = 'start' | 'middle' | 'end'

export interface TextStyle {
  face: Face
  size: number
  fill: string
  /** Extra space between letters, in em. */
  tracking?: number
  align?: Align
  more?: string
}

/** Text as outlines, so that the renderer needs no fonts. */
export const write = (drawing: Drawing, text: string, x: number, y: number, style: TextStyle) => {
  const { face, size, fill, tracking = 0, align = 'start', more = '' } = style
  const font = fontFor(face, text)
  const scale = size / font.unitsPerEm
  const width = measure(face, text, tracking) * size
  let at = x - (align === 'middle' ? width / 2 : align === 'end' ? width : 0)
  const { glyphs, positions } = font.layout(text)
  let outline = ''
  glyphs.forEach((glyph, i) => {
    const { xAdvance = 0, xOffset = 0, yOffset = 0 } = positions[i] ?? {}
    outline += glyph.path.transform(scale, 0, 0, -scale, at + xOffset * scale, y - yOffset * scale).toSVG()
    at += xAdvance * scale + tracking * size
  })
  drawing.path(outline, fill, more)
}

/** Every way to break the words into `count` lines. */
const breaks = (words: string[], count: number): string[][] => {
  if (count === 1) return [[words.join(' ')]]
  return words
    .slice(0, words.length - count + 1)
    .flatMap((_, i) => breaks(words.slice(i + 1), count - 1).map(rest => [words.slice(0, i + 1).join(' '), ...rest]))
}

export interface Fitted {
  lines: { text: string; size: number }[]
  height: number
}

export interface Box {
  width: number
  height: number
  maxSize: number
  leading: number
  tracking?: number
  /** Scales each line to the width of the box, up to a limit. */
  justify?: boolean
}

/** Breaks a title so that it fills the box with the largest letters. */
export const fitTitle = (face: Face, text: string, box: Box): Fitted => {
  const { width, height, maxSize, leading, tracking = 0, justify = false } = box
  const words = text.split(' ')
  let best: Fitted | undefined
  let bestScore = 0
  for (let count = 1; count <= Math.min(words.length, 5); count++) {
    for (const lines of breaks(words, count)) {
      const widths = lines.map(line => measure(face, line, tracking))
      const common = Math.min(maxSize, width / Math.max(...widths), height / (count * leading))
      let sizes = widths.map(lineWidth =>
        justify ? Math.min(width / lineWidth, common * 1.9, maxSize * 1.25) : common,
      )
      const total = sizes.reduce((sum, size) => sum + size * leading, 0)
      if (total > height) sizes = sizes.map(size => (size * height) / total)
      const score = Math.min(...sizes) * (1 - 0.04 * count) * (1 - 0.12 * raggedness(widths))
      if (score <= bestScore) continue
      bestScore = score
      best = {
        lines: lines.map((line, i) => ({ text: line, size: sizes[i] as number })),
        height: sizes.reduce((sum, size) => sum + size * leading, 0),
      }
    }
  }
  return best ?? { lines: [], height: 0 }
}

const raggedness = (widths: number[]) => 1 - Math.min(...widths) / Math.max(...widths)
