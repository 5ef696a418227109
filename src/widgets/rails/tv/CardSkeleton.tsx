/*
 * Draws the gradient placeholder of a card. The outer view takes the card's image size and adds
 * the gap to the next card as a margin, so skeletons are spaced like the slots of real cards.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { COLORS } from '@/ui/colors'
import { FastView } from '@/ui/port/FastView'
import type { CardImageDimensions } from '../../Card/CardData'
import { CARD_BORDER_RADIUS } from '../../Card/constants'
import { RAIL_CARD_SPACING } from '../model/constants'

export const COLOR = [COLORS.light20, COLORS.light30, COLORS.light40] as const
export const START = { x: 0, y: 0.25 }
export const END = { x: 0.5, y: 1 }
/**
 * One stop for each entry of `COLOR`; the two lists must stay equally long.
 */
export const LOCATIONS = [0, 0.45, 1] as const

export const useCardSkeleton = ({ width, height }: CardImageDimensions) => ({
  containerStyle: { width, height, marginEnd: RAIL_CARD_SPACING },
  skeletonStyle: { width, height, borderRadius: CARD_BORDER_RADIUS },
})

export const CardSkeleton = (size: CardImageDimensions) => {
  const { containerStyle, skeletonStyle } = useCardSkeleton(size)
  return (
    <FastView style={containerStyle}>
      <LinearGradient colors={COLOR} start={START} end={END} locations={LOCATIONS} style={skeletonStyle} />
    </FastView>
  )
}
