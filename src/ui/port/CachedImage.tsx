import { Image } from 'expo-image'
import type { CachedImageProps } from './CachedImageProps'

const fits = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const

export const CachedImage = ({ ref, source, resizeMode = 'cover', onLoad, onError, ...props }: CachedImageProps) => (
  <Image
    {...props}
    ref={ref as never}
    source={source.uri}
    contentFit={fits[resizeMode]}
    onLoad={onLoad}
    onError={onError}
  />
)
