import { clamp } from '@/utils/numbers'
import { getProgressInitialValuePercentage, TOTAL_BAR_WIDTH_PERCENTAGE } from '@/widgets/Card/progress'

/** The elapsed share of a programme in percent, and the milliseconds left. Both stop at its ends. */
export const getBarState = (elapsed: number, { start, end }: { start: number; end: number }) => ({
  initialValue: clamp(getProgressInitialValuePercentage(elapsed, start, end) || 0, 0, TOTAL_BAR_WIDTH_PERCENTAGE),
  animationDuration: Math.max(0, end - start - elapsed),
})
