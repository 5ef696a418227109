import { FILMS } from '../catalogue/films'
import { pictureKey } from '../catalogue/pictureKeys'
import { PictureCache } from './PictureCache'
import { readPictureAddress } from './pictureAddress'
import type { Picture } from './renderPicture'
import { Studio } from './Studio'
import { findSubject } from './subjects'

const CACHED_BYTES = 128 * 1024 * 1024

const studio = new Studio()
const cache = new PictureCache(CACHED_BYTES)
const pending = new Map<string, Promise<Picture>>()

/** Draws the picture behind an address below `/pictures/`; nothing for an address that can't be read. */
export const handlePicture = async (path: string): Promise<Picture | undefined> => {
  const address = readPictureAddress(path)
  if (!address) return undefined
  const key = Object.values(address).join(' ')
  const known = cache.get(key) ?? pending.get(key)
  if (known) return known
  const { subject, ...order } = address
  const drawing = studio.draw({ ...order, subject: findSubject(subject) })
  pending.set(key, drawing)
  try {
    const picture = await drawing
    cache.add(key, picture)
    return picture
  } finally {
    pending.delete(key)
  }
}

/** Starts the drawing threads and opens their fonts, so that the first page needn't wait for that. */
export const prepareToDraw = async () => {
  await Promise.all(
    FILMS.slice(0, 24).map(({ title }) => handlePicture(`/pictures/${pictureKey('film', title)}/2x3/height/60`)),
  )
}
