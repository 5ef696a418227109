import type { RevudaSubscription, RevudaSubscriptionDependencyType } from '../../../service-client/types/products'
import { type PlainPrice, toPlainPrice } from './PlainPrice'

export interface NormalizedSubscription {
  id?: string
  /** Whether it stands alone or is added to another one. */
  dependencyType?: `${RevudaSubscriptionDependencyType}`
  title?: string
  externalId?: string
  description?: string
  price: PlainPrice
}

export const assetToSubscription = ({
  id,
  dependencyType,
  name,
  externalId,
  description,
  price,
}: RevudaSubscription): NormalizedSubscription => ({
  id,
  dependencyType,
  title: name,
  externalId,
  description,
  price: toPlainPrice(price?.price),
})
