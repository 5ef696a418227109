/*
 * Provides a pressable list entry whose background depends on its position, its mark and its
 * focus.
 */
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { PressableView, type PressableViewProps } from '@/ui/buttons/PressableView'
import { COLORS } from '@/ui/colors'

/**
 * Both styles are left out because the block sets them itself.
 */
interface DTBlockProps extends Omit<PressableViewProps, 'style' | 'focusStyle'> {
  /** The position in the list; backgrounds alternate. */
  index: number
  /**
   * Gives the entry the same background as the focus does; it comes last in the style array and so
   * replaces the odd or even one.
   */
  isMarked?: boolean
}

/** An entry of a long list. */
export const DTBlock = ({ index, isMarked, ...props }: DTBlockProps) => (
  <PressableView
    {...props}
    style={[styles.block, index % 2 ? styles.odd : styles.even, isMarked && styles.marked]}
    focusStyle={styles.marked}
  />
)

const styles = StyleSheet.create({
  block: { gap: dip(8), padding: dip(16), marginBottom: dip(8), borderRadius: dip(4) },
  odd: { backgroundColor: COLORS.light10 },
  even: { backgroundColor: COLORS.dark10 },
  marked: { backgroundColor: COLORS.grayscale3 },
})
