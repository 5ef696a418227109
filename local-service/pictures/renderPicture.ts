import { renderAsync } from '@resvg/resvg-js'
import sharp from 'sharp'
import type { ImageTypeName } from '../catalogue/mediaTypes'
import { seededRandom } from '../catalogue/random'
import { drawPicture, isTransparent } from './drawPicture'
import type { PictureSubject } from './PictureSubject'

export interface PictureOrder {
  subject: PictureSubject
  type: ImageTypeName
  width: number
  height: number
  quality: number
}

export interface Picture {
  type: string
  body: Buffer
}

const NO_FONTS = { font: { loadSystemFonts: false } }

// Many small pictures at once are the rule: each has a thread of the pool, and needs no further ones.
sharp.concurrency(1)
sharp.cache(false)

/** Composing the drawing takes a few milliseconds here; what takes long happens in the background. */
export const renderPicture = async ({ subject, type, width, height, quality }: PictureOrder): Promise<Picture> => {
  const drawing = drawPicture(subject, type, width / height)
  const image = await renderAsync(drawing.toSvg(width, height), NO_FONTS)
  if (isTransparent(subject, type)) return { type: 'image/png', body: image.asPng() }
  const raw = { width: image.width, height: image.height, channels: 3 } as const
  const body = await sharp(addGrain(image.pixels, image.width), { raw })
    .jpeg({ quality, chromaSubsampling: '4:4:4' })
    .toBuffer()
  return { type: 'image/jpeg', body }
}

const GRAIN_SIZE = 1 << 16
const GRAIN_STRENGTH = 4

let grain: Int8Array | undefined

const makeGrain = () => {
  const random = seededRandom('grain')
  return Int8Array.from({ length: GRAIN_SIZE }, () =>
    Math.round((random() + random() + random() - 1.5) * GRAIN_STRENGTH * 1.6),
  )
}

const scatter = (row: number) => {
  const mixed = Math.imul(row + 1, 0x27d4eb2f)
  return Math.imul(mixed ^ (mixed >>> 15), 0x85ebca6b) >>> 13
}

/** Film grain: it hides the steps of long dark gradients. Drops the fourth channel on the way. */
const addGrain = (pixels: Buffer, width: number): Uint8ClampedArray => {
  grain ??= makeGrain()
  // A thumbnail with the grain of a large picture looks dirty.
  const strength = Math.min(1, 0.25 + width / 1000)
  const colours = new Uint8ClampedArray((pixels.length / 4) * 3)
  let to = 0
  let place = 0
  for (let from = 0, i = 0; from < pixels.length; from += 4, i++, place++) {
    // Every row starts somewhere else, or the repetition would show as stripes.
    if (i % width === 0) place = scatter(i / width)
    const speck = strength * (grain[place & (GRAIN_SIZE - 1)] as number)
    colours[to++] = (pixels[from] as number) + speck
    colours[to++] = (pixels[from + 1] as number) + speck
    colours[to++] = (pixels[from + 2] as number) + speck
  }
  return colours
}
