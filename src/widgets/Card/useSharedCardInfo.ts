/*
 * Turns a URL and a blur flag into image props; `source` stays the same object per URL, so the
 * memoised `CardImage` can skip renders.
 */
import { useMemo } from 'react'
import { HIGH_BLUR_INTENSITY } from './constants'

export interface CardImageSource {
  url?: string | undefined
  isBlurred?: boolean | undefined
}

export const useSharedCardInfo = ({ isBlurred, url }: CardImageSource) => ({
  blurRadius: isBlurred ? HIGH_BLUR_INTENSITY : undefined,
  source: useMemo(() => (url ? { uri: url } : undefined), [url]),
})
