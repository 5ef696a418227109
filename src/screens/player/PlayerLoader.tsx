import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { dip, isTV } from '../../platform/device'
import { COLORS } from '../../ui/colors'
import { Spinner } from '../../ui/Spinner'
import { usePlayerActivityIndicatorState } from './hooks/usePlayerActivityIndicatorState'

const RING_COLOR = '#35B9AC'

export const PlayerLoader = memo(() =>
  usePlayerActivityIndicatorState() ? (
    <View style={styles.layer} testID="playerLoader">
      <Spinner size={isTV ? dip(110) : 40} color={RING_COLOR} style={styles.ring} />
    </View>
  ) : null,
)

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  ring: {
    borderWidth: isTV ? dip(10) : 5,
    borderColor: RING_COLOR,
    borderRightColor: COLORS.transparent,
    ...({ animationDuration: '500ms' } as object),
  },
})
