import { RevudaPurchaseStatus } from '../../../service-client/types/products'

const NOT_PURCHASED: readonly (string | undefined)[] = [
  RevudaPurchaseStatus.forPurchase,
  RevudaPurchaseStatus.forPurchaseSubscriptionOnly,
  RevudaPurchaseStatus.pendingEntitlement,
]

/** Free content counts as purchased, a payment that is still pending doesn't. */
export const isPurchasedPrice = ({ purchaseStatus }: { purchaseStatus?: string }) =>
  !NOT_PURCHASED.includes(purchaseStatus)
