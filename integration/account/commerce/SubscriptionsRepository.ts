import { action, computed, observableRef, runInAction } from 'mobx'
import type { NormalizedSubscription } from '../../catalogue/assets/offers'
import { stores } from '../../container'
import { getCacheValue, setCacheValue } from '../../foundation/cache/localCache'
import { firstValue } from '../../foundation/client/firstValue'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import { RequestOrder } from '../../foundation/utils/RequestOrder'
import { subscriptionsGetSets } from './getSubscriptions'
import type { Subscription } from './Subscription'
import { addonIdsOf, amountOf, isAddon, isBasePlan, type SubscriptionSet } from './subscriptionSets'

/** How an offer relates to the household's base plan. */
export enum SubscriptionType {
  addonForPurchasedBase = 'addonForPurchasedBase',
  base = 'base',
  addonForOtherBase = 'addonForOtherBase',
}

export const SUBSCRIPTION_SETS_KEY = 'subscriptions_sets'

/** Knows which add-ons belong to which base plan, and so what can be offered to the household. */
export class SubscriptionsRepository {
  static moduleName = 'SubscriptionsRepository'

  @observableRef accessor sets: SubscriptionSet[] | undefined

  readonly #loads = new RequestOrder()

  get transactionStore() {
    return stores.transactionStore
  }

  @computed get purchasedBasePlan(): Subscription | undefined {
    return this.transactionStore.plans[0]
  }

  async loadSubscriptionSets() {
    const isCurrent = this.#loads.begin()
    // No more: sets of a kind without a base plan are listed, too.
    const stored = await getCacheValue<SubscriptionSet[]>(SUBSCRIPTION_SETS_KEY, [{}])
    const sets = stored ?? (await firstValue(subscriptionsGetSets())) ?? []
    if (!isCurrent()) return
    runInAction(() => {
      this.sets = sets
    })
    if (stored) return
    const ttlMs = featureEnabler.variation('SUBSCRIPTION_SETS_TTL')
    setCacheValue(SUBSCRIPTION_SETS_KEY, sets, ttlMs)
  }

  availableAddonIds(baseId?: string) {
    const set = this.sets?.find(({ baseSubscriptionId }) => String(baseSubscriptionId) === baseId)
    return set && addonIdsOf(set)
  }

  /** The base plan that the add-on needs, if the household can change to it. */
  getPlanForAddon(addonId?: number | string): Subscription | undefined {
    const set = this.sets?.find(set => addonIdsOf(set).includes(String(addonId)))
    return (
      set && this.transactionStore.additionalBasePlans.find(({ data }) => data.id === String(set.baseSubscriptionId))
    )
  }

  /** Undefined without a purchased base plan, or without a set for it. */
  availableAddonSubscriptionsForPurchasedBase(subscriptions: readonly NormalizedSubscription[]) {
    const ids = this.purchasedBaseAddonIds
    return ids && subscriptions.filter(subscription => isAddon(subscription) && ids.includes(subscription.id ?? ''))
  }

  /** Base plans dearer than the purchased one, cheapest first. */
  availableBaseSubscriptions(subscriptions: readonly NormalizedSubscription[]) {
    const paid = amountOf(this.purchasedBasePlan?.data)
    return subscriptions
      .filter(subscription => isBasePlan(subscription) && amountOf(subscription) > paid)
      .sort((a, b) => amountOf(a) - amountOf(b))
  }

  availableAddonSubscriptionsForOtherBase(subscriptions: readonly NormalizedSubscription[]) {
    const ids = this.purchasedBaseAddonIds ?? []
    return subscriptions.filter(subscription => isAddon(subscription) && !ids.includes(subscription.id ?? ''))
  }

  @action forgetHousehold() {
    this.#loads.dropPending()
    this.sets = undefined
  }

  private get purchasedBaseAddonIds() {
    return this.purchasedBasePlan && this.availableAddonIds(this.purchasedBasePlan.data.id)
  }
}
