import { useIsFocused } from '@react-navigation/native'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { Spinner } from '@/ui/Spinner'
import { usePlayerActivityIndicatorState } from './hooks/usePlayerActivityIndicatorState'

const RING_COLOR = '#35B9AC'

/** It lies over the controls and doesn't fade with them. A screen above, such as the PIN popup, has its own say. */
export const PlayerLoader = memo(() => {
  const isWaiting = usePlayerActivityIndicatorState()
  const isInFront = useIsFocused()
  if (!isWaiting || !isInFront) return null
  return (
    <View style={styles.layer} testID="playerLoader">
      <View style={styles.disc}>
        <Spinner size={isTV ? dip(110) : 40} color={RING_COLOR} style={styles.ring} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  /** Sets the ring off from any picture. */
  disc: { padding: isTV ? dip(20) : 10, borderRadius: 100, backgroundColor: COLORS.dark50 },
  ring: {
    borderWidth: isTV ? dip(10) : 5,
    borderColor: RING_COLOR,
    borderRightColor: COLORS.transparent,
    ...({ animationDuration: '500ms' } as object),
  },
})
