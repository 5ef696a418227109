import { StyleSheet, type TextStyle, View } from 'react-native'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { Icon } from '@/ui/icons/Icon'

/** Keeps its height without a text, so that the keypad doesn't move. */
export const ErrorRow = ({ text, style }: { text?: string; style: TextStyle }) => (
  <View style={styles.errorRow} role="alert">
    {text ? <Icon name="closeCircle" style={styles.errorIcon} /> : null}
    {text ? <FastText style={style}>{text}</FastText> : null}
  </View>
)

const styles = StyleSheet.create({
  errorRow: { flexDirection: 'row', alignItems: 'center', height: dip(60), gap: dip(16) },
  errorIcon: { width: dip(40), height: dip(40), tintColor: COLORS.iconRed },
})
