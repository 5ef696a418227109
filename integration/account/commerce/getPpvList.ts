import { map, type Observable, of, switchMap } from 'rxjs'
import { PpvListAction } from '../../../service-client/actions/ppv'
import {
  type RevudaPpv,
  RevudaPpvFilter,
  type RevudaPpvPrice,
  type RevudaPrice,
} from '../../../service-client/types/products'
import type { NormalizedPpv } from '../../catalogue/assets/offers'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import { toPlainPrice } from './PlainPrice'
import { getProductPrices, PRODUCT_PRICE_TYPES } from './productPrices'

export const assetToPpv = (
  { id, usageModule, isSubscriptionOnly, price: details }: RevudaPpv,
  price?: RevudaPrice,
): NormalizedPpv => ({
  id,
  viewLifeCycle: usageModule?.viewLifeCycle,
  isSubscriptionOnly,
  price: toPlainPrice(price),
  fullPrice: toPlainPrice(details?.price),
})

/** `prices` are those of the file that is to be rented. */
export const getPpvList = (ids: readonly string[], prices: readonly RevudaPpvPrice[]): Observable<NormalizedPpv[]> => {
  const priceById = new Map(prices.map(({ ppvModuleId, price }) => [ppvModuleId, price]))
  return revudaClient()
    .request(new PpvListAction({ filter: new RevudaPpvFilter({ idIn: ids.join(', ') }) }))
    .pipe(
      map(({ objects }) => objects.map(ppv => assetToPpv(ppv, priceById.get(ppv.id)))),
      logFailure(),
    )
}

/** The rent options of a media file. */
export const getPpvByFileIds = (fileId: number): Observable<NormalizedPpv[]> =>
  getProductPrices(PRODUCT_PRICE_TYPES.file, [fileId]).pipe(
    switchMap(prices => {
      const ids = prices.flatMap(({ ppvModuleId }) => ppvModuleId || [])
      return ids.length ? getPpvList(ids, prices) : of([])
    }),
  )
