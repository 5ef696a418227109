import { useCallback, useMemo, useState } from 'react'
import { type ImageStyle, StyleSheet } from 'react-native'
import { useLostPicture } from './images/useLostPicture'
import type { CachedImageProps } from './port/CachedImageProps'

/** Milliseconds. */
export const ANIMATION_DURATION = 125
export const OPACITY_HIDDEN = 0
export const OPACITY_VISIBLE = 1

export enum ImageState {
  loading = 'loading',
  loaded = 'loaded',
  error = 'error',
}

export interface FadingImage extends Pick<CachedImageProps, 'style' | 'resizeMode'> {
  source: { uri?: string | undefined }
}

export const useFadeInImage = ({ source: { uri }, style, resizeMode }: FadingImage) => {
  // Stays true: a new source replaces the picture without a fade.
  const [isLoaded, setIsLoaded] = useState(false)
  const onLoad = useCallback(() => setIsLoaded(true), [])
  const { isLost, onError } = useLostPicture(uri)
  const imageProps = useMemo(
    () => ({
      source: { uri: uri ?? '' },
      style: [style, styles.fading, isLoaded ? styles.shown : styles.hidden],
      resizeMode,
      onLoad,
      onError,
    }),
    [uri, style, resizeMode, isLoaded, onLoad, onError],
  )
  const imageState = isLost ? ImageState.error : isLoaded ? ImageState.loaded : ImageState.loading
  return { imageState, imageProps }
}

const styles = StyleSheet.create({
  fading: { transitionProperty: 'opacity', transitionDuration: `${ANIMATION_DURATION}ms` } as ImageStyle,
  hidden: { opacity: OPACITY_HIDDEN },
  shown: { opacity: OPACITY_VISIBLE },
})
