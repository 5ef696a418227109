import { StyleSheet } from 'react-native'
import { COLORS } from '../../ui/colors'
import { DTLabelSmall } from '../frame/DTLabel'

/** The placeholder of a tool whose feature isn't built yet. */
export const NotBuiltDevtools = () => <DTLabelSmall style={styles.text}>This tool isn't built yet.</DTLabelSmall>

const styles = StyleSheet.create({
  text: { color: COLORS.light70 },
})
