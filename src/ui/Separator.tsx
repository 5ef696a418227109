import { StyleSheet, View } from 'react-native'
import { COLORS } from './colors'

interface SeparatorProps {
  marginTop?: number | undefined
  marginBottom?: number | undefined
  marginVertical?: number | undefined
}

/** A thin horizontal rule. */
export const Separator = ({
  marginVertical,
  marginTop = marginVertical,
  marginBottom = marginVertical,
}: SeparatorProps) => <View style={[styles.rule, { marginTop, marginBottom }]} />

const styles = StyleSheet.create({
  rule: { width: '100%', height: 0.5, backgroundColor: COLORS.light20 },
})
