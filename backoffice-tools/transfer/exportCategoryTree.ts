import { defer, map, type Observable, switchMap } from 'rxjs'
import {
  CATEGORY_ID_SYSTEM_NAME,
  getAssetsByFilter,
  getCategoryTree,
  maskSecrets,
  normalizeCategoryMetas,
  QelError,
} from '../../integration'
import type { RevudaAsset, RevudaCategoryTree } from '../../service-client'
import { toCategoryId } from '../categories/toCategoryId'
import { switchMapUnlessError } from '../common/errorValues'
import { getCategoryStructsList } from '../structs/categoryStructs'

/** A category with its virtual asset. It can be kept as JSON until it is imported. */
export interface ExportTree extends RevudaCategoryTree {
  asset: RevudaAsset & { typeSystemName?: string }
  /** The system name of the asset's struct; absent for a struct that the tools don't manage. */
  typeSystemName?: string
  /** The parent's id in the source account; absent on the root. */
  oldParentId?: number
  children: ExportTree[]
}

/** Depth first, parents before their children. */
export const getCategoryIds = ({ id, children }: RevudaCategoryTree): number[] => [
  toCategoryId(id),
  ...children.flatMap(getCategoryIds),
]

const categoryIdOf = ({ metas }: RevudaAsset) => Number(normalizeCategoryMetas(metas)[CATEGORY_ID_SYSTEM_NAME])

/** Adds the export's fields to the tree's own nodes. Throws if a category has no virtual asset. */
export const assignAssetsToCategories = (
  node: RevudaCategoryTree,
  assets: readonly RevudaAsset[],
  structNames: ReadonlyMap<number | undefined, string | undefined>,
  parent?: RevudaCategoryTree,
): ExportTree => {
  const asset = assets.find(asset => categoryIdOf(asset) === node.id)
  if (!asset) {
    const error = new QelError(`The category ${node.id} has no virtual asset`)
    console.error(maskSecrets(node), error)
    throw error
  }
  const typeSystemName = structNames.get(asset.type)
  if (parent) {
    Object.assign(node, { oldParentId: parent.id })
    Object.assign(asset, { typeSystemName })
  }
  const children = node.children.map(child => assignAssetsToCategories(child, assets, structNames, node))
  return Object.assign(node, { asset, typeSystemName, children })
}

const withVirtualAssets = (tree: RevudaCategoryTree) => {
  const ids = getCategoryIds(tree)
  const wSql = `(and (or ${ids.map(id => `${CATEGORY_ID_SYSTEM_NAME} = '${id}' `).join('')})(or ))`
  return getAssetsByFilter({ wSql }, { pageSize: ids.length, pageIndex: 1 }).pipe(
    switchMap(({ objects: assets }) =>
      getCategoryStructsList({ idIn: assets.map(({ type }) => type).join(',') }).pipe(
        map(({ objects }) => new Map(objects.map(({ id, systemName }) => [id, systemName]))),
        map(structNames => assignAssetsToCategories(tree, assets, structNames)),
      ),
    ),
  )
}

/**
 * The tree below a category or, without an id, the tree of the configured device family. A failed read of the tree is
 * the value; every other error fails the stream.
 */
export const exportCategoryTree = (rootId?: number): Observable<ExportTree | Error> =>
  defer(() => getCategoryTree(rootId ? toCategoryId(rootId) : undefined)).pipe(switchMapUnlessError(withVirtualAssets))
