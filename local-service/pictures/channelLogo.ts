/*
 * Draws a channel's logo from its name, two colours and a mark. The mark either picks a sign,
 * drawn beside or above the name, or a treatment of the letters alone, such as a block behind them
 * or a second colour. Everything is laid out in small units, with the name 100 high, then
 * measured, and scaled as one group into the space that the picture's ratio leaves. Later shapes
 * cover earlier ones, so the order of drawing matters.
 */
import { mix } from './colour'
import { Drawing } from './Drawing'
import { type Face, measure, write } from './lettering'
import type { ChannelSubject } from './PictureSubject'

/** Signs in a box of 100 by 100. */
const SIGNS: Record<string, (first: string, second: string) => string> = {
  disc: (first, second) =>
    `<circle cx="50" cy="50" r="50" fill="${first}"/><path d="M37 26L77 50L37 74Z" fill="${second}"/>`,
  // The stroke is centred on its radius, so the ring reaches 41 + 9 = 50 and just fills the box.
  ring: (first, second) =>
    `<circle cx="50" cy="50" r="41" fill="none" stroke="${first}" stroke-width="18"/><circle cx="50" cy="50" r="13" fill="${second}"/>`,
  bars: first => `<path d="M0 60h20v40H0ZM27 24h20v76H27ZM54 0h20v100H54ZM81 42h19v58H81Z" fill="${first}"/>`,
  slash: (first, second) =>
    `<path d="M34 0H66L32 100H0Z" fill="${first}"/><path d="M78 0H100L66 100H44Z" fill="${second}"/>`,
  flame: (first, second) =>
    `<path d="M50 0Q94 40 88 70Q80 100 50 100T12 70Q8 50 30 32Q34 52 44 52Q54 32 50 0Z" fill="${first}"/><path d="M52 58Q70 74 64 86Q58 96 50 96T36 84Q36 76 52 58Z" fill="${second}"/>`,
  star: first => `<path d="M50 0Q54 46 100 50Q54 54 50 100Q46 54 0 50Q46 46 50 0Z" fill="${first}"/>`,
  // Drawing.toSvg rewrites this opacity as fill and stroke opacity.
  wave: (first, second) =>
    `<path d="M0 34Q25 2 50 34T100 34V54Q75 86 50 54T0 54Z" fill="${first}"/><path d="M0 72Q25 40 50 72T100 72V86Q75 118 50 86T0 86Z" fill="${second}" opacity=".8"/>`,
  leaf: (first, second) =>
    `<path d="M8 92Q-6 12 92 4Q100 96 26 90Z" fill="${first}"/><path d="M4 100Q30 56 68 32" stroke="${mix(first, '#000000', 0.45)}" stroke-width="7" fill="none"/><circle cx="86" cy="88" r="9" fill="${second}"/>`,
  grid: (first, second) =>
    `<path d="M0 8h62v84H0Z" fill="${first}"/><path d="M70 8h30v24H70ZM70 38h30v24H70ZM70 68h30v24H70Z" fill="${second}"/>`,
}

interface Word {
  text: string
  size: number
  y: number
  width: number
}

/** Breaks a long name into two lines. */
const setName = (name: string, face: Face): { words: Word[]; width: number; height: number } => {
  // Only the last word goes to the second line: "Northern Light Films" becomes "Northern Light"
  // and "Films". A long single word stays on one line. Two lines have their baselines at 43 and
  // 98, so both layouts fit a height of 100.
  const parts = name.split(' ')
  const lines = name.length > 9 && parts.length > 1 ? [parts.slice(0, -1).join(' '), parts.at(-1) as string] : [name]
  const size = lines.length > 1 ? 56 : 96
  const words = lines.map((text, i) => ({
    text,
    size,
    y: lines.length > 1 ? 43 + i * 55 : 84,
    width: measure(face, text, -0.01) * size,
  }))
  return { words, width: Math.max(...words.map(({ width }) => width)), height: 100 }
}

const SQUARE_RATIO = 1.3
/** Logos this wide stand above a page's rails, and start at the left edge like the rails' titles. */
const PAGE_LOGO_RATIO = 6

/** The share of the picture that a logo may take. A square one keeps a margin, since it fills a card or a header. */
const getSpace = (ratio: number, onPlate: boolean) => {
  // On a plate the logo leaves wide margins, whatever the ratio.
  if (onPlate) return { width: 0.58, height: 0.34 }
  return ratio < SQUARE_RATIO ? { width: 0.76, height: 0.72 } : { width: 0.94, height: 0.9 }
}

/** The sign and the name, as large as the picture allows. */
export const drawChannelLogo = (
  subject: Omit<ChannelSubject, 'kind' | 'key'>,
  ratio: number,
  onPlate = false,
): Drawing => {
  const drawing = new Drawing(900 * ratio)
  const [first, second] = subject.colours
  const face = subject.face as Face
  const sign = SIGNS[subject.mark]
  if (onPlate) {
    // The ground is the first colour taken 82% of the way to near-black, which leaves the white
    // letters a dark background.
    const ground = mix(first, '#0b0d14', 0.82)
    drawing.rect(
      0,
      0,
      drawing.width,
      900,
      drawing.linear(
        [
          [0, mix(ground, first, 0.24)],
          [1, ground],
        ],
        [0, 0, 1, 1],
      ),
    )
    drawing.glow(drawing.width * 0.2, 0, 900, first, 0.2, 1.4)
  }
  const { words, width } = setName(subject.title, face)
  // Marks such as plain, block, underline and split have no entry in SIGNS, so their names are
  // never stacked.
  const stacked = ratio < SQUARE_RATIO && sign !== undefined
  // Stacked, the name starts at 118 and is scaled by 0.72, which makes 118 + 72 = 190. Side by
  // side, 124 is the sign's 100 and a gap of 24. The underline ends at 121, hence 122.
  const total = stacked
    ? { width: Math.max(100, width * 0.72), height: 190 }
    : { width: width + (sign ? 124 : 0), height: subject.mark === 'underline' ? 122 : 100 }
  const space = getSpace(ratio, onPlate)
  // The tighter of the two limits wins. At 16:9 the drawing is 1600 wide; on a plate, a name 300
  // wide with a sign takes 424, so the scale is min(928 / 424, 306 / 100), about 2.19.
  const scale = Math.min((drawing.width * space.width) / total.width, (900 * space.height) / total.height)
  const x = ratio < PAGE_LOGO_RATIO ? (drawing.width - total.width * scale) / 2 : 0
  const y = (900 - total.height * scale) / 2
  drawing.group(`transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${scale.toFixed(4)})"`, () => {
    const ink = subject.mark === 'plain' ? first : '#ffffff'
    if (stacked) {
      drawing.group(`transform="translate(${(total.width - 100) / 2} 0)"`, () => drawing.add(sign(first, second)))
      drawing.group(`transform="translate(${total.width / 2} 118) scale(.72)"`, () => {
        for (const word of words)
          write(drawing, word.text, 0, word.y, { face, size: word.size, fill: ink, tracking: -0.01, align: 'middle' })
      })
      // The treatments below belong to marks without a sign, so a stacked logo needs none of them.
      return
    }
    if (sign) drawing.add(sign(first, second))
    // The block has to be drawn before the words, or it would cover them.
    if (subject.mark === 'block') drawing.rect(-16, -4, width + 32, 116, second, 'rx="10"')
    if (subject.mark === 'underline') drawing.rect(0, 108, width, 13, second)
    for (const word of words) {
      // An odd letter goes to the first half: "Sport" splits into "Spo" and "rt". Other marks
      // leave the second part empty. That part starts where the first ends, so both need the same
      // tracking in measure and write.
      const split = subject.mark === 'split' ? Math.ceil(word.text.length / 2) : word.text.length
      const [start, end] = [word.text.slice(0, split), word.text.slice(split)]
      const left = sign ? 124 : 0
      write(drawing, start, left, word.y, { face, size: word.size, fill: ink, tracking: -0.01 })
      if (end)
        write(drawing, end, left + measure(face, start, -0.01) * word.size, word.y, {
          face,
          size: word.size,
          fill: second,
          tracking: -0.01,
        })
    }
  })
  return drawing
}
