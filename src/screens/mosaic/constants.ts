import { dip } from '@/platform/device'

export const NUMBER_OF_LINES = 1
export const FAST_TEXT_ELLIPSIZE_MODE = 'tail'
export const TITLE_ICON_NAME = 'mosaicIcon'
export const LIVE = 'LIVE'
export const LINEAR_GRADIENT_COLOR = ['#00000000', '#242540'] as const

/** Where the tiles lie in the mosaic's picture: the top left corner of the first, and the size of each. */
export interface MosaicLayout {
  x: number
  y: number
  w: number
  h: number
  rows: number
}

const layout = (x: number, y: number, w: number, h: number, rows: number): MosaicLayout => ({
  x: dip(x),
  y: dip(y),
  w: dip(w),
  h: dip(h),
  rows,
})

/** By the number of channels. Any other number has no tiles. */
export const mosaicLayouts: Readonly<Partial<Record<number, MosaicLayout>>> = {
  2: layout(160, 315, 800, 450, 1),
  3: layout(158, 390, 534, 302, 1),
  4: layout(160, 90, 800, 450, 2),
  6: layout(159, 240, 534, 300, 2),
  8: layout(160, 315, 400, 225, 2),
}

export const channelsInRow = (numberOfChannels: number): number =>
  numberOfChannels / (mosaicLayouts[numberOfChannels]?.rows ?? 1)
