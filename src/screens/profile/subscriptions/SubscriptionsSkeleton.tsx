/*
 * Imitates the loaded section with grey blocks, in the same order as the real groups: plan,
 * add-ons, then offers. Margins and gaps come from the shared layout constants, so that content
 * shifts little when it replaces the blocks. TV gets fewer add-on rows and no banner block.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { deviceSelect, dip, isTablet, isTV } from '@/platform/device'
import { Placeholder } from '@/ui/placeholders'
import { ENTRY_GAP, GROUP_TOP_MARGIN, IS_ROW, MAX_PLACEHOLDER_CARDS, OFFER_GAP, SIDE_MARGIN } from './layout'

/**
 * Repeats one placeholder count times. The position can serve as the key because the blocks are
 * never reordered.
 */
const Blocks = ({ count = 1, style }: { count?: number; style: ViewStyle }) =>
  Array.from({ length: count }, (_, place) => place).map(place => (
    <Placeholder key={place} style={[styles.square, style]} />
  ))

export const SubscriptionsSkeleton = () => (
  <View style={styles.skeleton} testID="subscriptionsSkeleton">
    <Blocks style={styles.title} />
    <Blocks style={styles.plan} />
    <Blocks style={styles.title} />
    <Blocks count={isTV ? 2 : 3} style={styles.subscription} />
    <Blocks style={styles.title} />
    {isTV ? null : <Blocks style={styles.banner} />}
    <View style={styles.cards}>
      <Blocks count={MAX_PLACEHOLDER_CARDS} style={styles.card} />
    </View>
  </View>
)

/**
 * On a phone the two card blocks stack to 295 + 15 + 295 = 605 units, which can exceed the screen;
 * the hidden overflow cuts off the rest. In a row, flexGrow shares the width between the cards.
 */
const styles = StyleSheet.create({
  skeleton: { flex: 1, overflow: 'hidden', gap: ENTRY_GAP, marginHorizontal: SIDE_MARGIN },
  square: { borderRadius: 0 },
  title: { marginTop: GROUP_TOP_MARGIN, width: isTV ? dip(574) : 200, height: isTV ? dip(53) : 22 },
  plan: { height: deviceSelect({ tv: dip(93), tablet: 78, phone: 100 }) },
  subscription: { height: deviceSelect({ tv: dip(93), tablet: 52, phone: 55 }) },
  banner: { height: isTablet ? 167 : 57 },
  cards: { flexDirection: IS_ROW ? 'row' : 'column', gap: isTV ? dip(22) : OFFER_GAP },
  card: { flexGrow: 1, height: isTV ? dip(300) : 295 },
})
