import { type ReactNode, useCallback, useMemo, useState } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { Icon } from './icons/Icon'
import { findIcon } from './icons/iconAddress'
import { Placeholder } from './placeholders'
import { CachedImage } from './port/CachedImage'
import type { CachedImageProps } from './port/CachedImageProps'

export const IMAGE_FADE_MS = 125

/** The cached image view, with a style that can follow an animation. */
export const AnimatedFastImage = Animated.createAnimatedComponent(CachedImage)

export interface FadeInImageProps {
  source: { uri?: string | undefined }
  style?: StyleProp<ImageStyle>
  resizeMode?: CachedImageProps['resizeMode']
  blurRadius?: number | undefined
  /** Takes the picture's place when there is none. */
  errorComponent?: ReactNode
}

/** A picture that appears when it has been loaded, and a placeholder where there is none. */
export const FadeInImage = ({ source: { uri }, style, resizeMode, blurRadius, errorComponent }: FadeInImageProps) => {
  // Nothing leads back to "loading": another picture of the same view takes the place of the first without a fade.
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
  // The cached view doesn't blur alike on all devices.
  if (blurRadius) return <Animated.Image {...imageProps} blurRadius={blurRadius} />
  return <AnimatedFastImage {...imageProps} />
}

const styles = StyleSheet.create({
  fading: { transitionProperty: 'opacity', transitionDuration: IMAGE_FADE_MS } as ImageStyle,
  hidden: { opacity: 0 },
  shown: { opacity: 1 },
})
