/*
 * Stands in for the season tabs and the episode rail while they load: one block of a tab's size, a
 * line and a strip, placed by the caller's style.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { dip } from '@/platform/device'
import { Placeholder, TextPlaceholder } from '@/ui/placeholders'
import { SEASON_CARD_SIZE } from '../layout'

export const TopRailPlaceholder = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style} testID="episodesPlaceholder">
    <TextPlaceholder style={SEASON_CARD_SIZE}>Season</TextPlaceholder>
    <Placeholder style={styles.line} />
    <Placeholder style={styles.rail} />
  </View>
)

const styles = StyleSheet.create({
  line: { height: dip(5) },
  rail: { height: dip(200), marginTop: dip(55) },
})
