/*
 * Wraps the shared text input in a flex row; the caller's props are spread first, so the root
 * theme and the field's own style replace any theme or style passed in.
 */
import { StyleSheet, type TextInputProps, View } from 'react-native'
import { deviceSelect, dip } from '@/platform/device'
import { TextInput } from '@/ui/TextInput'
import { getRootTheme } from '@/ui/theme/screenThemes'

/** A text field on a line of its own. */
export const DTTextInput = (props: TextInputProps) => (
  <View style={styles.row}>
    <TextInput {...props} theme={getRootTheme()} style={styles.field} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: deviceSelect({ tv: dip(30), tablet: 20, phone: 20 }) },
  field: { flex: 1, maxWidth: dip(700) },
})
