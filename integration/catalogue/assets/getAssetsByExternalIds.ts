import { map, type Observable } from 'rxjs'
import { RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { matchEach } from '../../foundation/wsql/matchEach'
import { assetsToType, type NormalizedAsset } from './assetToType'
import { getAssetsRecursively } from './getAssetsRecursively'

export const getAssetsByExternalIds = (externalIds: readonly string[]): Observable<NormalizedAsset[]> => {
  const filter = new RevudaSearchAssetFilter({ wSql: `(or ${matchEach('externalId=', externalIds)})` })
  return getAssetsRecursively({ filter }).pipe(map(({ objects }) => assetsToType(objects)))
}
