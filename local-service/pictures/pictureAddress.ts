import { IMAGE_TYPES, type ImageTypeName, ratioOf } from '../catalogue/mediaTypes'
import { decodePart } from '../server/params'

export interface PictureAddress {
  subject: string
  type: ImageTypeName
  width: number
  height: number
  quality: number
}

/** Enough for an ultra-high-definition screen. */
const MAX_SIDE = 3840
const MIN_RATIO = 0.25
const MAX_RATIO = 7

/** The height when the address gives no size. */
const DEFAULT_HEIGHTS: Partial<Record<ImageTypeName, number>> = { background: 1080, '2x3': 1080, '3x4': 960 }
const DEFAULT_HEIGHT = 720

const isImageType = (name: string | undefined): name is ImageTypeName =>
  IMAGE_TYPES.some(({ systemName }) => systemName === name)

/**
 * Reads `/pictures/SUBJECT/TYPE/height/H/width/W/quality/Q`. The last three pairs may be missing, zero or in any order;
 * one size alone keeps the aspect ratio. Extreme sizes and ratios are clamped.
 */
export const readPictureAddress = (path: string): PictureAddress | undefined => {
  const [start, folder, subject, type = '16x9', ...options] = path.split('/')
  if (start || folder !== 'pictures' || !subject || !isImageType(type)) return undefined
  const option = (name: string) => {
    const at = options.indexOf(name)
    const value = at < 0 ? 0 : Number(options[at + 1])
    return value > 0 && Number.isFinite(value) ? value : 0
  }
  const [w = 1, h = 1] = ratioOf(type).split(/[x:]/).map(Number)
  const [wantedWidth, wantedHeight] = [option('width'), option('height')]
  const ratio = wantedWidth && wantedHeight ? wantedWidth / wantedHeight : w / h
  const shape = Math.min(MAX_RATIO, Math.max(MIN_RATIO, ratio))
  const natural = DEFAULT_HEIGHTS[type] ?? DEFAULT_HEIGHT
  const height = wantedHeight || (wantedWidth ? wantedWidth / shape : natural)
  const scale = Math.min(1, MAX_SIDE / height, MAX_SIDE / (height * shape))
  return {
    subject: decodePart(subject),
    type,
    width: Math.max(1, Math.round(height * shape * scale)),
    height: Math.max(1, Math.round(height * scale)),
    quality: Math.min(100, Math.max(10, Math.round(option('quality')) || 88)),
  }
}
