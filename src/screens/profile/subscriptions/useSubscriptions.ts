import { useRunOnMount } from '@/hooks/useRunOnMount'
import { noop } from '@/utils/noop'
import { getSubscriptionStore, useProvider } from '../../purchase/entitlements/useProvider'

export const HBO_PROVIDER = 'hbo'

/** What the section shows. Reloads it whenever the calling observer mounts. */
export const useSubscriptions = () => {
  const store = getSubscriptionStore()
  // The global error reports a failure; a rejection is the viewer's cancel there.
  useRunOnMount(() => void store?.init().catch(noop))
  return {
    isReady: Boolean(store?.isReady),
    externalPortalUrl: store?.subpageProperty.externalPortalUrl,
    plans: store?.plans,
    hbo: useProvider(HBO_PROVIDER).subscription,
    mySubscriptions: store?.mySubscriptions,
    heroes: store?.heroes,
    offers: store?.offers,
  }
}

export type SubscriptionsData = ReturnType<typeof useSubscriptions>
