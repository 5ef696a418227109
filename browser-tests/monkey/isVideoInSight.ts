import type { Page } from 'playwright-core'
import sharp from 'sharp'

/** Moves the picture out of its element and leaves a colour that the application doesn't use. */
const MAGENTA_VIDEO = 'video { object-position: -9999px 0 !important; background: #f0f !important }'
/** On a scale up to 255. A weaker tint doesn't count as a picture. */
const MIN_TINT = 40
const MIN_SHARE = 0.01

/** The video lies behind all screens, so only the pixels tell whether they cover it. */
export const isVideoInSight = async (page: Page): Promise<boolean> => {
  const screenshot = await page.screenshot({ style: MAGENTA_VIDEO })
  const pixels = await sharp(screenshot).removeAlpha().raw().toBuffer()
  let tinted = 0
  for (let index = 0; index < pixels.length; index += 3) {
    const [red = 0, green = 0, blue = 0] = pixels.subarray(index, index + 3)
    if (Math.min(red, blue) - green >= MIN_TINT) tinted++
  }
  return tinted > MIN_SHARE * (pixels.length / 3)
}
