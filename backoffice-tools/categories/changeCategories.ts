import { forkJoin, type Observable, switchMap } from 'rxjs'
import { failureAsValue, revudaClient } from '../../integration'
import {
  AssetDeleteAction,
  CategoryItemAddAction,
  CategoryItemDeleteAction,
  CategoryItemUpdateAction,
  CategoryTreeDuplicateAction,
  RevudaAssetReferenceType,
  RevudaCategoryItem,
} from '../../service-client'
import { allLanguagesClient } from '../common/allLanguagesClient'
import { switchMapUnlessError } from '../common/errorValues'
import { addChildCategoryToParent } from './addChildCategoryToParent'
import { assignAssetToCategory, type CategoryRecord } from './CategoryRecord'
import { requireCategory } from './readCategories'

/** Creates a category without a parent. */
export const createRootCategory = (category: CategoryRecord) =>
  allLanguagesClient()
    .request(new CategoryItemAddAction({ objectToAdd: new RevudaCategoryItem(assignAssetToCategory(category)) }))
    .pipe(failureAsValue())

/** Gives the updated parent. A failed creation is the value; a failed attachment fails. */
export const createChildCategory = ({ parentId, ...category }: CategoryRecord & { parentId: number }) =>
  createRootCategory(category).pipe(
    switchMapUnlessError(({ id }) => addChildCategoryToParent({ parentId, childId: id })),
  )

/**
 * An empty `dynamicData` clears the category's. With `attachToParent`, the category goes under the record's `parentId`,
 * the value is the updated parent, and an error fails the stream instead of being its value.
 */
export const updateCategory = (
  category: CategoryRecord,
  attachToParent = false,
): Observable<RevudaCategoryItem | Error> => {
  const objectToUpdate = new RevudaCategoryItem(category).allowEmptyObject('dynamicData')
  const updated = allLanguagesClient().request(new CategoryItemUpdateAction({ id: category.id, objectToUpdate }))
  if (!attachToParent) return updated.pipe(failureAsValue())
  return updated.pipe(
    switchMap(({ id }) => addChildCategoryToParent({ parentId: category.parentId ?? 0, childId: id })),
  )
}

/** Also deletes the asset that the category stands for. Fails if the category can't be read. */
export const deleteCategory = (id: number) =>
  requireCategory(id).pipe(
    switchMap(({ dynamicData }) => {
      const assetId = dynamicData?.assetId?.value
      const client = allLanguagesClient()
      const deletes: Observable<unknown>[] = [client.request(new CategoryItemDeleteAction({ id }))]
      if (assetId) {
        const assetReferenceType = RevudaAssetReferenceType.media
        deletes.push(client.request(new AssetDeleteAction({ id: Number(assetId), assetReferenceType })))
      }
      return forkJoin(deletes).pipe(failureAsValue())
    }),
  )

/** Copies a subtree within the account, and gives the copy. */
export const duplicateCategory = (name: string, categoryItemId: number) =>
  revudaClient().request(new CategoryTreeDuplicateAction({ categoryItemId, name })).pipe(failureAsValue())
