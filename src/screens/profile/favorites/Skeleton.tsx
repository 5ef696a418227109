import { StyleSheet, View } from 'react-native'
import { deviceSelect, isTablet, isTV } from '@/platform/device'
import { Placeholder } from '@/ui/placeholders'
import { styleHelpers } from '@/ui/styleHelpers'
import {
  CARD_HEIGHT_MOBILE,
  CARD_HEIGHT_TV,
  CARD_MARGIN_BOTTOM_TV,
  CARD_WIDTH_PHONE,
  CARD_WIDTH_TV,
  GRID_HEIGHT_TV,
  GRID_WIDTH_TV,
  NUM_SKELETON_ITEMS_MOBILE,
  NUM_SKELETON_ITEMS_TABLET,
  NUM_SKELETON_ITEMS_TV,
} from './constants'

const COUNT = deviceSelect({
  tv: NUM_SKELETON_ITEMS_TV,
  tablet: NUM_SKELETON_ITEMS_TABLET,
  phone: NUM_SKELETON_ITEMS_MOBILE,
})
const CELLS = Array.from({ length: COUNT }, (_, cell) => cell)

/** Its cells stand where the cards will. */
export const Skeleton = () => (
  <View style={styles.grid} testID="favoritesSkeleton">
    {CELLS.map(cell => (
      <View key={cell} style={styles.cell}>
        <Placeholder style={styleHelpers.flexOne} />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    overflow: 'hidden',
    ...(isTV
      ? { width: GRID_WIDTH_TV, height: GRID_HEIGHT_TV, justifyContent: 'space-between' }
      : { flex: 1, justifyContent: 'center', marginHorizontal: isTablet ? 100 : 0 }),
  },
  cell: isTV
    ? { width: CARD_WIDTH_TV, height: CARD_HEIGHT_TV, marginBottom: CARD_MARGIN_BOTTOM_TV }
    : {
        width: isTablet ? '25%' : CARD_WIDTH_PHONE,
        height: CARD_HEIGHT_MOBILE,
        marginBottom: 10,
        paddingHorizontal: isTablet ? 5 : 0,
      },
})
