/*
 * Draws one cell of the television grid at its absolute place. The grid passes a single entry for
 * each cell: the index and the dimensions give the position, and the rail's subtype picks the card
 * component. `isFocused` changes only the look and the test id, since the real focus stays on the
 * grid's one focusable view. A cell without data shows a loading card of the same size, which can
 * be highlighted as well.
 */
import { type Entity, isEntity, type RailItem, type RailStoreV2 } from '@integration'
import { observer } from 'mobx-react-lite'
import { memo, useMemo } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import { shallowObjectCompare } from '@/utils/shallowObjectCompare'
import type { CardImageDimensions } from '../../Card/CardData'
import { CARD_DEFAULT_HEIGHT, CARD_DEFAULT_WIDTH } from '../../Card/constants'
import { CardPlaceholderLoading } from '../../Card/parts/CardPlaceholderLoading'
import { CardUnavailable } from '../../Card/parts/CardUnavailable'
import { CardCollection } from '../../Card/tv/CardCollection'
import { CardRecording } from '../../Card/tv/CardRecording'
import { CardSeriesCatchup } from '../../Card/tv/CardSeriesCatchup'
import { CardFocusBorder } from '../../Card/tv/ui/card/CardFocusFrame'
import { PartBoundary } from '../../errors/PartBoundary'
import { type GridDimensions, getItemLeftPosition, getItemTopPosition } from '../geometry'
import { type GridSubtype, isGridSubtype, useGridCard } from '../useGridCard'

export interface GridItemEntry {
  /** Absent while the item's page loads. */
  data: RailItem | undefined
  index: number
  /**
   * Should stay the same object between renders, because the comparison in `GridItem` is shallow
   * and a new one would draw the cell again.
   */
  style: ViewStyle
  dimensions: GridDimensions
  isFocused: boolean
  theme: Theme
  store: RailStoreV2
}

/**
 * The same subtypes as in the mobile grid, with the television cards. `isGridSubtype` must not let
 * through a subtype that has no entry here.
 */
const CARDS = { collection: CardCollection, series_catch_up: CardSeriesCatchup, npvr: CardRecording }

interface GridCardProps extends Pick<GridItemEntry, 'isFocused' | 'theme' | 'store'> {
  entity: Entity
  subtype: GridSubtype
  size: CardImageDimensions
}

/**
 * As an observer it draws again when observable data it reads changes, even where the memo of
 * `GridItem` sees an equal entry and skips the cell.
 */
const GridCard = observer(({ entity, subtype, size, isFocused, theme, store }: GridCardProps) => {
  const Card = CARDS[subtype]
  const card = useGridCard(entity, store, subtype)
  return <Card card={card} cardImageDimensions={size} focused={isFocused} theme={theme} />
})

/**
 * Draws the focus border itself, because the placeholder is given nothing but a size.
 */
const LoadingCard = ({ size, isFocused }: Pick<GridCardProps, 'size' | 'isFocused'>) => (
  <FastView style={size}>
    <CardPlaceholderLoading {...size} />
    {isFocused && <CardFocusBorder />}
  </FastView>
)

/**
 * The entry may be a new object on each render, so the default comparison of `memo` would find a
 * change each time. The second argument compares the entry's fields instead.
 */
export const GridItem = memo(
  ({ item: { data, index, style, dimensions, ...card } }: { item: GridItemEntry }) => {
    const { subtype, itemDefaultWidth, railHeight } = card.store
    // `||` also replaces a size of 0, which `??` would let through and which would leave the card
    // invisible.
    const size = useMemo(
      () => ({ width: dip(itemDefaultWidth) || CARD_DEFAULT_WIDTH, height: dip(railHeight) || CARD_DEFAULT_HEIGHT }),
      [itemDefaultWidth, railHeight],
    )
    // With 7 columns of 238 and rows of 460, index 9 lands at left 476 and top 460. The position
    // comes last in the array, so it wins over the same keys in `style`.
    const cellStyle = useMemo(() => {
      const left = getItemLeftPosition(index, dimensions.columnWidth, dimensions.numberOfColumns)
      const top = getItemTopPosition(index, dimensions.rowHeight, dimensions.numberOfColumns)
      return [styles.cell, style, { left, top }]
    }, [index, dimensions, style])

    // There are three outcomes: a loading card without an entity, an empty box for an entity in a
    // rail of another subtype, and otherwise the card.
    return (
      <FastView testID={card.isFocused ? 'focusedGridCard' : 'gridCard'} style={cellStyle}>
        {data && isEntity(data) ? (
          isGridSubtype(subtype) && (
            <PartBoundary of={data} fallback={<CardUnavailable {...size} focused={card.isFocused} />}>
              <GridCard {...card} entity={data} subtype={subtype} size={size} />
            </PartBoundary>
          )
        ) : (
          <LoadingCard size={size} isFocused={card.isFocused} />
        )}
      </FastView>
    )
  },
  (before, after) => shallowObjectCompare(before.item, after.item),
)

const styles = StyleSheet.create({
  cell: { position: 'absolute' },
})
