/*
 * Draws a picture with expo-image, or with React Native's `Image` when it is to be blurred. Both
 * get the same handlers, ref and remaining props.
 */
import { Image as ExpoImage } from 'expo-image'
import { Image } from 'react-native'
import type { CachedImageProps } from './CachedImageProps'

/**
 * The names that expo-image has for React Native's resize modes.
 */
const fits = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const

export const CachedImage = (props: CachedImageProps) => {
  const { ref, source, resizeMode = 'cover', blurRadius, onLoad, onError, ...rest } = props
  const common = { ...rest, ref: ref as never, onLoad, onError }
  // expo-image blurs differently on each system.
  if (blurRadius) return <Image {...common} source={source} resizeMode={resizeMode} blurRadius={blurRadius} />
  return <ExpoImage {...common} source={source.uri} contentFit={fits[resizeMode]} />
}
