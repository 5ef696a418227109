import { PictureCache } from './PictureCache'
import { readPictureAddress } from './pictureAddress'
import { type Picture, type PictureOrder, renderPicture } from './renderPicture'
import { findSubject } from './subjects'

const CACHED_BYTES = 32 * 1024 * 1024

/** One is composed while the other is painted. The rest waits, so that calls for data get through in between. */
const AT_ONCE = 2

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
  const drawing = renderInTurn({ ...order, subject: findSubject(subject) })
  pending.set(key, drawing)
  try {
    const picture = await drawing
    cache.add(key, picture)
    return picture
  } finally {
    pending.delete(key)
  }
}

let running = 0
const waiting: (() => void)[] = []

const renderInTurn = async (order: PictureOrder) => {
  if (running === AT_ONCE) await new Promise<void>(resolve => waiting.push(resolve))
  else running++
  try {
    return await renderPicture(order)
  } finally {
    const next = waiting.shift()
    if (next) next()
    else running--
  }
}
