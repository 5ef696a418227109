/*
 * Wraps a FlatList for horizontal and vertical rails, and leaves the drawing of a card to the
 * function passed as children. It reports by index which cards enter and leave the view. The
 * number of cards in the first render follows from card width and spacing, while the batch and
 * window sizes are fixed.
 */
import { type ReactElement, useCallback, useRef } from 'react'
import { FlatList, type ViewToken } from 'react-native'
import { useLatest } from '@/hooks/useLatest'
import { FastView } from '@/ui/port/FastView'
import { RAIL_CARD_SPACING } from '../model/constants'
import { useCardsFitToScreenMobile } from '../model/geometry'
import type { RailCard } from '../model/RailCard'
import type { RailLayout } from '../model/railLayout'
import type { VisibilityHandler } from '../useRailItemVisibilityChange'
import { useReturnToFirstCard } from '../useReturnToFirstCard'

const CARDS_PER_BATCH = 5
/**
 * Counted in lengths of the visible area: 5 means the visible one and two on either side.
 */
const WINDOW_SCREENS = 5

export interface RailListProps {
  cards: readonly RailCard[]
  cardKeyExtractor: (card: RailCard, index: number) => string
  cardWidth: number
  cardSpacing?: number | undefined
  railLayout?: RailLayout | undefined
  onItemVisibilityChange: VisibilityHandler
  vertical?: boolean | undefined
  children?: (card: RailCard, index: number) => ReactElement | null
}

export const RailList = (props: RailListProps) => {
  const { cards, cardWidth, cardSpacing = RAIL_CARD_SPACING, railLayout, vertical = false, children } = props
  const initialCount = useCardsFitToScreenMobile(cardWidth, cardSpacing, vertical)
  const list = useRef<FlatList>(null)
  // Jumps without animation, and leaves a vertical list where it is.
  useReturnToFirstCard(cards, () => !vertical && list.current?.scrollToOffset({ offset: 0, animated: false }))
  // FlatList uses this as a component type, so a new function at each render would remount the
  // separators.
  const Separator = useCallback(() => <FastView style={{ width: cardSpacing }} />, [cardSpacing])

  // A FlatList refuses a new handler.
  const onVisibilityChange = useLatest(props.onItemVisibilityChange)
  // The callback stays the same for the life of the list and reads the newest handler from the
  // ref. If index 0 is reported as visible for the loaded card and as hidden for its placeholder,
  // hidden is passed on first, so 0 ends as visible.
  const onViewableItemsChanged = useCallback(
    ({ changed }: { changed: ViewToken[] }) => {
      // Leaving cards first: a loaded card takes over the index of its placeholder in the same report.
      for (const { index, isViewable } of [...changed].sort((a, b) => Number(a.isViewable) - Number(b.isViewable)))
        if (typeof index === 'number') onVisibilityChange.current(index, isViewable)
    },
    [onVisibilityChange],
  )

  return (
    <FlatList
      ref={list}
      {...railLayout?.styleHorizontalList}
      testID="railList"
      data={cards}
      keyExtractor={props.cardKeyExtractor}
      renderItem={({ item, index }) => children?.(item, index) ?? null}
      ItemSeparatorComponent={Separator}
      horizontal={!vertical}
      nestedScrollEnabled={vertical}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={initialCount}
      maxToRenderPerBatch={CARDS_PER_BATCH}
      windowSize={WINDOW_SCREENS}
      onViewableItemsChanged={onViewableItemsChanged}
    />
  )
}
