import { StyleSheet, View } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { Placeholder } from '@/ui/placeholders'
import type { Theme } from '@/ui/theme/Theme'
import { DEVICE_ROW_WIDTH_TV } from './list/DeviceItemTV'

interface SkeletonProps {
  theme: Theme
  /** The widths of the lines of text above the rows. */
  paragraphs: readonly `${number}%`[]
  rowCount: number
  isCentered?: boolean
}

export const Skeleton = ({ theme: { backgroundColor }, paragraphs, rowCount, isCentered }: SkeletonProps) => (
  <View style={[styles.column, { backgroundColor }, isCentered && styles.centered]} testID="devicesSkeleton">
    {paragraphs.map(width => (
      <Placeholder key={width} style={[styles.paragraph, { width }]} />
    ))}
    {Array.from({ length: rowCount }, (_, row) => row).map(row => (
      <Placeholder key={row} style={styles.row} />
    ))}
  </View>
)

export const DeviceInfoSkeleton = ({ theme }: Pick<SkeletonProps, 'theme'>) => (
  <Skeleton theme={theme} paragraphs={isTV ? ['75%'] : ['100%', '75%']} rowCount={4} />
)

const styles = StyleSheet.create({
  column: { gap: dip(10) },
  centered: { alignItems: 'center', alignSelf: 'stretch' },
  paragraph: { height: isTV ? dip(93) : 20, marginBottom: isTV ? dip(20) : 6 },
  row: isTV ? { width: DEVICE_ROW_WIDTH_TV, height: dip(130) } : { width: '100%', height: 80 },
})
