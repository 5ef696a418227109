import { defer, map, type Observable, of, switchMap, tap } from 'rxjs'
import type { RevudaCategoryItem } from '../../service-client'
import { addChildCategoryToParent } from '../categories/addChildCategoryToParent'
import { type CreatedCategory, createMultiCategoryV2 } from '../categories/createWithVirtualAsset'
import { joinAll } from '../common/joinAll'
import { DEFAULT_LANGUAGE } from '../common/stringToTranslationToken'
import { addImagesToCategory } from './addImagesToCategory'
import { type ImportItem, type ImportNode, type ImportOptions, toImportItem } from './ImportNode'
import { PendingCategories } from './PendingCategories'
import { retryAfterPause } from './retryAfterPause'

/** Gives the updated parent or, for categories that stay roots, the categories. */
export type BatchOperation = Observable<RevudaCategoryItem | CreatedCategory[]>

/** From a source id to the id of its copy. It outlives an import, so a subtree can follow its parent later. */
const newIds = new Map<number | undefined, number | undefined>()

/** A failed image is logged and doesn't fail the categories. */
export const createMultiCategoryAndAsset = (
  items: readonly ImportItem[],
  onCreated?: (category: RevudaCategoryItem) => void,
) =>
  createMultiCategoryV2(items, onCreated).pipe(
    switchMap(created =>
      joinAll(created.map(({ category }, index) => addImagesToCategory(category.id, items[index]?.images))).pipe(
        map(() => created),
      ),
    ),
  )

const toBatchItem = (node: ImportNode, options: ImportOptions): ImportItem => {
  const item = toImportItem(node, options)
  return { ...item, category: { ...item.category, isActive: node.isActive, referenceId: node.referenceId } }
}

const attachBatch = (nodes: readonly ImportNode[], created: CreatedCategory[]): BatchOperation => {
  const rememberIds = () => {
    for (const [index, { id }] of nodes.entries()) newIds.set(id, created[index]?.category.id)
  }
  const oldParentId = nodes[0]?.oldParentId
  const parentId = oldParentId && newIds.get(oldParentId)
  const childrenIds = created.flatMap(({ category }) => category.id ?? [])
  const attached: BatchOperation = parentId ? addChildCategoryToParent({ parentId, childrenIds }) : of(created)
  // Only once they are attached: the categories of a failed try are deleted.
  return attached.pipe(tap(rememberIds))
}

/** Copies the children of one parent. A failed try deletes what it has created. */
export const doMultiImport = (nodes: readonly ImportNode[], options: ImportOptions): BatchOperation =>
  defer(() => {
    const pending = new PendingCategories()
    // If this batch fails, none of its children may go to the copies of an earlier import.
    for (const { id } of nodes) newIds.delete(id)
    // A try creates nothing while categories of an earlier one are left.
    return pending.deleteAll().pipe(
      map(() => nodes.map(node => toBatchItem(node, options))),
      switchMap(items => createMultiCategoryAndAsset(items, ({ id }) => pending.add(id))),
      switchMap(created => attachBatch(nodes, created)),
      pending.deleteOnFailure(),
      retryAfterPause(),
    )
  })

const batchesBelow = ({ children }: ImportNode): (readonly ImportNode[])[] =>
  children?.length ? [children, ...children.flatMap(batchesBelow)] : []

/**
 * Sends nothing: it appends one operation per parent to `operations`, after one for the root if the list is empty. Run
 * them one after another, in order.
 */
export const importTreeV2 = (
  tree: ImportNode,
  operations: BatchOperation[] = [],
  language = DEFAULT_LANGUAGE,
  withChannels = false,
  withImages = false,
  withDynamicData = false,
) => {
  const options = { language, withChannels, withImages, withDynamicData }
  const batches = operations.length ? batchesBelow(tree) : [[tree], ...batchesBelow(tree)]
  operations.push(...batches.map(nodes => doMultiImport(nodes, options)))
  return operations
}
