import { appStore, SubscriptionStore } from '@integration'

/** The settings page's subscriptions section, if the operator has one. */
export const getSubscriptionStore = (): SubscriptionStore | undefined =>
  appStore.rootStore?.settingsPage?.subpages.find(page => page instanceof SubscriptionStore)

/** A partner provider's plan and settings. Call it in an observer. */
export const useProvider = (providerName: string) => {
  const store = getSubscriptionStore()
  const ready = store?.isReady ? store : undefined
  const subscription = ready?.additionPlans.find(({ data }) => data.provider === providerName)
  return {
    isPurchased: subscription?.isPurchased ?? false,
    isAvailable: Boolean(subscription),
    subscription,
    ...ready?.providerSettings?.[providerName],
  }
}
