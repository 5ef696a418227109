import { CachedImage } from '../port/CachedImage'
import type { CachedImageProps } from '../port/CachedImageProps'
import { FastView } from '../port/FastView'
import { useLostPicture } from './useLostPicture'

/** A picture without a fade. One that can't be loaded leaves its room empty until it comes. */
export const Picture = (props: Omit<CachedImageProps, 'ref' | 'onLoad' | 'onError'>) => {
  const { isLost, onError } = useLostPicture(props.source.uri)
  return isLost ? <FastView style={props.style} testID={props.testID} /> : <CachedImage {...props} onError={onError} />
}
