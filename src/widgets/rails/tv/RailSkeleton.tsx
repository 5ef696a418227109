import type { RailStoreV2 } from '@integration'
import { memo } from 'react'
import { FastView } from '@/ui/port/FastView'
import { styleHelpers } from '@/ui/styleHelpers'
import { RAIL_CARD_SPACING } from '../model/constants'
import { getCardsFitToScreenTv, getRailSize } from '../model/geometry'
import { generateCardLoading, keyExtractorFromCard } from '../model/RailCard'
import { CardSkeleton } from './CardSkeleton'

type SkeletonRail = Pick<RailStoreV2, 'id' | 'itemDefaultWidth' | 'railHeight'>

export const useRailSkeleton = (rail: SkeletonRail) => {
  const { itemWidth: width, railHeight: height } = getRailSize(rail)
  return { cards: generateCardLoading(getCardsFitToScreenTv(width, RAIL_CARD_SPACING)), width, height }
}

/** A still row of empty cards, as wide as the screen. */
export const RailSkeleton = memo(
  ({ rail }: { rail: SkeletonRail }) => {
    const { cards, width, height } = useRailSkeleton(rail)
    return (
      <FastView testID="railSkeleton" style={styleHelpers.inline}>
        {cards.map((card, index) => (
          <CardSkeleton key={keyExtractorFromCard(card, index)} width={width} height={height} />
        ))}
      </FastView>
    )
  },
  (before, after) => before.rail.id === after.rail.id,
)
