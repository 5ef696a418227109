/*
 * Draws wrapped rows of cards under a single focusable view, so the native focus rests on one
 * element while an index marks the highlighted card. Arrows go through `useKeyEvent` to the focus
 * manager, whose new index re-renders the cards and starts a scroll. Focus and blur arrive at the
 * view and reach the manager before the caller, and a press is turned into the highlighted item.
 */
import { type ReactNode, useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FocusableView, type FocusableViewProps } from '@/focus/FocusableView'
import { useArrowForwarding } from '@/focus/keys/useArrowForwarding'
import type { ListItemInfo } from '@/ui/focusableList/FocusableListProps'
import { getRenderedCount } from '@/ui/focusableList/isCardVisible'
import { SlidingRow } from '@/ui/focusableList/SlidingRow'
import type { GridDimensions } from '@/widgets/grid/geometry'
import { useGridLayout } from '@/widgets/grid/useGridLayout'
import type { FavoritesGridFocus } from './useFavoritesGridFocus'
import { useKeyEvent } from './useKeyEvent'

interface FocusableGridProps<Item, Extra>
  extends Pick<
    FocusableViewProps,
    'focusableId' | 'requestFocus' | `nextFocus${'Up' | 'Down' | 'Left' | 'Right'}` | 'onFocus' | 'onBlur' | 'onLayout'
  > {
  data: readonly Item[]
  /** Gives each element its key. */
  renderItem: (info: ListItemInfo<Item, Extra | undefined>) => ReactNode
  extraData?: Extra
  dimensions: GridDimensions
  /**
   * Its index is used to read `data`, so it must be built with the same length and with the column
   * count that the rows really have.
   */
  gridFocusManager: FavoritesGridFocus
  onPress: (pressed: { index: number; item: Item }) => void
  /** Gets the highlighted index after every arrow. */
  onItemVisibilityChange?: (index: number) => void
  /** Renders only the items up to one screen after the highlight. */
  pagingEnabled?: boolean
  /** Milliseconds that a scroll takes. */
  keyEventThrottle?: number
  containerStyle?: StyleProp<ViewStyle>
}

export const useFocusableGrid = <Item, Extra>(grid: FocusableGridProps<Item, Extra>) => {
  const { data, dimensions, gridFocusManager: focusManager } = grid
  const { focusedItemIndex, isFocused } = focusManager
  const { gridLayoutHandlers } = useGridLayout({
    dimensions,
    totalItemsCount: data.length,
    scrollOnReachingBottomItem: true,
    keyEventThrottle: grid.keyEventThrottle,
  })
  const { scrollToIndex, styleAnimated } = gridLayoutHandlers
  // Both hooks run on every render, in this order; gaining and losing the focus starts and stops
  // what they return.
  const arrows = [useArrowForwarding('horizontal'), useArrowForwarding('vertical')]

  useKeyEvent({ focusManager, onItemVisibilityChange: grid.onItemVisibilityChange })
  // Also on gaining the focus: a reloaded grid starts at the top, wherever its highlight is.
  useEffect(() => {
    // Without the focus a changed index isn't scrolled to; the effect catches up when the focus
    // returns.
    if (isFocused) scrollToIndex(focusedItemIndex)
  }, [isFocused, focusedItemIndex, scrollToIndex])

  const page = { focusedItemIndex, itemsFitInScreen: dimensions.maxItemsInView, dataSize: data.length }
  return {
    items: grid.pagingEnabled ? data.slice(0, getRenderedCount(page)) : data,
    flatListContainerStyle: [styles.window, grid.containerStyle],
    animationStyle: styleAnimated,
    // A paged slice begins at item 0, so an index in it is also the index in `data` and can be
    // compared with the highlight.
    renderItem: (item: Item, index: number) =>
      grid.renderItem({ item, index, focused: isFocused && index === focusedItemIndex, extraData: grid.extraData }),
    onFocus: () => {
      for (const axis of arrows) axis.start()
      focusManager.onFocus()
      grid.onFocus?.()
    },
    onBlur: () => {
      for (const axis of arrows) axis.stop()
      focusManager.onBlur()
      grid.onBlur?.()
    },
    onPress: () => {
      // Undefined for an empty list, or when a reload has left fewer items than the highlight's
      // index; the press then does nothing.
      const item = data[focusedItemIndex]
      if (item !== undefined) grid.onPress({ index: focusedItemIndex, item })
    },
  }
}

/** One focusable view over rows of items, which slide so that the highlight stays in view. */
export const FocusableGrid = <Item, Extra = undefined>(grid: FocusableGridProps<Item, Extra>) => {
  // `handlers` holds the wrapped `onFocus`, `onBlur` and `onPress`. Passing those of `grid`
  // instead would leave the manager unaware of the focus.
  const { items, flatListContainerStyle, animationStyle, renderItem, ...handlers } = useFocusableGrid(grid)
  return (
    <View style={flatListContainerStyle}>
      <SlidingRow style={[styles.rows, animationStyle]}>{items.map(renderItem)}</SlidingRow>
      <FocusableView
        {...handlers}
        focusableId={grid.focusableId}
        requestFocus={grid.requestFocus}
        nextFocusUp={grid.nextFocusUp}
        nextFocusDown={grid.nextFocusDown}
        nextFocusLeft={grid.nextFocusLeft}
        nextFocusRight={grid.nextFocusRight}
        onLayout={grid.onLayout}
        style={StyleSheet.absoluteFill}
        testID="favoritesGrid"
      />
    </View>
  )
}

/**
 * Wrapping puts as many cards in a row as the container's width holds, so that width must agree
 * with the column count behind the index steps. The clipping hides rows that have slid out.
 */
const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
})
