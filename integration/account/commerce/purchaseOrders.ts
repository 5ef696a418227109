import { isPriced, type NormalizedPpv } from '../../catalogue/assets/offers'
import { stores } from '../../container'
import { firstValue } from '../../foundation/client/firstValue'
import { DynamicDataTypeEnum } from '../../foundation/constants/household'
import { assertPresence } from '../../foundation/errors/assertPresence'
import { getSubscriptionsList } from './getSubscriptions'
import type { PpvPurchase, SubscriptionPurchase } from './transactionsPurchase'

export interface SubscriptionOrder {
  subscriptionId?: number | string
  currency?: string
  price?: number
}

export interface RentalOrder {
  ppv: Pick<NormalizedPpv, 'id' | 'viewLifeCycle' | 'price'>
  mediaFileId: number
}

export type PurchaseOrder = SubscriptionOrder | RentalOrder

const describePayer = (paymentMethodId?: number) => {
  const { appParamsStore, userStore, loginStore } = stores
  return {
    partnerId: assertPresence(appParamsStore.params.dmsSetting).partnerId,
    userType: userStore.getFromDynamicData(DynamicDataTypeEnum.customerType),
    accessToken: loginStore.jwtToken?.jwt,
    householdExternalId: userStore.userData?.externalId?.toString(),
    paymentMethodId,
  }
}

/** Fails without a price. */
export const toPpvPurchase = ({ ppv, mediaFileId }: RentalOrder, paymentMethodId?: number): PpvPurchase => {
  if (!isPriced(ppv.price)) throw new Error(`The rental of file ${mediaFileId} has no price`)
  return {
    mediaFileId,
    price: ppv.price.amount,
    currency: ppv.price.currency,
    ppvModuleId: assertPresence(ppv.id),
    ...describePayer(paymentMethodId),
  }
}

/** Fails when the service doesn't know the subscription. */
export const toSubscriptionPurchase = async (
  { subscriptionId, currency, price }: SubscriptionOrder,
  paymentMethodId?: number,
): Promise<SubscriptionPurchase> => {
  const found = await firstValue(getSubscriptionsList([assertPresence(subscriptionId)]))
  const { dependencyType, externalId } = assertPresence(found?.[0])
  return {
    subscriptionId: Number(subscriptionId),
    currency,
    price,
    subscriptionType: dependencyType,
    subscriptionExternalId: externalId,
    ...describePayer(paymentMethodId),
  }
}
