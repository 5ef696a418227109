/*
 * Lists the household's plans and, below them, the provider entry if there is one. Pressing a plan
 * opens the external portal on mobile and does nothing on TV; pressing the provider entry opens
 * its entitlements modal. The optional focus props come from the TV screen, and the mobile screen
 * leaves them out.
 */
import { StyleSheet, View } from 'react-native'
import { MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { i18n } from '@/localization/i18n'
import { isTV } from '@/platform/device'
import { openLink } from '@/platform/links/openLink'
import { SubscriptionButtonType } from '../../profileEnums'
import { openProviderEntitlementsModal } from '../../subscriptionNavigation'
import { SubscriptionButton } from '../entries/SubscriptionButton'
import { ENTRY_GAP, GROUP_TOP_MARGIN } from '../layout'
import { HBO_PROVIDER, type SubscriptionsData } from '../useSubscriptions'
import { type GroupProps, GroupTitle } from './GroupTitle'

interface CurrentPlanProps extends GroupProps, Pick<SubscriptionsData, 'plans' | 'hbo'> {
  externalPortalUrl?: string | undefined
  /**
   * Lets the first plan ask for focus. The owner clears it at the first blur of a plan, so that
   * later renders do not pull the focus back.
   */
  requestDefaultFocusOnPlan?: boolean
  /**
   * Goes to the provider entry alone; the TV screen sets it while another screen is in front.
   */
  immovableFocus?: boolean
  onBlur?: () => void
}

export const CurrentPlan = (props: CurrentPlanProps) => {
  const { theme, plans, hbo, onFocus } = props
  // Without plans the whole group is left out, the provider entry included.
  if (!plans?.length) return null
  // Shared by both kinds of entry: pressing left leads to the section's menu item from each row,
  // since the rows fill the width. Pressing up is redirected for the first plan alone, as the
  // others have a row above them.
  const entry = { theme, onFocus, nextFocusLeft: props.menuItemFocusableId }
  return (
    <View style={styles.group}>
      <GroupTitle theme={theme} title={i18n.t('page.Settings.subscriptions.yourPlan')} />
      <View style={styles.entries}>
        {plans.map((plan, index) => (
          <SubscriptionButton
            // biome-ignore lint/suspicious/noArrayIndexKey: the position is also the focus id.
            key={index}
            {...entry}
            type={SubscriptionButtonType.plan}
            subscription={plan}
            index={index}
            requestFocus={index === 0 && props.requestDefaultFocusOnPlan}
            nextFocusUp={index === 0 ? MENU_FOCUSABLE_CREDENTIALS : undefined}
            onPress={isTV ? undefined : () => openLink(props.externalPortalUrl)}
            onBlur={props.onBlur}
          />
        ))}
        {hbo ? (
          <SubscriptionButton
            {...entry}
            type={SubscriptionButtonType.subscription}
            subscription={hbo}
            index={HBO_PROVIDER}
            immovableFocus={props.immovableFocus}
            onPress={() => openProviderEntitlementsModal(HBO_PROVIDER)}
          />
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  group: { marginTop: GROUP_TOP_MARGIN },
  entries: { gap: ENTRY_GAP },
})
