/*
 * The props that the native and the browser's `CachedImage` share, so callers needn't know which
 * one draws. Without a `resizeMode`, both cover.
 */
import type { Ref } from 'react'
import type { ImageStyle, StyleProp, View } from 'react-native'

export interface CachedImageProps {
  ref?: Ref<View> | undefined
  source: { uri: string }
  style?: StyleProp<ImageStyle>
  resizeMode?: 'cover' | 'contain' | 'stretch' | undefined
  blurRadius?: number | undefined
  onLoad?: (() => void) | undefined
  onError?: (() => void) | undefined
  testID?: string | undefined
}
