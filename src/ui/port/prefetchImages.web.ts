let held = new Map<string, HTMLImageElement>()

/** Holds the pictures until the next call: the browser shows one in the first frame only while it is in memory. */
export const prefetchImages = (uris: string[]): void => {
  held = new Map(uris.map(src => [src, held.get(src) ?? Object.assign(new Image(), { src })]))
}

/** Resolves with whether a `CachedImage` can show the picture now. */
export const loadImage = (src: string): Promise<boolean> =>
  new Promise(resolve => {
    Object.assign(new Image(), { src, onload: () => resolve(true), onerror: () => resolve(false) })
  })
