import { type RevudaAssetOrderBy, RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { addWsql } from '../../foundation/wsql/addWsql'
import { quote } from '../../foundation/wsql/quote'
import { getPageOrAll } from './getPageOrAll'
import { toGroupBy } from './toGroupBy'

/** Assets that have already aired, by media type number or "epg". Without a page, all pages are loaded. */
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
