/*
 * Lists the add-on subscriptions under a heading, one row each. A press passes the package id,
 * bound by the row itself, to the details screen.
 */
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { deviceSelect, dip } from '@/platform/device'
import { SubscriptionButtonType } from '../../profileEnums'
import { openSubscriptionDetails } from '../../subscriptionNavigation'
import { SubscriptionButton } from '../entries/SubscriptionButton'
import { ENTRY_GAP } from '../layout'
import type { SubscriptionsData } from '../useSubscriptions'
import { type GroupProps, GroupTitle } from './GroupTitle'

/**
 * A list that is still undefined and an empty one are treated alike: no heading is left standing
 * alone. The position serves as key and focus id, so the first row has id "0", which the focus
 * hook relies on when it looks for the topmost entry.
 */
export const MySubscriptions = (props: GroupProps & Pick<SubscriptionsData, 'mySubscriptions'>) => {
  const { theme, mySubscriptions, menuItemFocusableId, onFocus } = props
  if (!mySubscriptions?.length) return null
  return (
    <View style={styles.group}>
      <GroupTitle theme={theme} title={i18n.t('page.Settings.subscriptions.yourSubscriptions')} />
      <View style={styles.entries}>
        {mySubscriptions.map((subscription, index) => (
          <SubscriptionButton
            // biome-ignore lint/suspicious/noArrayIndexKey: the position is also the focus id.
            key={index}
            {...{ theme, subscription, index, onFocus }}
            type={SubscriptionButtonType.subscription}
            nextFocusLeft={menuItemFocusableId}
            onPress={openSubscriptionDetails}
          />
        ))}
      </View>
    </View>
  )
}

/**
 * On tablets and phones this margin is larger than the common group margin: 35 against 22, and 30
 * against 19.
 */
const styles = StyleSheet.create({
  group: { marginTop: deviceSelect({ tv: dip(35), tablet: 35, phone: 30 }) },
  entries: { gap: ENTRY_GAP },
})
