import { Image } from 'expo-image'

/** Loads pictures that a `CachedImage` will soon show. One that fails is simply loaded again then. */
export const prefetchImages = (uris: string[]): void => {
  if (uris.length > 0) void Image.prefetch(uris)
}

/** Resolves with whether a `CachedImage` can show the picture now. */
export const loadImage = (uri: string): Promise<boolean> => Image.prefetch(uri)
