import { RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import type { RevudaAssetHistory } from '../../../service-client/types/viewer'
import { addWsql } from '../../foundation/wsql/addWsql'
import { quote } from '../../foundation/wsql/quote'
import { getAssetList } from './getAssetList'

/** A field name stands outside the quotation marks, where `quote` protects nothing. */
const toFieldName = (assetType: unknown) => String(assetType).replace(/\W/g, '')

/** The assets that watch-history entries refer to. */
export const getMediaAssetsByAssetHistory = (
  history: readonly Pick<RevudaAssetHistory, 'assetId' | 'assetType'>[],
  wSql?: string,
  typeIn?: string,
) => {
  const terms = history
    .map(({ assetId = '', assetType }) => `${toFieldName(assetType)}_id='${quote(assetId)}'`)
    .join(' ')
  return getAssetList({ filter: new RevudaSearchAssetFilter({ typeIn, wSql: addWsql(wSql, `(or ${terms} )`) }) })
}
