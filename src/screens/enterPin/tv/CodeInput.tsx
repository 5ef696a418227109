import { StyleSheet, View } from 'react-native'
import { PIN_PLACES } from '@/parental/pinConstants'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'

export const CodeInput = ({ code }: { code: readonly number[] }) => (
  <View style={styles.row}>
    {PIN_PLACES.map(place => (
      <View key={place} style={styles.cell}>
        <View style={styles.field}>{place < code.length ? <View testID="pinDot" style={styles.dot} /> : null}</View>
        <View style={styles.bar} />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: dip(24) },
  cell: { flex: 1 },
  field: { height: dip(50), alignItems: 'center', justifyContent: 'center' },
  dot: { width: dip(30), height: dip(30), borderRadius: dip(15), backgroundColor: COLORS.light70 },
  bar: { height: dip(10), borderRadius: dip(5), backgroundColor: COLORS.light10 },
})
