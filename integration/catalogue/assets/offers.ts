import type {
  RevudaPurchaseStatus,
  RevudaSubscriptionDependencyType,
  RevudaTransactionType,
} from '../../../service-client/types/products'

/** An amount of money, empty when there is no price. */
export interface PlainPrice {
  amount?: number
  currency?: string
  currencySign?: string
}

/** Nothing is ordered without its price: whoever charges it would decide what it costs. */
export const isPriced = ({ amount }: PlainPrice) => Number.isFinite(amount)

/** What the household pays, or has paid, for a subscription. */
export interface SubscriptionPrice {
  productId?: string
  productType?: `${RevudaTransactionType}`
  purchaseStatus?: `${RevudaPurchaseStatus}`
  /** Seconds since 1970. */
  endDate?: number
  price: PlainPrice
}

/** What the household pays, or has paid, to watch a media file. */
export interface FilePrice extends SubscriptionPrice {
  fileId?: number
  startDate?: number
  isInCancelationPeriod?: boolean
  isSubscriptionOnly?: boolean
  ppvModuleId?: string
  /** The payment is pending, and the service doesn't know of it. */
  isPaymentOverdue?: boolean
}

/** A way to rent something. */
export interface NormalizedPpv {
  id?: string
  /** Minutes to watch it. */
  viewLifeCycle?: number
  isSubscriptionOnly?: boolean
  /** What this household pays for this title. */
  price: PlainPrice
  fullPrice: PlainPrice
}

export interface NormalizedSubscription {
  id?: string
  /** Whether it stands alone or is added to another one. */
  dependencyType?: `${RevudaSubscriptionDependencyType}`
  title?: string
  externalId?: string
  description?: string
  price: PlainPrice
  /** Set on the plan of a partner provider: the provider's name. */
  provider?: string
}
