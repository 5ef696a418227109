/*
 * Draws the subscriptions section on phones and tablets. One hook supplies both the load state and
 * the lists. Until the data is ready, a skeleton or a failure notice with a retry takes the place
 * below the header; afterwards the three groups share one scroll view. Each group hides itself
 * when it has nothing to list.
 */
import { UIDAPresentationTypeEnum } from '@integration'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet } from 'react-native'
import { i18n } from '@/localization/i18n'
import { getProfileSectionTheme } from '../getProfileSectionTheme'
import { SectionFailure } from '../parts/SectionFailure'
import { SectionHeader } from '../parts/SectionHeader'
import { SectionScreen } from '../parts/SectionScreen'
import { CurrentPlan } from './groups/CurrentPlan'
import { MySubscriptions } from './groups/MySubscriptions'
import { Offers } from './groups/Offers'
import { SIDE_MARGIN } from './layout'
import { SubscriptionsSkeleton } from './SubscriptionsSkeleton'
import { useSubscriptions } from './useSubscriptions'

export const SubscriptionsScreenMobile = observer(() => {
  const theme = getProfileSectionTheme(UIDAPresentationTypeEnum.subscription)
  const { isReady, hasFailed, reload, ...data } = useSubscriptions()
  const { plans, hbo, externalPortalUrl, mySubscriptions, heroes, offers } = data
  // Rendered only while isReady is false, so lists that are ready stay on screen even if hasFailed
  // is set as well.
  const pending = hasFailed ? <SectionFailure theme={theme} onRetry={reload} /> : <SubscriptionsSkeleton />
  return (
    <SectionScreen theme={theme}>
      <SectionHeader theme={theme} title={i18n.t('page.Settings.subscriptions.title')} />
      {isReady ? (
        <ScrollView contentContainerStyle={styles.content}>
          <CurrentPlan theme={theme} plans={plans} hbo={hbo} externalPortalUrl={externalPortalUrl} />
          <MySubscriptions theme={theme} mySubscriptions={mySubscriptions} />
          <Offers theme={theme} banners={heroes} offers={offers} />
        </ScrollView>
      ) : (
        pending
      )}
    </SectionScreen>
  )
})

const styles = StyleSheet.create({
  content: { paddingHorizontal: SIDE_MARGIN },
})
