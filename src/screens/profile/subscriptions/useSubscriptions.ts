/*
 * Gathers the subscription store's lists, a provider's subscription and the load state into one
 * object for both screens.
 */
import { getSubscriptionStore, useProvider } from '../../purchase/entitlements/useProvider'
import { useSectionLoad } from '../parts/useSectionLoad'

export const HBO_PROVIDER = 'hbo'

/** What the section shows. Reloads it whenever the calling observer mounts. */
export const useSubscriptions = () => {
  // There may be no store. Then isReady is false, the load resolves without doing anything, and
  // the lists are undefined.
  const store = getSubscriptionStore()
  const isReady = Boolean(store?.isReady)
  const { hasFailed, reload } = useSectionLoad(async () => store?.init(), isReady)
  // These fields are read during the caller's render, which is what lets its MobX observer track
  // them.
  return {
    isReady,
    hasFailed,
    reload,
    externalPortalUrl: store?.subpageProperty.externalPortalUrl,
    plans: store?.plans,
    hbo: useProvider(HBO_PROVIDER).subscription,
    mySubscriptions: store?.mySubscriptions,
    heroes: store?.heroes,
    offers: store?.offers,
  }
}

export type SubscriptionsData = ReturnType<typeof useSubscriptions>
