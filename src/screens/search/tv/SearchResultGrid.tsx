/*
 * Shows the television's search results beside the keyboard: a grid of cards, titled when they are
 * recommendations, or a message once a search has ended without any. Whenever the rail store is
 * replaced, the focus index and the scroll position both go back to the first card. Cards already
 * there stay during loading, because they are checked for before `loading` is.
 */
import { SpecialWidgetTypeEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { memo, useLayoutEffect } from 'react'
import { StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { RenderProbe } from '@/logging/renders/RenderProbe'
import { dip } from '@/platform/device'
import { FastText } from '@/ui/FastText'
import { font600, font700 } from '@/ui/fonts'
import { type GridDimensions, getScrollableCount } from '@/widgets/grid/geometry'
import { Grid } from '@/widgets/grid/tv/Grid'
import type { GridFocusManager } from '@/widgets/grid/tv/GridFocusManager'
import { useGridLayout } from '@/widgets/grid/useGridLayout'
import { useRailItemVisibilityChange } from '@/widgets/rails/useRailItemVisibilityChange'
import { SEARCH_GRID_PADDING_HORIZONTAL } from '../constants'
import { isSearchable } from '../hooks/useSearchResults'
import { getNoResultsText, hasCards, type SearchResultProps } from '../resultContent'

/**
 * Both come from the screen, which shares one focus manager with this grid.
 */
interface SearchResultGridProps extends SearchResultProps {
  dimensions: GridDimensions
  gridFocusManager: GridFocusManager
}

/** Typing renders no card. */
const MemoisedGrid = memo(Grid)

export const SearchResultGrid = observer((props: SearchResultGridProps) => {
  const { theme, results, dimensions, gridFocusManager } = props
  const { railStore, railType } = results
  // This and the hooks below run before the early return, so they also work on a store without
  // cards, where the item count is 0.
  const { gridLayoutHandlers } = useGridLayout({
    dimensions,
    totalItemsCount: getScrollableCount(railStore.items.length, dimensions),
  })
  const onItemVisibilityChange = useRailItemVisibilityChange(railStore)

  // The two functions are taken out so that the effect depends on them and not on the objects that
  // hold them, which could be new on each render.
  const { scrollToIndex } = gridLayoutHandlers
  const { handleFocusedItemIndex } = gridFocusManager
  // biome-ignore lint/correctness/useExhaustiveDependencies: other results start at their first card.
  useLayoutEffect(() => {
    // A layout effect runs before the paint, so new results are never seen at the old scroll
    // position. Without the reset, a focus left on card 12 would carry over to another search's
    // twelfth card.
    handleFocusedItemIndex(0)
    scrollToIndex(0)
  }, [railStore, handleFocusedItemIndex, scrollToIndex])

  if (!hasCards(results)) {
    // Nothing is shown for a text too short to search or a search still running, so the message
    // doesn't flicker between letters.
    if (!isSearchable(props.searchText) || props.loading) return null
    return (
      <FastText style={[font700(30, theme.textColor), styles.message]} testID="searchMessage">
        {getNoResultsText(props)}
      </FastText>
    )
  }

  // The title belongs to recommendations only. Cards found by a search stand without one.
  return (
    <RenderProbe id="SearchResultGrid">
      {railType === SpecialWidgetTypeEnum.recommendations && (
        <FastText style={[font600(39, theme.textColor), styles.title]}>
          {i18n.t('page.search.recommendedTitle')}
        </FastText>
      )}
      <MemoisedGrid
        dimensions={dimensions}
        items={railStore.items}
        storeSubtype={railStore.subtype}
        onItemVisibilityChange={onItemVisibilityChange}
        layoutHandlers={gridLayoutHandlers}
        focusManager={gridFocusManager}
        store={railStore}
        theme={theme}
        requestFocus={false}
      />
    </RenderProbe>
  )
})

const styles = StyleSheet.create({
  title: { marginLeft: SEARCH_GRID_PADDING_HORIZONTAL + dip(14), marginTop: dip(24) },
  message: { marginLeft: SEARCH_GRID_PADDING_HORIZONTAL, marginRight: dip(100), marginTop: dip(40) },
})
