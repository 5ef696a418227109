import type { Observable } from 'rxjs'
import { AssetCountAction } from '../../../service-client/actions/asset'
import {
  type RevudaAssetCount,
  type RevudaAssetMetaOrTagGroupBy,
  RevudaAssetOrderBy,
  RevudaSearchAssetFilter,
} from '../../../service-client/types/assets'
import { failureAsValue } from '../../foundation/client/failureAsValue'
import { revudaClient } from '../../foundation/client/revudaClient'

interface CountQuery {
  wSql: string
  groupBy: RevudaAssetMetaOrTagGroupBy[]
  orderBy?: RevudaAssetOrderBy | `${RevudaAssetOrderBy}`
}

/** How many assets a query finds, in total and per group. Emits a failure as its value instead of failing. */
export const getAssetCount = ({
  wSql,
  groupBy,
  orderBy = RevudaAssetOrderBy.nameAsc,
}: CountQuery): Observable<RevudaAssetCount | Error> =>
  revudaClient()
    .request(new AssetCountAction({ filter: new RevudaSearchAssetFilter({ wSql, groupBy, orderBy }) }))
    .pipe(failureAsValue())
