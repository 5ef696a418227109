import { catchError, concatMap, type Observable, of, throwError } from 'rxjs'
import { RevudaPurchaseStatus } from '../../../service-client/types/products'
import type { FilePrice } from '../../catalogue/assets/offers'
import { HOUR_MS } from '../../foundation/constants/durations'
import { Age } from '../../foundation/loads/Age'
import { followOrder } from './orders'
import { formatRevudaProductPricePpv, getProductPrices, PRODUCT_PRICE_TYPES } from './productPrices'

/** Prices by media file. Callers get the cached records, not copies, so their changes persist. */
export let priceCache: Record<string, FilePrice[]> = {}

/** Another device may have rented something, and the operator changes prices. */
const age = new Age(HOUR_MS)
/** Those that have grown too old. They count where the new ones can't be loaded. */
let oldPrices: typeof priceCache = {}

const toKey = (fileId: number | undefined) => `file_price_${fileId}`

export const clearFilePrices = () => {
  age.begin()
  priceCache = {}
  oldPrices = {}
}

export const getProductPricesCache = ({ fileIds = [] }: { fileIds?: readonly (number | undefined)[] }) => {
  if (age.isOver) {
    const known = { ...oldPrices, ...priceCache }
    clearFilePrices()
    oldPrices = known
  }
  const ids = fileIds.filter(id => id) as number[]
  const cachedFilePriceIds = ids.filter(id => toKey(id) in priceCache)
  return {
    noCachedFilePriceIds: ids.filter(id => !(toKey(id) in priceCache)),
    cachedFilePriceIds,
    cachedFilePrices: cachedFilePriceIds.flatMap(id => priceCache[toKey(id)] ?? []),
  }
}

export const setProductPricesCache = (prices: readonly FilePrice[]) => {
  for (const price of prices) {
    const key = toKey(price.fileId)
    priceCache[key] = [...(priceCache[key] ?? []), price]
  }
}

/** One record per offer of a file: the cached ones first, then those fetched for the other files. */
export const filesGetProductPrices = (fileIds: readonly (number | undefined)[]): Observable<FilePrice[]> => {
  const { noCachedFilePriceIds, cachedFilePrices } = getProductPricesCache({ fileIds })
  if (noCachedFilePriceIds.length === 0) return of(cachedFilePrices)
  const cache = priceCache
  return getProductPrices(PRODUCT_PRICE_TYPES.file, noCachedFilePriceIds).pipe(
    concatMap(async prices => {
      const loaded = prices.map(formatRevudaProductPricePpv)
      // Skips prices requested before the cache was cleared, and those that another call has cached meanwhile.
      if (cache === priceCache) setProductPricesCache(loaded.filter(({ fileId }) => !(toKey(fileId) in priceCache)))
      const rented = loaded.filter(({ purchaseStatus }) => purchaseStatus === RevudaPurchaseStatus.ppvPurchased)
      await Promise.all(rented.map(price => followOrder({ mediaFileId: price.fileId }, price)))
      return [...cachedFilePrices, ...loaded]
    }),
    catchError(error => {
      const isKnown = noCachedFilePriceIds.every(id => toKey(id) in oldPrices)
      const known = noCachedFilePriceIds.flatMap(id => oldPrices[toKey(id)] ?? [])
      return isKnown ? of([...cachedFilePrices, ...known]) : throwError(() => error)
    }),
  )
}
