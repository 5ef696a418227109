import { identity, map, type Observable, switchMap } from 'rxjs'
import { RevudaFilterPager } from '../../../service-client/types/common'
import type { RevudaPpvEntitlement } from '../../../service-client/types/purchases'
import { subscriptionsGetPpvEntitlements } from '../../account/commerce/entitlements'
import type { NormalizedAsset } from '../../catalogue/assets/assetToType'
import { getMediaAssetsByIdList } from '../../catalogue/assets/getMediaAssetsByIdList'
import { mediaTypeNumber } from '../../catalogue/assets/mediaTypeNumber'
import { emptyPageOnFailure, type RailPage } from '../../catalogue/assets/RailPage'
import { addWsql } from '../../foundation/wsql/addWsql'
import { matchEach } from '../../foundation/wsql/matchEach'

interface RentalsRailQuery {
  pageSize?: number
  pageIndex?: number
  wSql?: string
  groupBy?: string
  /** Passes failures on to the caller. */
  handleError?: boolean
  isGroupedGrid?: boolean
}

/**
 * The rented films and episodes. `totalCount` counts this page only. Unless the caller handles errors, a failure gives
 * an empty page.
 */
export const getRentalsRailV2 = ({
  pageSize,
  pageIndex,
  wSql,
  groupBy,
  handleError,
  isGroupedGrid = false,
}: RentalsRailQuery): Observable<RailPage<NormalizedAsset>> => {
  const types = matchEach('asset_type=', [mediaTypeNumber('Movie'), mediaTypeNumber('Episode')])
  return subscriptionsGetPpvEntitlements().pipe(
    switchMap(({ objects }) => {
      const ids = objects.flatMap(({ mediaId }: RevudaPpvEntitlement) => mediaId ?? [])
      const pager = new RevudaFilterPager({ pageIndex, pageSize })
      return getMediaAssetsByIdList(ids, addWsql(wSql, `(and (or ${types}))`), pager, groupBy, isGroupedGrid)
    }),
    map(items => ({ totalCount: items.length, items })),
    handleError ? identity : emptyPageOnFailure(),
  )
}
