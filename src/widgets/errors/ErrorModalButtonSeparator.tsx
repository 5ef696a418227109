import { StyleSheet, View } from 'react-native'
import { dip } from '@/platform/device'

export const ErrorModalButtonSeparator = () => <View style={styles.gap} />

const styles = StyleSheet.create({
  gap: { width: dip(20) },
})
