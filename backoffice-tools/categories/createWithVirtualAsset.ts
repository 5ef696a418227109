import { defer, map, type Observable, switchMap } from 'rxjs'
import { CATEGORY_ID_SYSTEM_NAME, failureAsValue, maskSecrets } from '../../integration'
import { AssetUpdateAction, CategoryItemAddAction, RevudaAsset, RevudaCategoryItem } from '../../service-client'
import { type AssetRecord, toActiveAsset } from '../assets/assets'
import { allLanguagesClient } from '../common/allLanguagesClient'
import { switchMapUnlessError } from '../common/errorValues'
import { resultOf } from '../common/resultOf'
import { addChildCategoryToParent } from './addChildCategoryToParent'
import type { CategoryRecord } from './CategoryRecord'

export interface MultiCategoryItem {
  category: CategoryRecord
  /** The fields of the category's virtual asset. */
  assetMetadata: AssetRecord
}

export interface CreatedCategory {
  asset: RevudaAsset
  category: RevudaCategoryItem
}

/** Removes from the record what the service sets itself: the struct, and the link to the category. */
export const toVirtualAsset = (record: AssetRecord) => {
  delete record.type
  delete record.metas?.[CATEGORY_ID_SYSTEM_NAME]
  return toActiveAsset(record)
}

const toAddAction = (category: CategoryRecord) =>
  new CategoryItemAddAction({ objectToAdd: new RevudaCategoryItem(category) })

/** Creates a category and writes its virtual asset. A refused call has its error in the multi response. */
export const createCategoryV2 = (category: CategoryRecord, asset: AssetRecord) =>
  // The client sends a multi request as soon as it is built.
  defer(() => {
    const update = new AssetUpdateAction({ asset: toVirtualAsset(asset) }).setDependency(['id', 0, 'virtualAssetId'])
    return allLanguagesClient().multiRequest([toAddAction(category), update])
  }).pipe(failureAsValue())

/** Creates a category with its settings under a parent, and gives the category. */
export const createTreeItem = (
  category: CategoryRecord,
  parentId: number,
  { tags, metas }: Pick<AssetRecord, 'tags' | 'metas'>,
) =>
  createCategoryV2(category, new RevudaAsset({ tags: tags ?? {}, metas: metas ?? {} })).pipe(
    switchMapUnlessError(responses => {
      if (responses.hasErrors()) throw responses.getFirstError()
      const created = resultOf(responses[0], RevudaCategoryItem)
      return addChildCategoryToParent({ parentId, childId: created.id }).pipe(map(() => created))
    }),
    failureAsValue(),
  )

/**
 * Creates many categories and writes their virtual assets, in two multi requests. Fails if any call is refused, and
 * undoes nothing: `onCreated` tells the caller which categories exist.
 */
export const createMultiCategoryV2 = (
  items: readonly MultiCategoryItem[],
  onCreated?: (category: RevudaCategoryItem) => void,
): Observable<CreatedCategory[]> =>
  defer(() => allLanguagesClient().multiRequest(items.map(({ category }) => toAddAction(category)))).pipe(
    switchMap(additions => {
      for (const [index, { result, error }] of additions.entries()) {
        if (error) console.warn(`Request ID ${index} have ERROR --> \n`, maskSecrets(error))
        if (result instanceof RevudaCategoryItem) onCreated?.(result)
      }
      const categories = additions.map(addition => resultOf(addition, RevudaCategoryItem))
      const updates = items.map(
        ({ assetMetadata }, index) =>
          new AssetUpdateAction({ id: categories[index]?.virtualAssetId, asset: toVirtualAsset(assetMetadata) }),
      )
      return allLanguagesClient()
        .multiRequest(updates)
        .pipe(
          map(written =>
            categories.map((category, index) => ({ asset: resultOf(written[index], RevudaAsset), category })),
          ),
        )
    }),
  )
