import { renderAsync } from '@resvg/resvg-js'
import sharp from 'sharp'
import type { ImageTypeName } from '../catalogue/mediaTypes'
import { seededRandom } from '../catalogue/random'
import { drawPicture, isTransparent } from './drawPicture'
import type { PictureSubject } from './PictureSubject'

export interface RenderOptions {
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

// Usually many small pictures are requested at once, so one thread per picture is enough.
sharp.concurrency(1)
sharp.cache(false)

/** Builds the SVG on the main thread in a few milliseconds; rasterising and encoding run in the thread pool. */
export const renderPicture = async ({ subject, type, width, height, quality }: RenderOptions): Promise<Picture> => {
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

/** Adds film grain, which hides banding in dark gradients, and drops the alpha channel. */
const addGrain = (pixels: Buffer, width: number): Uint8ClampedArray => {
  grain ??= makeGrain()
  // A thumbnail with the grain of a large picture looks dirty.
  const strength = Math.min(1, 0.25 + width / 1000)
  const colours = new Uint8ClampedArray((pixels.length / 4) * 3)
  let to = 0
  let place = 0
  for (let from = 0, i = 0; from < pixels.length; from += 4, i++, place++) {
    // Each row starts at a different offset in the noise, or its repetition would show as stripes.
    if (i % width === 0) place = scatter(i / width)
    const speck = strength * (grain[place & (GRAIN_SIZE - 1)] as number)
    colours[to++] = (pixels[from] as number) + speck
    colours[to++] = (pixels[from + 1] as number) + speck
    colours[to++] = (pixels[from + 2] as number) + speck
  }
  return colours
}
