/*
 * Shows the offers on sale: banners stacked at the top, then cards in a wrapping grid. Both open
 * the details of their package when pressed. Most of the logic steers TV focus at the edges, where
 * the nearest neighbour would be missing or wrong; inside the grid the targets stay undefined.
 */
import type { Subscription } from '@integration'
import { StyleSheet, View } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { i18n } from '@/localization/i18n'
import { SubscriptionButtonType } from '../../profileEnums'
import { openSubscriptionDetails } from '../../subscriptionNavigation'
import { SubscriptionButton } from '../entries/SubscriptionButton'
import { CARD_GAP, CARD_WIDTH, CARDS_IN_ROW, GROUP_TOP_MARGIN, OFFER_GAP } from '../layout'
import { type GroupProps, GroupTitle } from './GroupTitle'

/**
 * Must give the same group and string id as the tile builds for its own card, or the focus target
 * will not be found.
 */
const cardId = (index: number) => ({ group: FocusableGroups.subscriptionsCards, id: String(index) })
/**
 * Rows count from 0. With two cards in a row, positions 0 and 1 give row 0, and position 2 gives
 * row 1.
 */
const rowOf = (index: number) => Math.floor(index / CARDS_IN_ROW)

interface OffersProps extends GroupProps {
  offers: Subscription[] | undefined
  banners: Subscription[] | undefined
}

/**
 * Cards in the last row name themselves as the target below, which keeps the focus in place. With
 * five offers, two to a row, that is card 4 alone; card 3 lies in row 1 and has no set target.
 * Pressing left leads to the menu from positions 0, 2 and 4, the first column. The last banner
 * leads down to card 0, provided there are cards.
 */
export const Offers = ({ theme, offers = [], banners = [], menuItemFocusableId, onFocus }: OffersProps) => {
  // The defaults turn missing lists into empty ones, so this also covers a store that has not
  // loaded.
  if (offers.length + banners.length === 0) return null
  // The handler and the style keep their identity between renders, which lets memoized banners and
  // cards skip work.
  const entry = { theme, onFocus, onPress: openSubscriptionDetails, containerStyle: styles.offer }
  return (
    <View style={styles.group}>
      <GroupTitle theme={theme} title={i18n.t('page.Settings.subscriptions.offersForYou')} />
      {banners.map((subscription, index) => (
        <SubscriptionButton
          // biome-ignore lint/suspicious/noArrayIndexKey: the position is also the focus id.
          key={index}
          {...{ ...entry, subscription, index }}
          type={SubscriptionButtonType.banner}
          nextFocusDown={index === banners.length - 1 && offers.length > 0 ? cardId(0) : undefined}
          nextFocusLeft={menuItemFocusableId}
        />
      ))}
      <View style={styles.cards}>
        {offers.map((subscription, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the position is also the focus id.
          <View key={index} style={styles.cell}>
            <SubscriptionButton
              {...{ ...entry, subscription, index }}
              type={SubscriptionButtonType.card}
              nextFocusDown={rowOf(index) === rowOf(offers.length - 1) ? cardId(index) : undefined}
              nextFocusLeft={index % CARDS_IN_ROW === 0 ? menuItemFocusableId : undefined}
            />
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  group: { marginTop: GROUP_TOP_MARGIN },
  offer: { marginBottom: OFFER_GAP },
  // Every cell ends with a gap; that of a row's last cell lies outside the group.
  cards: { flexDirection: 'row', flexWrap: 'wrap', marginEnd: -CARD_GAP },
  cell: { width: CARD_WIDTH, paddingEnd: CARD_GAP },
})
