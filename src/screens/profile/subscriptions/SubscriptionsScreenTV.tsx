/*
 * Draws the subscriptions section on TV, where the lists need focus handling besides loading. The
 * outer component loads the data and deals with failure; the inner one wires focus and shows a
 * skeleton or the three groups. A failure unmounts the inner component, so its focus state starts
 * afresh after a successful retry.
 */
import { UIDAPresentationTypeEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import { getProfileSectionTheme } from '../getProfileSectionTheme'
import { SectionFailure } from '../parts/SectionFailure'
import { CurrentPlan } from './groups/CurrentPlan'
import { MySubscriptions } from './groups/MySubscriptions'
import { Offers } from './groups/Offers'
import { SubscriptionsSkeleton } from './SubscriptionsSkeleton'
import { type SubscriptionsData, useSubscriptions } from './useSubscriptions'
import { useSubscriptionsFocus } from './useSubscriptionsFocus'

const Subscriptions = observer(({ theme, data }: { theme: Theme; data: SubscriptionsData }) => {
  // Runs before the readiness check because hooks must be called in the same order on each render;
  // while loading, it works with missing or empty lists. What lands in planFocus concerns the plan
  // group alone, while onFocus and the menu target go to all three.
  const { onFocus, menuItemFocusableId, ...planFocus } = useSubscriptionsFocus(data)
  if (!data.isReady) return <SubscriptionsSkeleton />
  const group = { theme, onFocus, menuItemFocusableId }
  return (
    <ScrollView style={styles.pane} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <CurrentPlan {...group} {...planFocus} plans={data.plans} hbo={data.hbo} />
      <MySubscriptions {...group} mySubscriptions={data.mySubscriptions} />
      <Offers {...group} banners={data.heroes} offers={data.offers} />
    </ScrollView>
  )
})

export const SubscriptionsScreenTV = observer(() => {
  const theme = getProfileSectionTheme(UIDAPresentationTypeEnum.subscription)
  const data = useSubscriptions()
  if (data.hasFailed) return <SectionFailure theme={theme} onRetry={data.reload} />
  return <Subscriptions theme={theme} data={data} />
})

const styles = StyleSheet.create({
  pane: { flex: 1, marginEnd: dip(50) },
  content: { paddingBottom: dip(34) },
})
