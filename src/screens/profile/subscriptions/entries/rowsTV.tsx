/*
 * Draws the plan and add-on rows for TV. Both are the same focusable button and differ in focus
 * group, text scale and test id prefix. Press, focus and blur are bound to the entry's package
 * before they reach the button.
 */
import { StyleSheet } from 'react-native'
import { FocusableGroups } from '@/focus/FocusableGroups'
import { dip } from '@/platform/device'
import { ButtonV2 } from '@/ui/buttons/ButtonV2'
import { COLORS } from '@/ui/colors'
import { SUBSCRIPTIONS_CURRENT_PLAN_NAME_SCALE, SUBSCRIPTIONS_SUBSCRIPTION_NAME_SCALE } from '@/ui/textScales'
import { isDrovi } from '@/ui/theme/isDrovi'
import { bindToPackage, type EntryProps } from './EntryProps'

/**
 * The kind, group and scale are split off, so that the remaining props are again a plain entry.
 * The index gives both ids: a plan at position 0 has focus id "0" and test id "plan-0".
 */
const Row = ({ kind, group, scale, ...entry }: EntryProps & { kind: string; group: string; scale: number }) => (
  <ButtonV2
    {...bindToPackage(entry)}
    theme={entry.theme}
    title={entry.subscription.packageData?.title}
    titleFontSize={entry.theme.fontSize * scale}
    textStyle={{ color: isDrovi() ? COLORS.grayscale6 : COLORS.light80 }}
    focusedTextStyle={{ color: entry.theme.btnTextColor }}
    focusableId={{ group, id: String(entry.index) }}
    requestFocus={entry.requestFocus}
    nextFocusUp={entry.nextFocusUp}
    nextFocusLeft={entry.nextFocusLeft}
    immovableFocus={entry.immovableFocus}
    style={entry.containerStyle}
    containerStyle={styles.row}
    testID={`${kind}-${entry.index}`}
  />
)

export const UpgradeSubscriptionButtonTV = (entry: EntryProps) => (
  <Row
    {...entry}
    kind="plan"
    group={FocusableGroups.subscriptionsMyPlanButtons}
    scale={SUBSCRIPTIONS_CURRENT_PLAN_NAME_SCALE}
  />
)

/**
 * The provider entry of the plan group uses this row too and thus shares the focus group with the
 * add-ons. Its index is a name, so it cannot clash with their positions "0", "1" and so on.
 */
export const SubscriptionsButtonTV = (entry: EntryProps) => (
  <Row
    {...entry}
    kind="subscription"
    group={FocusableGroups.subscriptionsMySubsButtons}
    scale={SUBSCRIPTIONS_SUBSCRIPTION_NAME_SCALE}
  />
)

const styles = StyleSheet.create({
  row: {
    justifyContent: 'flex-start',
    height: dip(94),
    paddingHorizontal: dip(43),
    borderRadius: 0,
    backgroundColor: COLORS.light10,
  },
})
