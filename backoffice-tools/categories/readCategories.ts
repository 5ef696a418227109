import { defer, forkJoin, map, type Observable, switchMap } from 'rxjs'
import { failureAsValue, getAssetByCategoryId, QelError, revudaClient } from '../../integration'
import {
  CategoryItemListAction,
  CategoryTreeGetAction,
  type RevudaAsset,
  RevudaCategoryItemByIdInFilter,
  type RevudaCategoryItemFilter,
  type RevudaCategoryTree,
  type RevudaFilterPager,
  type RevudaMeta,
  RevudaMetaFilter,
} from '../../service-client'
import { failOnErrorValue } from '../common/errorValues'
import { getMetasList } from '../metas/metas'
import { toCategoryId } from './toCategoryId'

export const getCategoryList = ({ filter, pager }: { filter?: RevudaCategoryItemFilter; pager?: RevudaFilterPager }) =>
  revudaClient().request(new CategoryItemListAction({ filter, pager })).pipe(failureAsValue())

/** `ids` are separated by commas. */
export const getCategoryByIds = (ids: string) =>
  getCategoryList({ filter: new RevudaCategoryItemByIdInFilter({ idIn: ids }) }).pipe(
    map(list => (list instanceof Error ? list : list.objects)),
  )

/** Undefined both for an unknown id and for a failed request. */
export const getCategoryById = (id: number | string) =>
  getCategoryByIds(String(id)).pipe(map(categories => (categories instanceof Error ? undefined : categories[0])))

/** Fails with the request's error, or because there is no such category. */
export const requireCategory = (id: number | string) =>
  getCategoryByIds(String(id)).pipe(
    failOnErrorValue(),
    map(([category]) => {
      if (!category) throw new QelError(`There is no category ${id}`)
      return category
    }),
  )

export interface CategoryTreeWithAsset extends RevudaCategoryTree {
  asset?: RevudaAsset
  /** The managed metas of the asset's struct, or of the account without an asset. Absent if they can't be listed. */
  metas?: RevudaMeta[]
}

/** What an editor of the category needs. */
export const getCategoryTreeWithAssetById = (id: number): Observable<CategoryTreeWithAsset | Error> =>
  defer(() => {
    const categoryItemId = toCategoryId(id)
    const tree = revudaClient().request(new CategoryTreeGetAction({ categoryItemId, filter: false }))
    return forkJoin([tree, getAssetByCategoryId(categoryItemId)])
  }).pipe(
    switchMap(([tree, asset]) =>
      getMetasList(new RevudaMetaFilter({ assetStructIdEqual: asset?.type })).pipe(
        map(list => Object.assign(tree, { asset, metas: list instanceof Error ? undefined : list.objects })),
      ),
    ),
    failureAsValue(),
  )
