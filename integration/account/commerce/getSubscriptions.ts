import { defaultIfEmpty, map, type Observable, of, switchMap, tap } from 'rxjs'
import { SubscriptionListAction } from '../../../service-client/actions/subscription'
import { SubscriptionSetListAction } from '../../../service-client/actions/subscriptionset'
import { RevudaFilterPager } from '../../../service-client/types/common'
import {
  type RevudaSubscription,
  RevudaSubscriptionFilter,
  type RevudaSubscriptionSet,
} from '../../../service-client/types/products'
import { DEFAULT_CHUNK_SIZE } from '../../catalogue/assets/getAssetsRecursively'
import type { NormalizedSubscription } from '../../catalogue/assets/offers'
import { joinPages } from '../../foundation/client/joinPages'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import { assetToSubscription } from './assetToSubscription'
import { getSubscriptionCache, type SubscriptionQuery, setSubscriptionCache } from './subscriptionCache'

interface SubscriptionRequest {
  filter: RevudaSubscriptionFilter
  pager?: RevudaFilterPager
}

const requestSubscriptions = (request: SubscriptionRequest) =>
  revudaClient().request(new SubscriptionListAction(request))

/** One page of the operator's subscriptions. */
export const getSubscriptions = (request: SubscriptionRequest) => requestSubscriptions(request).pipe(logFailure('warn'))

const loadSubscriptions = (query: SubscriptionQuery): Observable<RevudaSubscription[]> => {
  const filter = new RevudaSubscriptionFilter(
    'mediaFileId' in query
      ? { mediaFileIdEqual: query.mediaFileId }
      : { subscriptionIdIn: query.subscriptionIds.join(', ') },
  )
  const toRequest = (pageIndex: number) => ({
    filter,
    pager: new RevudaFilterPager({ pageIndex, pageSize: DEFAULT_CHUNK_SIZE }),
  })
  return joinPages(requestSubscriptions(toRequest(1)), DEFAULT_CHUNK_SIZE, page =>
    getSubscriptions(toRequest(page)),
  ).pipe(
    map(({ objects }) => objects),
    tap(received => setSubscriptionCache(query, received)),
  )
}

/** Subscriptions by their ids, or those that contain a media file. */
export const getSubscriptionsList = (
  ids: readonly (number | string)[],
  mediaFileId = 0,
): Observable<NormalizedSubscription[]> => {
  // The service might read an empty list of ids as "all subscriptions".
  if (!mediaFileId && ids.length === 0) return of([])
  const query = mediaFileId ? { mediaFileId } : { subscriptionIds: ids.map(String) }
  return getSubscriptionCache(query).pipe(
    defaultIfEmpty([]),
    switchMap(known => (known.length ? of(known) : loadSubscriptions(query))),
    map(subscriptions => subscriptions.map(assetToSubscription)),
  )
}

export const subscriptionsGetList = (ids: readonly (number | string)[]) => getSubscriptionsList(ids, 0)

export const mediaFileGetSubscription = (mediaFileId: number) => getSubscriptionsList([], mediaFileId)

/** The base plans with their add-ons. */
export const subscriptionsGetSets = (): Observable<RevudaSubscriptionSet[]> =>
  revudaClient()
    .request(new SubscriptionSetListAction())
    .pipe(map(({ objects }) => objects))
