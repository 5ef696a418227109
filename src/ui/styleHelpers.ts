/*
 * Shared layout and opacity fragments, registered once when the module loads, for components to
 * combine with their own styles.
 */
import { StyleSheet } from 'react-native'

export const styleHelpers = StyleSheet.create({
  flexOne: { flex: 1 },
  flexOneCentered: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  inline: { flexDirection: 'row' },
  inlineCentered: { flexDirection: 'row', alignItems: 'center' },
  disabledButton: { opacity: 0.4 },
})
