import { map, type Observable } from 'rxjs'
import { RevudaSearchAssetFilter } from '../../service-client/types/assets'
import { quote } from '../wsql/quote'
import { assetsToType, type NormalizedAsset } from './assetToType'
import { getAssetsRecursively } from './getAssetsRecursively'

export const getAssetsByExternalIds = (externalIds: readonly string[]): Observable<NormalizedAsset[]> => {
  const terms = externalIds.map(id => `externalId='${quote(id)}'`).join(' ')
  return getAssetsRecursively({ filter: new RevudaSearchAssetFilter({ wSql: `(or ${terms})` }) }).pipe(
    map(({ objects }) => assetsToType(objects)),
  )
}
