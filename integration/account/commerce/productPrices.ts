import { EMPTY, forkJoin, map, type Observable } from 'rxjs'
import { ProductPriceListAction } from '../../../service-client/actions/productprice'
import {
  type RevudaPpvPrice,
  RevudaProductPriceFilter,
  type RevudaSubscriptionPrice,
} from '../../../service-client/types/products'
import type { FilePrice, SubscriptionPrice } from '../../catalogue/assets/offers'
import { revudaClient } from '../../foundation/client/revudaClient'
import { sliceArrayOnChunks } from '../../foundation/utils/pages'
import { pick } from '../../foundation/utils/pick'
import { toPlainPrice } from './PlainPrice'

/** The kinds of product whose prices can be requested. */
export const PRODUCT_PRICE_TYPES = { subscription: 'subscription', file: 'file' } as const

interface PriceTypes {
  subscription: RevudaSubscriptionPrice
  file: RevudaPpvPrice
}

export const formatRevudaProductPrice = (price: RevudaSubscriptionPrice): SubscriptionPrice => ({
  ...pick(price, 'productId', 'purchaseStatus', 'productType', 'endDate'),
  price: toPlainPrice(price.price),
})

export const formatRevudaProductPricePpv = (price: RevudaPpvPrice): FilePrice => ({
  ...formatRevudaProductPrice(price),
  ...pick(price, 'fileId', 'startDate', 'isInCancelationPeriod', 'isSubscriptionOnly', 'ppvModuleId'),
})

export const getProductList = (filter: ConstructorParameters<typeof RevudaProductPriceFilter>[0]) =>
  revudaClient().request(new ProductPriceListAction({ filter: new RevudaProductPriceFilter(filter) }))

const IDS_PER_REQUEST = 100

/** Uncached and not normalised. Without ids the stream ends without a value. */
export const getProductPrices = <Kind extends keyof PriceTypes = 'subscription'>(
  kind?: Kind,
  ids: readonly (number | string)[] = [],
): Observable<PriceTypes[Kind][]> => {
  if (ids.length === 0) return EMPTY
  const requests = sliceArrayOnChunks(ids, IDS_PER_REQUEST).map(chunk =>
    getProductList({
      subscriptionIdIn: kind === PRODUCT_PRICE_TYPES.file ? '' : chunk.join(','),
      fileIdIn: kind === PRODUCT_PRICE_TYPES.file ? chunk.join(',') : '',
      collectionIdIn: '',
      isLowest: false,
      couponCodeEqual: '',
    }),
  )
  return forkJoin(requests).pipe(map(replies => replies.flatMap(({ objects }) => objects as PriceTypes[Kind][])))
}

export const subscriptionsGetProductPrices = (ids: readonly (number | string)[]): Observable<SubscriptionPrice[]> =>
  getProductPrices(PRODUCT_PRICE_TYPES.subscription, ids).pipe(map(prices => prices.map(formatRevudaProductPrice)))
