/*
 * Fills the area of a television grid with placeholder blocks. Their places come from the same
 * geometry functions as those of the real cells, shifted by the grid's paddings, and the clipped
 * container cuts off the last row where it doesn't fit.
 */
import { StyleSheet, View } from 'react-native'
import { Placeholder } from '@/ui/placeholders'
import { CARD_BORDER_RADIUS } from '../../Card/constants'
import { GRID_HORIZONTAL_PADDING, GRID_TOP_PADDING } from '../constants'
import { type GridDimensions, getItemLeftPosition, getItemTopPosition } from '../geometry'

interface GridSkeletonProps {
  gridDimensions: GridDimensions
  itemWidth: number
  itemHeight: number
}

export const GridSkeleton = ({ gridDimensions, itemWidth, itemHeight }: GridSkeletonProps) => {
  const { maxItemsInView, columnWidth, rowHeight, numberOfColumns } = gridDimensions
  // With 7 columns and one whole row in view there are 14 blocks. Index 8 is the second block of
  // the second row: one `columnWidth` and one `rowHeight` from the first.
  const places = Array.from({ length: maxItemsInView }, (_, index) => ({
    left: getItemLeftPosition(index, columnWidth, numberOfColumns) + GRID_HORIZONTAL_PADDING,
    top: getItemTopPosition(index, rowHeight, numberOfColumns) + GRID_TOP_PADDING,
    width: itemWidth,
    height: itemHeight,
  }))
  return (
    <View style={styles.container} testID="gridSkeleton">
      {places.map(place => (
        <Placeholder key={`${place.left}-${place.top}`} style={[styles.block, place]} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  block: { position: 'absolute', borderRadius: CARD_BORDER_RADIUS },
})
