import { type PaymentReply, paymentClientPost } from '../household/paymentRouter'

interface PurchaseTerms {
  partnerId: number
  price?: number
  currency?: string
  /** The customer type. */
  userType?: string
  /** The operator's access token, not the session token. */
  accessToken?: string
  householdExternalId?: string
  paymentMethodId?: number
}

export interface SubscriptionPurchase extends PurchaseTerms {
  subscriptionId: number | string
  /** The dependency type, such as "BASE" or "ADDON". */
  subscriptionType?: string
  subscriptionExternalId?: string
}

export interface PpvPurchase extends PurchaseTerms {
  mediaFileId: number
  ppvModuleId: number | string
}

const toProduct = (purchase: SubscriptionPurchase | PpvPurchase) =>
  'subscriptionId' in purchase
    ? {
        contentId: Number(purchase.subscriptionId),
        productId: Number(purchase.subscriptionId),
        productType: 'subscription',
        subscriptionType: purchase.subscriptionType,
        subscriptionExternalId: purchase.subscriptionExternalId,
      }
    : { productId: Number(purchase.ppvModuleId), contentId: purchase.mediaFileId, productType: 'ppv' }

/** Buys a subscription or rents a title. Never fails: the reply's state tells how it went. */
export const transactionsPurchase = (purchase: SubscriptionPurchase | PpvPurchase): Promise<PaymentReply> => {
  const { partnerId, currency, price, accessToken, userType, householdExternalId, paymentMethodId } = purchase
  return paymentClientPost(partnerId, {
    purchase: {
      ...toProduct(purchase),
      coupon: '',
      currency,
      price,
      accessToken,
      userType,
      householdExternalId,
      paymentMethodId,
    },
  })
}
