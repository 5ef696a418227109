import { type ReactNode, useCallback, useMemo, useState } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { Icon } from './icons/Icon'
import { findIcon } from './icons/iconAddress'
import { Placeholder } from './placeholders'
import type { CachedImageProps } from './port/CachedImageProps'
import { MovingImage as AnimatedFastImage } from './port/motion'

export const IMAGE_FADE_MS = 125

export { AnimatedFastImage }

export interface FadeInImageProps {
  source: { uri?: string | undefined }
  style?: StyleProp<ImageStyle>
  resizeMode?: CachedImageProps['resizeMode']
  blurRadius?: number | undefined
  /** Shown when the source is missing or fails to load. */
  errorComponent?: ReactNode
}

/** A picture that appears when it has been loaded, and a placeholder where there is none. */
export const FadeInImage = ({ source: { uri }, style, resizeMode, blurRadius, errorComponent }: FadeInImageProps) => {
  // Never returns to "loading": a new source replaces the picture without a fade.
  const [state, setState] = useState<'loading' | 'loaded' | 'error'>('loading')
  const onLoad = useCallback(() => setState('loaded'), [])
  const onError = useCallback(() => setState('error'), [])
  const isLoaded = state === 'loaded'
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

  const icon = findIcon(uri)
  if (icon) return <Icon name={icon} style={style} />
  if (!uri || state === 'error') return errorComponent ?? <Placeholder style={style} />
  return <AnimatedFastImage {...imageProps} blurRadius={blurRadius} />
}

const styles = StyleSheet.create({
  fading: { transitionProperty: 'opacity', transitionDuration: `${IMAGE_FADE_MS}ms` } as ImageStyle,
  hidden: { opacity: 0 },
  shown: { opacity: 1 },
})
