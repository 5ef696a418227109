import { growingPause } from '@integration'
import { loadImage } from '../port/prefetchImages'

/** Until the next look. A picture that doesn't exist isn't asked for more often. */
const MOST_TRIES = 6
const TRY_PAUSES = { firstMs: 2000, longestMs: 120_000 }

interface LostPicture {
  uri: string
  tries: number
  /** The views that would show it. */
  shows: Set<() => void>
}

/**
 * The pictures on the screen that couldn't be loaded. Nothing tells one that got lost on the way from one that doesn't
 * exist. So a single one is asked for, after growing pauses, and when it comes, all others are.
 */
export class LostPictures {
  readonly #load: (uri: string) => Promise<boolean>
  readonly #pictures = new Map<string, LostPicture>()
  #failures = 0
  #timer: ReturnType<typeof setTimeout> | undefined

  constructor(load = loadImage) {
    this.#load = load
  }

  /** Calls `show` when the picture can be shown after all. Returns the function that stops waiting. */
  wait(uri: string, show: () => void): () => void {
    const picture = this.#pictures.get(uri) ?? { uri, tries: 0, shows: new Set() }
    this.#pictures.set(uri, picture)
    picture.shows.add(show)
    // The long pause that older ones have led to isn't this one's.
    if (!this.#timer || this.#failures > 0) {
      this.#failures = 0
      this.#plan()
    }
    return () => void picture.shows.delete(show)
  }

  /** The viewer or the network is back. */
  look(): void {
    for (const picture of this.#pictures.values()) picture.tries = 0
    this.#askForAll()
  }

  get #missing(): LostPicture[] {
    return [...this.#pictures.values()].filter(({ shows }) => shows.size > 0)
  }

  /** Those that were asked for least often come first: the others may well not exist. */
  #findNext(): LostPicture | undefined {
    return this.#missing.filter(({ tries }) => tries < MOST_TRIES).sort((one, other) => one.tries - other.tries)[0]
  }

  #plan(): void {
    clearTimeout(this.#timer)
    this.#timer = this.#findNext() && setTimeout(() => this.#tryOne(), growingPause(this.#failures + 1, TRY_PAUSES))
  }

  async #tryOne(): Promise<void> {
    const picture = this.#findNext()
    this.#failures++
    // Not after the answer, which may never come.
    this.#plan()
    if (picture && (await this.#ask(picture))) this.#askForAll()
  }

  #askForAll(): void {
    this.#failures = 0
    for (const picture of this.#missing) void this.#ask(picture)
    this.#plan()
  }

  async #ask(picture: LostPicture): Promise<boolean> {
    picture.tries++
    const isThere = await this.#load(picture.uri)
    if (isThere) {
      const shows = [...picture.shows]
      picture.shows.clear()
      for (const show of shows) show()
    }
    return isThere
  }
}

export const lostPictures = new LostPictures()
