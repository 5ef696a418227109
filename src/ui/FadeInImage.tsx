import type { ReactNode } from 'react'
import { Icon } from './icons/Icon'
import { findIcon } from './icons/iconAddress'
import { Placeholder } from './placeholders'
import { MovingImage as AnimatedFastImage } from './port/motion'
import { type FadingImage, ImageState, useFadeInImage } from './useFadeInImage'

export { ANIMATION_DURATION as IMAGE_FADE_MS } from './useFadeInImage'
export { AnimatedFastImage }

export interface FadeInImageProps extends FadingImage {
  blurRadius?: number | undefined
  /** Shown when the source is missing or fails to load. */
  errorComponent?: ReactNode
}

/** A picture that appears when it has been loaded, and a placeholder where there is none. */
export const FadeInImage = (props: FadeInImageProps) => {
  const { source, style, blurRadius, errorComponent } = props
  const { imageState, imageProps } = useFadeInImage(props)

  const icon = findIcon(source.uri)
  if (icon) return <Icon name={icon} style={style} />
  if (!source.uri || imageState === ImageState.error) return errorComponent ?? <Placeholder style={style} />
  return <AnimatedFastImage {...imageProps} blurRadius={blurRadius} />
}
