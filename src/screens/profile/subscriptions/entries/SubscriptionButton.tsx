/*
 * Maps an entry type to the component that draws it, so that the groups need not know the
 * platform. Rows differ between TV and mobile and are chosen when the module loads; banners and
 * cards handle the difference themselves.
 */
import { isTV } from '@/platform/device'
import { SubscriptionButtonType } from '../../profileEnums'
import { Banner } from './Banner'
import { Card } from './Card'
import type { EntryProps } from './EntryProps'
import { SubscriptionsButtonMobile, UpgradeSubscriptionButtonMobile } from './rowsMobile'
import { SubscriptionsButtonTV, UpgradeSubscriptionButtonTV } from './rowsTV'

export const UpgradeSubscriptionButton = isTV ? UpgradeSubscriptionButtonTV : UpgradeSubscriptionButtonMobile
export const SubscriptionsButton = isTV ? SubscriptionsButtonTV : SubscriptionsButtonMobile

const ENTRIES = {
  [SubscriptionButtonType.plan]: UpgradeSubscriptionButton,
  [SubscriptionButtonType.subscription]: SubscriptionsButton,
  [SubscriptionButtonType.banner]: Banner,
  [SubscriptionButtonType.card]: Card,
}

/**
 * Takes type out of the props and passes the rest on unchanged. A type that is not in the map
 * draws nothing.
 */
export const SubscriptionButton = ({ type, ...entry }: EntryProps & { type: SubscriptionButtonType }) => {
  const Entry = ENTRIES[type]
  return Entry ? <Entry {...entry} /> : null
}
