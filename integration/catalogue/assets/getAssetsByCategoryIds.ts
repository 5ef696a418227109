import { map } from 'rxjs'
import { RevudaSearchAssetFilter } from '../../../service-client/types/assets'
import { CATEGORY_ID_SYSTEM_NAME } from '../../foundation/constants/metadata'
import { quote } from '../../foundation/wsql/quote'
import { getAssetList } from './getAssetList'
import { getAssetsRecursively } from './getAssetsRecursively'

/** The virtual assets of categories, or undefined when there are none. */
export const getAssetsByCategoryIds = (ids: readonly number[], chunkSize = 50) => {
  const terms = ids.map(id => `${CATEGORY_ID_SYSTEM_NAME} = '${quote(id)}' `).join('')
  const filter = new RevudaSearchAssetFilter({ wSql: `(and (or ${terms})(or ))` })
  return getAssetsRecursively({ filter, chunkSize }).pipe(map(list => (list.objects.length ? list : undefined)))
}

export const getAssetByCategoryId = (id: number) =>
  getAssetList({ filter: new RevudaSearchAssetFilter({ wSql: `${CATEGORY_ID_SYSTEM_NAME}='${quote(id)}'` }) }).pipe(
    map(({ objects }) => objects[0]),
  )
