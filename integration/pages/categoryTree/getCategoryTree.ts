import { from, type Observable, of, switchMap, throwError } from 'rxjs'
import type { RevudaCategoryTree } from '../../../service-client'
import { CategoryTreeGetAction, CategoryTreeGetByVersionAction } from '../../../service-client/actions/categorytree'
import { getAssetsByCategoryIds } from '../../catalogue/assets/getAssetsByCategoryIds'
import { type MergedCategory, setUidaToCategoryTree } from '../../catalogue/categories/MergedCategory'
import { zoneDecoratorFn } from '../../foundation/client/debugNetwork'
import { failureAsValue } from '../../foundation/client/failureAsValue'
import { revudaClient } from '../../foundation/client/revudaClient'
import { QeLDms } from '../../foundation/dms/QeLDms'
import { QelError } from '../../foundation/errors/QelError'

/** By the root's id, by a version, or else the operator's tree for this kind of device. */
const requestTree = (categoryItemId?: number, versionId?: number) =>
  revudaClient().request(
    categoryItemId
      ? new CategoryTreeGetAction({ categoryItemId })
      : new CategoryTreeGetByVersionAction(versionId ? { versionId } : { deviceFamilyId: QeLDms?.deviceFamilyId }),
  )

/** Never fails: an error is the stream's value. */
export const getCategoryTree = (categoryItemId?: number, versionId?: number): Observable<RevudaCategoryTree | Error> =>
  requestTree(categoryItemId, versionId).pipe(failureAsValue())

/** Ids of the items and their descendants. Inactive items are skipped with their subtrees. */
export const categoryItemsIdList = (items: readonly RevudaCategoryTree[], onlyActive = true): number[] =>
  items.flatMap(({ id, isActive, children = [] }) => {
    if (onlyActive && isActive !== true) return []
    return [...(id ? [Number(id)] : []), ...categoryItemsIdList(children, onlyActive)]
  })

const loadFullTree = (
  categoryItemId?: number,
  pageSize?: number,
  previousTreeId?: number,
  onlyActive = true,
): Observable<MergedCategory | undefined> =>
  requestTree(categoryItemId).pipe(
    switchMap(tree => {
      if (previousTreeId && tree.id === previousTreeId) return of(undefined)
      const ids = categoryItemsIdList([tree], onlyActive)
      const assets = ids.length ? getAssetsByCategoryIds(ids, pageSize || ids.length) : of(undefined)
      return assets.pipe(
        switchMap(list => {
          if (!list) return throwError(() => new QelError('The category tree has no virtual assets'))
          return from(setUidaToCategoryTree([tree], list.objects))
        }),
      )
    }),
  )

/**
 * The whole tree merged with its virtual assets, as one root node. Emits an empty value when the tree is the one
 * that the caller has, and nothing when the root itself is denied to the device's brand.
 */
export const getFullCategoryTree = zoneDecoratorFn(id => `getFullCategoryTree-${id ?? ''}`, loadFullTree)
