import { seededRandom } from '../catalogue/random'
import { lightnessOf, mix } from './colour'
import { Drawing, type Look } from './Drawing'
import { type Box, type Face, type Fitted, fitTitle, measure, write } from './lettering'
import type { Style, TitleSubject } from './PictureSubject'
import { type Light, paletteOf } from './palettes'
import { sceneOf } from './scenes/sceneOf'

interface TitleLayout {
  face: Face
  capitals?: boolean
  tracking?: number
  leading: number
  maxSize: number
  justify?: boolean
  align: 'start' | 'middle'
  place: 'top' | 'bottom'
  tilt?: number
}

/** Title layouts per style of film. Each style has several, so that a page of posters looks varied. */
const TITLE_LAYOUTS: Record<Style, readonly TitleLayout[]> = {
  thriller: [
    { face: 'gothic', capitals: true, leading: 0.84, maxSize: 230, justify: true, align: 'middle', place: 'bottom' },
    { face: 'anton', capitals: true, leading: 1.02, maxSize: 150, align: 'start', place: 'bottom' },
    { face: 'gothic', capitals: true, tracking: 0.05, leading: 0.92, maxSize: 170, align: 'middle', place: 'top' },
  ],
  drama: [
    { face: 'serif', leading: 0.96, maxSize: 108, align: 'start', place: 'bottom' },
    { face: 'instrument', leading: 0.92, maxSize: 130, align: 'middle', place: 'top' },
    { face: 'instrument', leading: 0.92, maxSize: 136, align: 'middle', place: 'bottom' },
  ],
  romance: [
    { face: 'abril', leading: 0.98, maxSize: 104, align: 'middle', place: 'bottom' },
    { face: 'instrument', leading: 0.9, maxSize: 140, align: 'start', place: 'top' },
  ],
  comedy: [
    { face: 'fraunces', leading: 0.96, maxSize: 104, align: 'start', place: 'top' },
    { face: 'brush', leading: 0.82, maxSize: 140, align: 'middle', place: 'bottom', tilt: -4 },
    { face: 'fraunces', leading: 0.96, maxSize: 110, align: 'middle', place: 'bottom' },
  ],
  scifi: [
    { face: 'unbounded', capitals: true, tracking: 0.1, leading: 1.24, maxSize: 62, align: 'middle', place: 'bottom' },
    {
      face: 'unboundedBold',
      capitals: true,
      tracking: 0,
      leading: 1.06,
      maxSize: 84,
      justify: true,
      align: 'middle',
      place: 'bottom',
    },
    { face: 'unbounded', capitals: true, tracking: 0.16, leading: 1.3, maxSize: 54, align: 'middle', place: 'top' },
  ],
  family: [
    { face: 'baloo', leading: 0.82, maxSize: 112, align: 'middle', place: 'top' },
    { face: 'brush', leading: 0.82, maxSize: 146, align: 'middle', place: 'bottom', tilt: -3 },
    { face: 'baloo', leading: 0.82, maxSize: 112, align: 'middle', place: 'bottom' },
  ],
  documentary: [
    { face: 'josefin', capitals: true, tracking: 0.12, leading: 1.14, maxSize: 66, align: 'start', place: 'bottom' },
    { face: 'josefin', capitals: true, tracking: 0.02, leading: 0.98, maxSize: 94, align: 'start', place: 'top' },
  ],
  epic: [
    { face: 'marcellus', capitals: true, tracking: 0.05, leading: 1.04, maxSize: 92, align: 'middle', place: 'bottom' },
    { face: 'marcellus', capitals: true, tracking: 0.08, leading: 1.06, maxSize: 80, align: 'middle', place: 'top' },
  ],
  sport: [
    {
      face: 'anton',
      capitals: true,
      leading: 1.02,
      maxSize: 170,
      justify: true,
      align: 'middle',
      place: 'bottom',
      tilt: -3,
    },
    { face: 'anton', capitals: true, leading: 1.04, maxSize: 140, align: 'start', place: 'top' },
  ],
  music: [
    { face: 'abril', leading: 0.96, maxSize: 112, align: 'start', place: 'bottom' },
    { face: 'unboundedBold', leading: 1.08, maxSize: 70, align: 'middle', place: 'top' },
  ],
}

const lookOf = (subject: { key: string; light: Light }, drawing: Drawing, horizon: number): Look => {
  const random = seededRandom(subject.key)
  const palette = paletteOf(subject.light, random.between(-9, 9))
  const upright = drawing.width < drawing.height
  const focus = drawing.width * (upright ? random.between(0.42, 0.58) : random.pick([0.36, 0.42, 0.58, 0.64]))
  return { palette, random, focus, horizon }
}

/** Zoom factors to pick from. */
const ZOOM_FACTORS = [1, 1, 1.3, 1.55, 1.9]

/** A picture without text. */
export const drawStill = (subject: { key: string; scene: string; light: Light }, ratio: number): Drawing => {
  const drawing = new Drawing(900 * ratio)
  const look = lookOf(subject, drawing, ratio > 1 ? 560 : 500)
  sceneOf(subject.scene)(drawing, look)
  const scale = seededRandom(`${subject.key}-shot`).pick(ZOOM_FACTORS)
  if (scale > 1) drawing.zoomIn(look.focus, look.horizon - 30, scale)
  else shade(drawing, 0.34)
  return drawing
}

/** Adds a vignette. */
const shade = (drawing: Drawing, strength: number) => {
  const fill = drawing.radial([
    [0.5, '#000000', 0],
    [0.8, '#000000', strength * 0.35],
    [1, '#000000', strength],
  ])
  const { width, height } = drawing
  drawing.rect(-width * 0.22, -height * 0.22, width * 1.44, height * 1.44, fill)
}

const layoutOf = (subject: TitleSubject): TitleLayout =>
  seededRandom(`${subject.key}-title`).pick(TITLE_LAYOUTS[subject.style])

const wordsOf = ({ title }: TitleSubject, { capitals }: TitleLayout) =>
  capitals ? title.toLocaleUpperCase('en') : title

const setTitle = (subject: TitleSubject, layout: TitleLayout, box: Pick<Box, 'width' | 'height'>): Fitted =>
  fitTitle(layout.face, wordsOf(subject, layout), { ...layout, ...box })

const writeLines = (drawing: Drawing, fitted: Fitted, layout: TitleLayout, x: number, top: number, fill: string) => {
  let y = top
  const turn = layout.tilt
    ? `transform="rotate(${layout.tilt} ${Math.round(x)} ${Math.round(top + fitted.height / 2)})"`
    : ''
  for (const { text, size } of fitted.lines) {
    // Lower-case letters need room below the baseline; capitals don't.
    y += size * layout.leading * (layout.capitals ? 0.93 : 0.82)
    write(drawing, text, x, y, {
      face: layout.face,
      size,
      fill,
      tracking: layout.tracking,
      align: layout.align,
      more: turn,
    })
    y += size * layout.leading * (layout.capitals ? 0.07 : 0.18)
  }
}

/** The title's colour: sometimes the picture's accent colour, if the contrast is high enough. */
const titleColourOn = (ground: string, { accent, light }: Look['palette'], isColourful: boolean) => {
  const colour = mix(accent, '#ffffff', 0.25)
  const canBeRead = lightnessOf(colour) - lightnessOf(ground) > 0.55
  return isColourful && canBeRead ? colour : mix(light, '#ffffff', 0.5)
}

/** A poster with its title, for upright and square formats. */
export const drawPoster = (subject: TitleSubject, ratio: number): Drawing => {
  const drawing = new Drawing(900 * ratio)
  const { width, height } = drawing
  const layout = layoutOf(subject)
  const atTop = layout.place === 'top'
  const look = lookOf(subject, drawing, atTop ? 630 : 460)
  sceneOf(subject.scene)(drawing, look)
  shade(drawing, 0.3)
  const { palette, random } = look
  const margin = 40
  const fitted = setTitle(subject, layout, { width: width - margin * 2, height: atTop ? 230 : ratio < 0.9 ? 290 : 260 })
  const foot = height - 66
  const top = atTop ? 70 : foot - fitted.height
  const dark = mix(palette.near, '#000000', 0.25)
  const bright = atTop && lightnessOf(palette.sky[0]) > 0.55
  const ink = titleColourOn(dark, palette, random.chance(0.25))
  if (atTop)
    drawing.rect(
      0,
      0,
      width,
      top + fitted.height + 190,
      drawing.linear([
        [0, dark, bright ? 0.8 : 0.7],
        [0.55, dark, bright ? 0.6 : 0.46],
        [1, dark, 0],
      ]),
    )
  drawing.rect(
    0,
    height - (atTop ? 220 : fitted.height + 300),
    width,
    atTop ? 220 : fitted.height + 300,
    drawing.linear([
      [0, dark, 0],
      [0.45, dark, atTop ? 0.4 : 0.62],
      [1, dark, atTop ? 0.75 : 0.94],
    ]),
  )
  writeLines(drawing, fitted, layout, layout.align === 'middle' ? width / 2 : margin, top, ink)
  writeCredits(drawing, subject, layout, ink, margin)
  return drawing
}

const writeCredits = (drawing: Drawing, subject: TitleSubject, layout: TitleLayout, ink: string, margin: number) => {
  const { width, height } = drawing
  const x = layout.align === 'middle' ? width / 2 : margin
  const small = { face: 'inter', fill: ink, tracking: 0.14, align: layout.align, more: 'opacity=".82"' } as const
  if (subject.credit) write(drawing, subject.credit.toLocaleUpperCase('en'), x, height - 34, { ...small, size: 12.5 })
  const names = subject.cast?.slice(0, 2).join('     ')
  if (names) write(drawing, names.toLocaleUpperCase('en'), x, 46, { ...small, size: 14 })
  if (subject.brand)
    write(drawing, subject.brand.toLocaleUpperCase('en'), width - margin, height - 34, {
      ...small,
      size: 13,
      align: 'end',
    })
}

/** The wide still with the title in a corner. */
export const drawTitleCard = (subject: TitleSubject, ratio: number): Drawing => {
  const drawing = new Drawing(900 * ratio)
  const { width, height } = drawing
  const look = lookOf(subject, drawing, 540)
  const side = { ...look, focus: width * 0.66 }
  sceneOf(subject.scene)(drawing, side)
  shade(drawing, 0.3)
  const layout: TitleLayout = { ...layoutOf(subject), align: 'start', justify: false, tilt: 0 }
  const dark = mix(look.palette.near, '#000000', 0.25)
  drawing.rect(
    0,
    0,
    width,
    height,
    drawing.linear(
      [
        [0, dark, 0.9],
        [0.4, dark, 0.5],
        [0.72, dark, 0],
      ],
      [0, 1, 0.75, 0.2],
    ),
  )
  const fitted = setTitle(subject, { ...layout, maxSize: layout.maxSize * 1.7 }, { width: width * 0.52, height: 400 })
  writeLines(drawing, fitted, layout, 76, height - 70 - fitted.height, mix(look.palette.light, '#ffffff', 0.5))
  return drawing
}

/** The title alone, on a transparent background. */
export const drawTitleLogo = (subject: TitleSubject, ratio: number): Drawing => {
  const drawing = new Drawing(900 * ratio)
  const layout: TitleLayout = { ...layoutOf(subject), align: 'start', tilt: 0 }
  const fitted = setTitle(subject, { ...layout, maxSize: 900 }, { width: drawing.width - 40, height: 860 })
  writeLines(drawing, fitted, layout, 20, 900 - 20 - fitted.height, '#ffffff')
  return drawing
}

/** A subscription's picture. The name is centred vertically, so that it survives cropping to a banner. */
export const drawPackage = (
  subject: { key: string; title: string; scene: string; light: Light },
  ratio: number,
): Drawing => {
  const drawing = new Drawing(900 * ratio)
  const look = lookOf(subject, drawing, 520)
  sceneOf(subject.scene)(drawing, { ...look, focus: drawing.width * (ratio > 1 ? 0.74 : 0.5) })
  const dark = mix(look.palette.near, '#000000', 0.2)
  drawing.rect(
    0,
    0,
    drawing.width,
    900,
    drawing.linear(
      [
        [0, dark, 0.85],
        [0.55, dark, 0.35],
        [1, dark, 0],
      ],
      [0, 0, 1, 0],
    ),
  )
  const size = Math.min(190, (drawing.width * 0.8) / measure('unboundedBold', subject.title))
  const x = ratio > 1 ? drawing.width * 0.06 : drawing.width / 2
  write(drawing, subject.title, x, 450 + size * 0.34, {
    face: 'unboundedBold',
    size,
    fill: '#ffffff',
    align: ratio > 1 ? 'start' : 'middle',
  })
  return drawing
}
