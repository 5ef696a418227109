import type { RevudaSubscription } from '../../../service-client/types/products'
import type { NormalizedSubscription } from '../../catalogue/assets/offers'
import { toPlainPrice } from './PlainPrice'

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
