/*
 * Draws three placeholder bars of growing width where the texts will stand once they are loaded.
 */
import { StyleSheet, View } from 'react-native'
import { Placeholder } from '@/ui/placeholders'

/**
 * These are the React keys too, so no width may occur twice.
 */
const WIDTHS = ['30%', '40%', '50%'] as const

export const MaxiSkeleton = () => (
  <View style={styles.bars}>
    {WIDTHS.map(width => (
      <Placeholder key={width} style={{ width, height: 14 }} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  bars: { gap: 10 },
})
