import { createStyleCache } from '@/ui/createStyleCache'
import { getSlideTransition } from '@/ui/focusableList/SlidingRow'

export const DEFAULT_SCALE_VALUE = 1

interface CardScale {
  focused?: boolean | undefined
  width?: number | undefined
  height?: number | undefined
  cardScale: number
  /** Milliseconds. */
  duration: number
}

const getStyle = createStyleCache((scale: number, duration: number, width?: number, height?: number) => ({
  ...getSlideTransition(duration),
  width,
  height,
  transform: [{ scale }],
}))

/** A style transition, which the system plays without JavaScript and reverses from wherever it stands. */
export const useCardScaleAnimation = ({ focused, width, height, cardScale, duration }: CardScale) => {
  const scale = focused ? cardScale : DEFAULT_SCALE_VALUE
  return { styleAnimated: getStyle(scale, duration, width, height) }
}
