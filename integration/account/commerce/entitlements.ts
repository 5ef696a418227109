import type { Observable } from 'rxjs'
import { EntitlementCancelRenewalAction, EntitlementListAction } from '../../../service-client/actions/entitlement'
import { RevudaFilterPager } from '../../../service-client/types/common'
import { RevudaEntityReferenceBy } from '../../../service-client/types/household'
import { RevudaTransactionType } from '../../../service-client/types/products'
import {
  RevudaEntitlementFilter,
  type RevudaEntitlementListResponse,
  RevudaEntitlementOrderBy,
} from '../../../service-client/types/purchases'
import { DEFAULT_CHUNK_SIZE } from '../../catalogue/assets/getAssetsRecursively'
import { joinPages } from '../../foundation/client/joinPages'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'

interface EntitlementRequest {
  filter: RevudaEntitlementFilter
  pager?: RevudaFilterPager
}

const requestEntitlements = (request: EntitlementRequest) => revudaClient().request(new EntitlementListAction(request))

/** One page of the household's entitlements. */
export const getEntitlementsList = (request: EntitlementRequest) =>
  requestEntitlements(request).pipe(logFailure('warn'))

export const getEntitlementsRecursively = ({
  filter,
  chunkSize = DEFAULT_CHUNK_SIZE,
}: {
  filter: RevudaEntitlementFilter
  chunkSize?: number
}): Observable<RevudaEntitlementListResponse> => {
  const toRequest = (pageIndex: number) => ({
    filter,
    pager: new RevudaFilterPager({ pageIndex, pageSize: chunkSize }),
  })
  return joinPages(requestEntitlements(toRequest(1)), chunkSize, page => getEntitlementsList(toRequest(page)))
}

/** The household's current subscriptions. */
export const subscriptionsGetEntitlements = () =>
  getEntitlementsRecursively({
    filter: new RevudaEntitlementFilter({
      productTypeEqual: RevudaTransactionType.subscription,
      entityReferenceEqual: RevudaEntityReferenceBy.household,
      isExpiredEqual: false,
    }),
  })

/** The current rentals, newest first. */
export const subscriptionsGetPpvEntitlements = () =>
  getEntitlementsRecursively({
    filter: new RevudaEntitlementFilter({
      productTypeEqual: RevudaTransactionType.ppv,
      isExpiredEqual: false,
      orderBy: RevudaEntitlementOrderBy.purchaseDateDesc,
    }),
  })

/** Cancels the renewal: the subscription ends with the paid period. */
export const subscriptionsCancel = (subscriptionId: number | string) =>
  revudaClient()
    .request(new EntitlementCancelRenewalAction({ subscriptionId: String(subscriptionId) }))
    .pipe(logFailure('warn'))
