import { map, type Observable, of, switchMap } from 'rxjs'
import { TransactionHistoryListAction } from '../../../service-client/actions/transactionhistory'
import { RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { RevudaFilterPager } from '../../../service-client/types/common'
import {
  RevudaBillingItemsType,
  type RevudaBillingTransaction,
  RevudaTransactionHistoryFilter,
} from '../../../service-client/types/purchases'
import { assetsToType } from '../../catalogue/assets/assetToType'
import { getAssetList } from '../../catalogue/assets/getAssetList'
import { DEFAULT_CHUNK_SIZE } from '../../catalogue/assets/getAssetsRecursively'
import { joinPages } from '../../foundation/client/joinPages'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import { quote } from '../../foundation/wsql/quote'

export interface TransactionHistory {
  /** Includes the adult rentals that are missing from `objects`. */
  totalCount?: number
  objects: RevudaBillingTransaction[]
}

const isRental = ({ itemType }: RevudaBillingTransaction) => itemType === RevudaBillingItemsType.ppv

const findAdultIds = (assetIds: readonly string[]) => {
  const filter = new RevudaSearchAssetFilter({ wSql: `(and media_id:'${assetIds.map(quote).join(',')}')` })
  // The default page size might not cover all ids.
  const pager = new RevudaFilterPager({ pageIndex: 1, pageSize: assetIds.length })
  return getAssetList({ filter, pager }).pipe(
    map(({ objects }) => new Set(assetsToType(objects).flatMap(({ id, adult }) => (adult ? id : [])))),
  )
}

/** One page of the household's payments, without adult rentals. */
export const transactionsHistory = (
  filter: RevudaTransactionHistoryFilter,
  pager?: RevudaFilterPager,
): Observable<TransactionHistory> =>
  revudaClient()
    .request(new TransactionHistoryListAction({ filter, pager }))
    .pipe(
      switchMap(history => {
        const codes = history.objects.filter(isRental).flatMap(({ purchasedItemCode }) => purchasedItemCode || [])
        if (codes.length === 0) return of(history)
        return findAdultIds(codes).pipe(
          map(adultIds => ({
            totalCount: history.totalCount,
            objects: history.objects.filter(item => !(isRental(item) && adultIds.has(Number(item.purchasedItemCode)))),
          })),
        )
      }),
      logFailure(),
    )

export const transactionsHistoryRecursively = (): Observable<TransactionHistory> => {
  const requestPage = (pageIndex: number) =>
    transactionsHistory(
      new RevudaTransactionHistoryFilter(),
      new RevudaFilterPager({ pageIndex, pageSize: DEFAULT_CHUNK_SIZE }),
    )
  return joinPages(requestPage(1), DEFAULT_CHUNK_SIZE, requestPage)
}
