import { getNow } from '@integration'
import { memo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { AnimatedProgressBar } from '@/ui/AnimatedProgressBar'
import { getProgressInitialValuePercentageForLive, TOTAL_BAR_WIDTH_PERCENTAGE } from '../progress'

interface CardHeroProgressProps {
  startDate?: number | undefined
  endDate?: number | undefined
  style?: StyleProp<ViewStyle>
}

/** Fills while the programme is on air. The clock is read at each render, and `memo` keeps those rare. */
export const CardHeroProgress = memo(({ startDate = 0, endDate = 0, style }: CardHeroProgressProps) => (
  <AnimatedProgressBar
    initialValue={getProgressInitialValuePercentageForLive(startDate, endDate)}
    animationDuration={Math.max(0, endDate - getNow())}
    barWidth={TOTAL_BAR_WIDTH_PERCENTAGE}
    containerStyle={style}
  />
))
