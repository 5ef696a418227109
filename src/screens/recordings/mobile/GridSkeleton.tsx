import { StyleSheet, View } from 'react-native'
import { useMobileScreenDimensions } from '@/platform/device'
import { Placeholder } from '@/ui/placeholders'
import { range } from '@/utils/numbers'
import { CARD_BORDER_RADIUS } from '@/widgets/Card/constants'
import { GRID_HORIZONTAL_PADDING, SPACE_BETWEEN_GRID_ITEMS, SPACE_BETWEEN_GRID_ROWS } from '@/widgets/grid/constants'

interface GridSkeletonProps {
  itemWidth: number
  itemHeight: number
  numColumns: number
  paddingTop?: number | undefined
  verticalItemPadding?: number | undefined
}

export const GridSkeleton = (props: GridSkeletonProps) => {
  const { itemWidth, itemHeight, numColumns, paddingTop, verticalItemPadding = SPACE_BETWEEN_GRID_ROWS / 2 } = props
  const { height } = useMobileScreenDimensions()
  const rowCount = itemHeight > 0 ? Math.ceil(height / itemHeight) : 0
  const size = { width: itemWidth - (2 * GRID_HORIZONTAL_PADDING) / numColumns, height: itemHeight }
  return (
    <View style={[styles.block, { paddingTop }]} testID="gridSkeleton">
      {range(rowCount).map(row => (
        <View key={row} style={[styles.row, { paddingVertical: verticalItemPadding }]}>
          {range(numColumns).map(column => (
            <Placeholder key={column} style={[styles.cell, size]} />
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { flex: 1, overflow: 'hidden', alignItems: 'center', marginHorizontal: GRID_HORIZONTAL_PADDING / 2 },
  row: { flexDirection: 'row' },
  cell: { borderRadius: CARD_BORDER_RADIUS, marginHorizontal: SPACE_BETWEEN_GRID_ITEMS / 2 },
})
