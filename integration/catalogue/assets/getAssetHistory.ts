import { map, type Observable } from 'rxjs'
import { AssetHistoryListAction } from '../../../service-client/actions/assethistory'
import { RevudaFilterPager } from '../../../service-client/types/common'
import { RevudaDetachedResponseProfile, RevudaOnDemandResponseProfile } from '../../../service-client/types/requests'
import {
  RevudaAssetHistoryFilter,
  type RevudaAssetHistoryListResponse,
  RevudaAssetHistorySuppressFilter,
  RevudaWatchStatus,
} from '../../../service-client/types/viewer'
import { failureAsValue } from '../../foundation/client/failureAsValue'
import { joinPages } from '../../foundation/client/joinPages'
import { revudaClient } from '../../foundation/client/revudaClient'
import { groupProfile } from './assetProfiles'
import { DEFAULT_CHUNK_SIZE } from './getAssetsRecursively'

interface HistoryRequest {
  filter: RevudaAssetHistoryFilter
  pager?: RevudaFilterPager
}

/** Asks the service to omit entries that can't usefully be resumed. */
const suppressProfile = () =>
  new RevudaOnDemandResponseProfile({
    relatedProfiles: [
      new RevudaDetachedResponseProfile({ name: 'suppress', filter: new RevudaAssetHistorySuppressFilter() }),
    ],
  })

const chooseProfile = (groupBy: string, suppress: boolean) => {
  if (suppress) return suppressProfile()
  return groupBy ? groupProfile(true) : undefined
}

const requestHistory = ({ filter, pager }: HistoryRequest, groupBy: string, suppress: boolean) => {
  const responseProfile = chooseProfile(groupBy, suppress)
  return revudaClient().request(new AssetHistoryListAction({ filter, pager }).setRequestOptions({ responseProfile }))
}

/** One page of the watch history. Emits a failure as its value instead of failing. */
export const getAssetHistory = (
  request: HistoryRequest,
  groupBy = '',
  suppress = false,
): Observable<RevudaAssetHistoryListResponse | Error> =>
  requestHistory(request, groupBy, suppress).pipe(failureAsValue())

const orFail = <T>(reply: T | Error): T => {
  if (reply instanceof Error) throw reply
  return reply
}

/** The whole watch history; fails if any page fails. */
export const getAssetHistoryListRecursively = (
  { filter, chunkSize }: { filter: RevudaAssetHistoryFilter; chunkSize?: number },
  groupBy = '',
  suppress = false,
): Observable<RevudaAssetHistoryListResponse> => {
  const pageSize = chunkSize || DEFAULT_CHUNK_SIZE
  const toRequest = (pageIndex: number) => ({ filter, pager: new RevudaFilterPager({ pageIndex, pageSize }) })
  return joinPages(requestHistory(toRequest(1), groupBy, suppress), pageSize, page =>
    getAssetHistory(toRequest(page)).pipe(map(orFail)),
  )
}

export interface AssetHistoryQuery {
  /** Media type numbers, joined by commas. */
  typeIn?: string
  assetIdIn?: string
  statusEqual?: RevudaWatchStatus | `${RevudaWatchStatus}`
  daysLessThanOrEqual?: number
  wSql?: string
  groupBy?: string
  suppress?: boolean
  /** Without a page size, all pages are loaded. */
  pageSize?: number
  pageIndex?: number
}

/** Emits a failure as its value instead of failing. */
export const getAssetHistoryList = ({
  typeIn,
  assetIdIn,
  statusEqual = RevudaWatchStatus.all,
  daysLessThanOrEqual = 50,
  wSql = '',
  groupBy = '',
  suppress = false,
  pageSize,
  pageIndex,
}: AssetHistoryQuery): Observable<RevudaAssetHistoryListResponse | Error> => {
  const filter = new RevudaAssetHistoryFilter({ typeIn, assetIdIn, statusEqual, daysLessThanOrEqual, wSql })
  return pageSize
    ? getAssetHistory({ filter, pager: new RevudaFilterPager({ pageSize, pageIndex }) }, groupBy, suppress)
    : getAssetHistoryListRecursively({ filter }, groupBy, suppress).pipe(failureAsValue())
}
