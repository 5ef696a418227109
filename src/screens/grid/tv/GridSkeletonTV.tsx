import { StyleSheet, View } from 'react-native'
import { SCREEN_WIDTH_TV } from '@/platform/device'
import { GRID_TOP_PADDING } from '@/widgets/grid/constants'
import { SkeletonGeneric } from '../SkeletonGeneric'

export const GridSkeletonTV = () => (
  <View style={styles.container}>
    <SkeletonGeneric screenWidth={SCREEN_WIDTH_TV} />
  </View>
)

const styles = StyleSheet.create({
  container: { flex: 1, marginTop: GRID_TOP_PADDING },
})
