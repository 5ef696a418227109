/*
 * Claims the paths below `/pictures/` and produces the picture only when the answer is asked for.
 */
import type { Exchange } from './Exchange'

const CACHE = { 'cache-control': 'public, max-age=3600' }

export const readPictureCall = (path: string): Exchange | undefined => {
  if (!path.startsWith('/pictures/')) return
  return {
    names: ['pictures'],
    params: { path },
    answer: async (_faults, signal) => {
      // Imported lazily: the drawing library loads slowly, and data requests don't need it.
      const { handlePicture } = await import('../pictures/handlePicture')
      const picture = await handlePicture(path, signal)
      // Tested before the picture itself, so that a request whose client has gone is logged as
      // cancelled and not as a 404.
      if (signal.aborted) return { outcome: 'cancelled' }
      if (!picture) return { status: 404, body: { message: `There is no picture at ${path}` } }
      return { headers: { 'content-type': picture.type, ...CACHE }, body: picture.body }
    },
  }
}
