import { useMemo } from 'react'
import { LONGPRESS_THRESHOLD } from '@/player/constants'
import { transition } from '@/ui/animation/transition'
import type { SeekIndicatorProps } from './SeekIndicatorProps'

/** Takes as long as a held key needs for its next step, so the thumb moves evenly. */
const GLIDE = transition('transform', LONGPRESS_THRESHOLD)

export const useSeekIndicator = ({ progressBarWidth = 0, seekInformation }: SeekIndicatorProps) => {
  const translateX = (progressBarWidth * seekInformation.progress) / 100
  const containerAnimatedStyle = useMemo(() => ({ ...GLIDE, transform: [{ translateX }] }), [translateX])
  return { containerAnimatedStyle }
}
