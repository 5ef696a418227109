import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { FadeInImage } from '../FadeInImage'
import { Picture } from './Picture'

interface BackgroundImageProps {
  /** The picture's URL. */
  source: string | undefined
  blurRadius?: number | undefined
  fadeIn?: boolean | undefined
}

/** Covers its parent. Make it the first child, so that its siblings are drawn over it. */
export const BackgroundImage = memo(({ source: uri, blurRadius, fadeIn = true }: BackgroundImageProps) => {
  if (!uri) return null
  const props = { source: { uri }, style: styles.image, resizeMode: 'cover', blurRadius } as const
  return fadeIn ? <FadeInImage {...props} errorComponent={false} /> : <Picture {...props} />
})

const styles = StyleSheet.create({
  image: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
})
