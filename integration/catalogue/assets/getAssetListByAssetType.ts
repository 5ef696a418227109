import { type RevudaAssetOrderBy, RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { addWsql } from '../../foundation/wsql/addWsql'
import { quote } from '../../foundation/wsql/quote'
import { getPageOrAll } from './getPageOrAll'
import { toGroupBy } from './toGroupBy'

/** What has been shown already, of the operator's number for a type or of "epg". Without a page, all of it comes. */
export const getAssetListByAssetType = (
  assetType: number | string,
  wSql?: string,
  groupBy?: string,
  pageIndex?: number,
  pageSize?: number,
  orderBy?: RevudaAssetOrderBy | `${RevudaAssetOrderBy}`,
) => {
  const filter = new RevudaSearchAssetFilter({
    wSql: addWsql(wSql, `(and asset_type='${quote(assetType)}' start_date <'0' end_date < '0')`),
    groupBy: toGroupBy(groupBy),
    orderBy,
  })
  return getPageOrAll(filter, { pageIndex, pageSize }, groupBy)
}
