import { StyleSheet, View } from 'react-native'
import { dip, isTV } from '@/platform/device'
import { addAlpha } from '@/ui/colors'
import { Spinner } from '@/ui/Spinner'
import type { Theme } from '@/ui/theme/Theme'

export const ProcessingOverlay = ({ theme }: { theme: Theme }) => (
  <View
    style={[styles.overlay, { backgroundColor: addAlpha(theme.backgroundColor, 0.75) }]}
    testID="purchaseProcessing"
  >
    <Spinner size={isTV ? dip(80) : 40} />
  </View>
)

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
})
