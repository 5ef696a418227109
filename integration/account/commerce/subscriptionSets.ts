import { RevudaSubscriptionDependencyType } from '../../../service-client/types/products'
import type { NormalizedSubscription } from '../../catalogue/assets/offers'

/** A base plan with the add-ons that can be bought on top of it. */
export interface SubscriptionSet {
  baseSubscriptionId?: number
  /** The add-ons' ids, joined by commas. */
  subscriptionIds?: string
}

export const addonIdsOf = ({ subscriptionIds }: SubscriptionSet) => subscriptionIds?.split(',') ?? []

export const isBasePlan = ({ dependencyType }: NormalizedSubscription) =>
  dependencyType === RevudaSubscriptionDependencyType.base

export const isAddon = ({ dependencyType }: NormalizedSubscription) =>
  dependencyType === RevudaSubscriptionDependencyType.addon

export const amountOf = (subscription?: NormalizedSubscription) => subscription?.price.amount ?? 0
