import { DEFAULT_PAGE_SIZE } from '@integration'
import { StyleSheet, View } from 'react-native'
import { dip, isPhone } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { range } from '@/utils/numbers'
import { CARD_DEFAULT_HEIGHT, CARD_DEFAULT_WIDTH } from '@/widgets/Card/constants'
import { GRID_HORIZONTAL_PADDING, SPACE_BETWEEN_GRID_ITEMS, SPACE_BETWEEN_GRID_ROWS } from '@/widgets/grid/constants'

/** One block of the skeleton. */
export const Row = () => <View style={styles.block} />

/** The first page of a grid whose card size isn't known yet, filled up to whole rows. */
export const SkeletonGeneric = ({ screenWidth }: { screenWidth: number }) => {
  const columnWidth = CARD_DEFAULT_WIDTH + SPACE_BETWEEN_GRID_ITEMS
  const columns = Math.max(1, Math.floor((screenWidth - GRID_HORIZONTAL_PADDING) / columnWidth))
  return (
    <View style={styles.list} testID="gridSkeleton">
      {range(Math.ceil(DEFAULT_PAGE_SIZE / columns)).map(line => (
        <View key={line} style={styles.line}>
          {range(columns).map(column => (
            <Row key={column} />
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden', paddingHorizontal: GRID_HORIZONTAL_PADDING, paddingTop: dip(10) },
  line: {
    flexDirection: 'row',
    justifyContent: isPhone ? 'center' : 'flex-start',
    columnGap: SPACE_BETWEEN_GRID_ITEMS,
    marginBottom: SPACE_BETWEEN_GRID_ROWS,
  },
  block: {
    width: CARD_DEFAULT_WIDTH,
    height: CARD_DEFAULT_HEIGHT,
    borderRadius: dip(5),
    backgroundColor: COLORS.light20,
  },
})
