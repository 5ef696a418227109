import { memo, useState } from 'react'
import { CachedImage } from '@/ui/port/CachedImage'
import type { CachedImageProps } from '@/ui/port/CachedImageProps'

/** Renders nothing for a picture that fails to load, so the card's backdrop shows. */
export const CardImage = memo((props: Pick<CachedImageProps, 'source' | 'style' | 'resizeMode' | 'blurRadius'>) => {
  const [failedUri, setFailedUri] = useState<string>()
  const { uri } = props.source
  return uri === failedUri ? null : <CachedImage {...props} onError={() => setFailedUri(uri)} />
})
