/*
 * Keeps finished pictures by key until their bodies exceed a number of bytes. The insertion order
 * of the Map serves as the order of use: get moves what it finds to the end, and add evicts from
 * the front.
 */
import type { Picture } from './renderPicture'

/** A least-recently-used cache of pictures, limited in bytes. */
export class PictureCache {
  private readonly pictures = new Map<string, Picture>()
  private bytes = 0

  constructor(private readonly limit: number) {}

  get(key: string): Picture | undefined {
    const picture = this.pictures.get(key)
    if (!picture) return undefined
    this.pictures.delete(key)
    this.pictures.set(key, picture)
    return picture
  }

  add(key: string, picture: Picture) {
    this.pictures.set(key, picture)
    this.bytes += picture.body.length
    for (const [oldest, { body }] of this.pictures) {
      if (this.bytes <= this.limit) return
      this.pictures.delete(oldest)
      this.bytes -= body.length
    }
  }
}
