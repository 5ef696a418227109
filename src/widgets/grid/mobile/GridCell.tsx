/*
 * Draws one cell of the mobile grid and reports to the rail when the cell comes and goes.
 * `GridCell` chooses between a loading placeholder and a card. For a card, the rail's subtype
 * picks the component, and `GridCard` draws it within a boundary that has a fallback. The
 * placeholder, the fallback and the card's image share one size, worked out from the column's
 * width and the rail's proportions.
 */
import { type Entity, isEntity, type RailStoreV2 } from '@integration'
import { observer } from 'mobx-react-lite'
import { memo, useEffect } from 'react'
import { FastView } from '@/ui/port/FastView'
import type { Theme } from '@/ui/theme/Theme'
import { CardCollection } from '../../Card/mobile/CardCollection'
import { CardRecording } from '../../Card/mobile/CardRecording'
import { CardSeriesCatchup } from '../../Card/mobile/CardSeriesCatchup'
import { CardPlaceholderLoading } from '../../Card/parts/CardPlaceholderLoading'
import { CardUnavailable } from '../../Card/parts/CardUnavailable'
import { PartBoundary } from '../../errors/PartBoundary'
import { SPACE_BETWEEN_GRID_ROWS } from '../constants'
import { type GridSubtype, isGridSubtype, useGridCard } from '../useGridCard'
import { type GridListItem, type GridState, PlaceholderItem } from './useGrid'

/**
 * `GridCard` looks a component up without a fallback, so each `GridSubtype` needs an entry here.
 */
const CARDS = { collection: CardCollection, series_catch_up: CardSeriesCatchup, npvr: CardRecording }

/**
 * Half the space above and half below, so the cards of two neighbouring rows are one whole
 * `SPACE_BETWEEN_GRID_ROWS` apart.
 */
const CARD_MARGINS = { marginVertical: SPACE_BETWEEN_GRID_ROWS / 2 }
/** The larger bottom margin stands for a card's texts. */
const PLACEHOLDER_MARGINS = { marginTop: SPACE_BETWEEN_GRID_ROWS / 2, marginBottom: SPACE_BETWEEN_GRID_ROWS }

interface GridCellProps extends Pick<GridState, 'cardWidth' | 'handleOnPress' | 'onItemVisibilityChange'> {
  item: GridListItem
  index: number
  store: RailStoreV2
  theme: Theme
}

/** The column sets the width, so the rail's own height would distort the image. */
export const getImageSize = (width: number, { railHeight, itemDefaultWidth }: RailStoreV2) => ({
  width,
  height: itemDefaultWidth > 0 ? Math.round((width * railHeight) / itemDefaultWidth) : railHeight,
})

/**
 * A component of its own, because `useGridCard` is a hook that needs a real entity, and `GridCell`
 * can't call a hook after its early return for placeholders.
 */
const GridCard = observer((props: GridCellProps & { item: Entity; subtype: GridSubtype }) => {
  const { item, index, store, subtype } = props
  const Card = CARDS[subtype]
  return (
    <Card
      card={useGridCard(item, store, subtype)}
      cardImageDimensions={getImageSize(props.cardWidth, store)}
      theme={props.theme}
      style={CARD_MARGINS}
      onPress={() => props.handleOnPress({ item, index })}
    />
  )
})

/** Counts as visible while it is mounted, which makes the rail load its page. */
export const GridCell = memo((props: GridCellProps) => {
  const { item, index, store, onItemVisibilityChange } = props
  // When the index or the handler changes, the cleanup first reports the old index as hidden
  // through the old handler, then the new one is reported as visible. The handler should therefore
  // keep its identity between renders, or each render would send such a pair.
  useEffect(() => {
    onItemVisibilityChange(index, true)
    return () => onItemVisibilityChange(index, false)
  }, [index, onItemVisibilityChange])

  // An item that is loaded but isn't an entity gets the loading look too.
  if (item instanceof PlaceholderItem || !isEntity(item)) {
    return (
      <FastView style={PLACEHOLDER_MARGINS} testID="gridPlaceholder">
        <CardPlaceholderLoading {...getImageSize(props.cardWidth, store)} />
      </FastView>
    )
  }
  // With any other subtype the cell draws nothing, but it is still mounted and so still counts as
  // visible.
  return (
    isGridSubtype(store.subtype) && (
      <PartBoundary of={item} fallback={<CardUnavailable {...getImageSize(props.cardWidth, store)} />}>
        <GridCard {...props} item={item} subtype={store.subtype} />
      </PartBoundary>
    )
  )
})
