import { useDeferredValue } from 'react'
import { CrossFadeInImage } from '@/ui/CrossFadeInImage'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import type { Poster } from './posters'

interface ProgramPosterProps extends Poster {
  isLocked: boolean
  theme: Theme
}

/** A step removes the previous poster at once. The next one has to load anyway, and mounts after the step's paint. */
export const ProgramPoster = ({ url, width, height, isLocked, theme }: ProgramPosterProps) => {
  const isMounted = useDeferredValue(url) === url
  return (
    <FastView style={{ width, height }}>
      {isMounted ? (
        <CrossFadeInImage source={{ uri: url }} width={width} height={height} locked={isLocked} theme={theme} />
      ) : null}
    </FastView>
  )
}
