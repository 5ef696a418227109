import type { Ref } from 'react'
import { type ImageStyle, StyleSheet } from 'react-native'
import { toElementProps } from '@/platform/elementProps'
import type { CachedImageProps } from './CachedImageProps'

/** The browser caches pictures itself. */
export const CachedImage = (props: CachedImageProps) => {
  const { ref, source, style, resizeMode = 'cover', blurRadius, onLoad, onError, testID } = props
  const imageProps = { src: source.uri, draggable: false, onLoad, onError }
  const outerProps = { ref: ref as Ref<never>, 'data-testid': testID }
  if (!blurRadius) {
    const elementProps = toElementProps([styles.image, styles[resizeMode], style])
    return <img alt="" {...outerProps} {...imageProps} decoding="async" {...elementProps} />
  }
  // A blur makes the edges transparent, so they are moved outside the clipped frame.
  const edge = 2 * blurRadius
  const size = `calc(100% + ${2 * edge}px)`
  const blur = { filter: `blur(${blurRadius}px)`, left: -edge, top: -edge, width: size, height: size }
  return (
    <div {...outerProps} {...toElementProps([styles.image, style, styles.frame])}>
      <img alt="" {...imageProps} {...toElementProps([styles[resizeMode], styles.blurred, blur])} />
    </div>
  )
}

// React Native's types lack the browser-only styles.
const styles = StyleSheet.create({
  image: { boxSizing: 'border-box', position: 'relative', flexShrink: 0 },
  cover: { objectFit: 'cover' },
  contain: { objectFit: 'contain' },
  stretch: { objectFit: 'fill' as 'cover' },
  // A layer of its own: otherwise the blur is computed again whenever something over it is repainted.
  frame: { overflow: 'hidden', willChange: 'transform' } as ImageStyle,
  blurred: { position: 'absolute' },
})
