/*
 * Wraps a card in a view that grows on focus. It works out the target scale and leaves the
 * animated style to `useCardScaleAnimation`.
 */
import type { ReactNode } from 'react'
import { config } from '@/config/config'
import { dip } from '@/platform/device'
import { SlidingRow as TransitionView } from '@/ui/focusableList/SlidingRow'
import { CARD_FOCUSED_SCALE } from '../../../constants'
import { useCardScaleAnimation } from './hooks/useCardScaleAnimation'

/** The height that a focused card's image gains. */
export const EXTRA_HEIGHT = dip(12)

interface ScaleViewProps {
  width: number
  height?: number | undefined
  imageHeight?: number | undefined
  focused?: boolean | undefined
  children?: ReactNode
}

export const ScaleView = ({ width, height, imageHeight, focused, children }: ScaleViewProps) => {
  // Tall and short images gain the same height: if `EXTRA_HEIGHT` were 12, an image of 240 would
  // scale by 252 / 240 = 1.05 and one of 120 by 1.1. A missing or zero `imageHeight` takes the
  // fixed scale, which also avoids a division by zero.
  const cardScale = imageHeight ? (imageHeight + EXTRA_HEIGHT) / imageHeight : CARD_FOCUSED_SCALE
  const duration = config.THROTTLE_TIMEOUT
  const { styleAnimated } = useCardScaleAnimation({ focused, width, height, cardScale, duration })
  return <TransitionView style={[styleAnimated]}>{children}</TransitionView>
}
