import { defer, map, type Observable, of, switchMap, timer } from 'rxjs'
import { failureAsValue, getAssetByCategoryId, QelError } from '../../integration'
import type { RevudaAsset, RevudaCategoryItem } from '../../service-client'
import { type AssetRecord, updateAsset } from '../assets/assets'
import { addChildCategoryToParent } from '../categories/addChildCategoryToParent'
import { createRootCategory } from '../categories/changeCategories'
import { type CreatedCategory, toVirtualAsset } from '../categories/createWithVirtualAsset'
import { toCategoryId } from '../categories/toCategoryId'
import { switchMapUnlessError } from '../common/errorValues'
import { DEFAULT_LANGUAGE } from '../common/stringToTranslationToken'
import { addImagesToCategory } from './addImagesToCategory'
import { type ImportItem, type ImportNode, type ImportOptions, toImportItem } from './ImportNode'
import { PendingCategories } from './PendingCategories'
import { IMPORT_PAUSE_MS, retryAfterPause } from './retryAfterPause'

/** Gives the updated parent, the category if it stays a root, or the error. */
export type NodeOperation = Observable<RevudaCategoryItem | CreatedCategory | Error>

/** From a source id to the id of its copy. It outlives an import, so a subtree can follow its parent later. */
const newIds = new Map<number | undefined, number | undefined>()

/** The search finds a new asset only after a while. A category whose asset never turns up is deleted. */
const waitForVirtualAsset = ({ id, name }: RevudaCategoryItem) => {
  const pending = new PendingCategories()
  pending.add(id)
  return defer(() => getAssetByCategoryId(toCategoryId(id))).pipe(
    map(asset => {
      if (!asset) throw new QelError(`The category ${id} has no virtual asset`)
      return asset
    }),
    retryAfterPause(name),
    pending.deleteOnFailure(),
  )
}

const writeSettings = (asset: RevudaAsset, { metas, tags }: AssetRecord) =>
  updateAsset(asset.id, toVirtualAsset({ ...asset, externalId: undefined, metas, tags }))

/** A failed image is logged and doesn't stop the rest. */
export const createCategoryAndAsset = ({ category, assetMetadata, images }: ImportItem) =>
  createRootCategory(category).pipe(
    switchMapUnlessError(created =>
      timer(IMPORT_PAUSE_MS).pipe(
        switchMap(() => addImagesToCategory(created.id, images)),
        switchMap(() => waitForVirtualAsset(created)),
        switchMap(asset => writeSettings(asset, assetMetadata)),
        map((asset): CreatedCategory | Error => (asset instanceof Error ? asset : { asset, category: created })),
      ),
    ),
  )

const attachNode = ({ id, oldParentId }: ImportNode, created: CreatedCategory): NodeOperation => {
  newIds.set(id, created.category.id)
  const parentId = oldParentId && newIds.get(oldParentId)
  if (!parentId) return of(created)
  console.info(`update parent -> ${parentId}`)
  return addChildCategoryToParent({ parentId, childId: created.category.id })
}

export const doImport = (node: ImportNode, options: ImportOptions) =>
  defer(() => {
    // If this copy fails, the children must not go to the copy of an earlier import.
    newIds.delete(node.id)
    return createCategoryAndAsset(toImportItem(node, options))
  }).pipe(
    switchMapUnlessError(created => attachNode(node, created)),
    failureAsValue(),
  )

/** The children of a node are left out unless it has a list of images; an empty one will do. */
const nodesBelow = ({ children = [], images }: ImportNode): ImportNode[] =>
  images ? children.flatMap(child => [child, ...nodesBelow(child)]) : []

/**
 * The older import: one operation per category, two seconds each, without `isActive` and `referenceId`. Prefer
 * `importTreeV2`, whose arguments it shares.
 */
export const importTree = (
  tree: ImportNode,
  operations: NodeOperation[] = [],
  language = DEFAULT_LANGUAGE,
  withChannels = false,
  withImages = false,
  withDynamicData = false,
) => {
  const options = { language, withChannels, withImages, withDynamicData }
  const nodes = operations.length ? nodesBelow(tree) : [tree, ...nodesBelow(tree)]
  operations.push(...nodes.map(node => doImport(node, options)))
  return operations
}
