import { renderAsync } from '@resvg/resvg-js'

/** Draws the picture behind an address below `/pictures/`; nothing for an address that names none. */
export const handlePicture = async (path: string): Promise<{ type: string; body: Buffer } | undefined> => {
  const [, subject] = path.match(/^\/pictures\/([^/]+)\//) ?? []
  if (!subject) return undefined
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="270"><rect width="480" height="270" fill="#345"/></svg>`
  const picture = await renderAsync(svg)
  return { type: 'image/png', body: picture.asPng() }
}
