import { RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import type { RevudaAssetHistory } from '../../../service-client/types/viewer'
import { addWsql } from '../../foundation/wsql/addWsql'
import { quote } from '../../foundation/wsql/quote'
import { getAssetList } from './getAssetList'

/** What the entries of a watch history are about. */
export const getMediaAssetsByAssetHistory = (
  history: readonly Pick<RevudaAssetHistory, 'assetId' | 'assetType'>[],
  wSql?: string,
  typeIn?: string,
) => {
  const terms = history.map(({ assetId = '', assetType }) => `${assetType}_id='${quote(assetId)}'`).join(' ')
  return getAssetList({ filter: new RevudaSearchAssetFilter({ typeIn, wSql: addWsql(wSql, `(or ${terms} )`) }) })
}
