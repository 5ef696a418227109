import { getResizerUrl, getWidthByHeight, type ImageMap } from '@integration'

/** Width and height are layout units, and may be fractional. */
export interface SizedImage {
  url: string
  width: number
  height: number
}

const PIXELS_PER_UNIT = 2

/** The picture of that ratio, requested at twice its layout size. Undefined when the map has none. */
export const getImageByHeight = (
  images: ImageMap | undefined,
  ratio: string,
  height: number,
): SizedImage | undefined => {
  const url = images?.[ratio]?.url
  if (!url) return undefined
  const heightPx = height * PIXELS_PER_UNIT
  const widthPx = getWidthByHeight(heightPx, ratio)
  return { url: getResizerUrl(url, heightPx, widthPx), width: widthPx / PIXELS_PER_UNIT, height }
}
