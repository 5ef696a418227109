import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import type { CachedImageProps } from './CachedImageProps'
import { toElementProps } from './elementProps'

/** The browser caches pictures itself. */
export const CachedImage = (props: CachedImageProps) => {
  const { ref, source, style, resizeMode = 'cover', onLoad, onError, testID } = props
  return (
    <img
      ref={ref as Ref<never>}
      alt=""
      src={source.uri}
      decoding="async"
      draggable={false}
      onLoad={onLoad}
      onError={onError}
      data-testid={testID}
      {...toElementProps([styles.image, styles[resizeMode], style])}
    />
  )
}

// The types only know the styles of devices.
const styles = StyleSheet.create({
  image: { boxSizing: 'border-box', position: 'relative', flexShrink: 0 },
  cover: { objectFit: 'cover' },
  contain: { objectFit: 'contain' },
  stretch: { objectFit: 'fill' as 'cover' },
})
