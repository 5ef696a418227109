/*
 * Keeps a partner's category tree, and the virtual asset that belongs to each category. The tree
 * is stored downwards only, as childrenIds, and a parent is found by searching. Lists of children
 * from a request pass through checkChildren, which keeps a category under one parent at most and
 * rules out cycles; the recursive walks up and down end only because of that. Categories are
 * changed in place, while assets are replaced through saveAsset.
 */
import { toMetas } from '../catalogue/wireValues'
import { idList } from '../server/params'
import type { SessionContext } from '../server/ServiceActions'
import { changeAsset, createAsset } from './assets'
import type { CategoryItem, Partner } from './Partner'
import { findRecord, givenFields, invalid } from './records'

/** A category as a request writes it. */
export interface CategoryFields extends Partial<Omit<CategoryItem, 'childrenIds'>> {
  /** Separated by commas. */
  childrenIds?: string
}

type Context = Pick<SessionContext, 'partner' | 'state' | 'now'>

export const findCategory = ({ categories }: Partner, id: unknown) => findRecord(categories, id, 'category', '4064')

export const parentOf = ({ categories }: Partner, id: number) =>
  [...categories.values()].find(({ childrenIds }) => childrenIds.includes(id))

/** From the parent up to the root. */
export const ancestorsOf = (partner: Partner, id: number): CategoryItem[] => {
  const parent = parentOf(partner, id)
  return parent ? [parent, ...ancestorsOf(partner, parent.id)] : []
}

/** The main struct, or one of the extended types of the partner's configuration. */
const findStruct = ({ virtualAssetInfos, structs }: Partner, type: string | undefined) => {
  // Without an entry for categories, Number(undefined) is NaN, which matches no struct, so the
  // request is refused below.
  const info = virtualAssetInfos.find(info => info.type === 'Category')
  const main = structs.get(Number(info?.assetStructId))
  if (!main) throw invalid('The account has no configuration for the virtual assets of categories')
  const struct = !type || type === main.systemName ? main : structs.get(Number(info?.extendedTypes?.[type]?.value))
  if (!struct) throw invalid(`"${type}" is no category type of this account`)
  return struct
}

/** Refuses what would make the tree no tree. */
const checkChildren = (partner: Partner, parentId: number, ids: number[]) => {
  // The parent itself counts, too. With 1 above 2 above 3, giving 3 the child 1 checks against [3,
  // 2, 1] and is refused.
  const above = [parentId, ...ancestorsOf(partner, parentId).map(({ id }) => id)]
  for (const id of ids) {
    findCategory(partner, id)
    if (above.includes(id)) throw invalid(`The category ${id} can't be its own descendant`)
    // A root passes, and so does a category that is already a child of this parent.
    if ((parentOf(partner, id)?.id ?? parentId) !== parentId) throw invalid(`The category ${id} has another parent`)
  }
  // Duplicates go and the order stays: 5, 7, 5 becomes 5, 7.
  return [...new Set(ids)]
}

export const changeCategory = (category: CategoryItem, fields: CategoryFields, partner: Partner) => {
  // This step can throw, so it comes before all assignments: a refused request leaves the category
  // as it was. The given list replaces the old one, and children missing from it become roots.
  if (fields.childrenIds !== undefined)
    category.childrenIds = checkChildren(partner, category.id, idList(fields.childrenIds))
  category.multilingualName = fields.multilingualName ?? category.multilingualName
  category.isActive = fields.isActive ?? category.isActive
  return Object.assign(
    category,
    givenFields(fields, ['referenceId', 'startDateInSeconds', 'endDateInSeconds', 'unifiedChannels', 'dynamicData']),
  )
}

/** Creates its virtual asset, too. */
export const addCategory = (fields: CategoryFields, { partner, state, now }: Context) => {
  const { multilingualName } = fields
  if (!multilingualName?.length) throw invalid('The name of the category is missing')
  const struct = findStruct(partner, fields.type)
  const [id, virtualAssetId] = [state.nextId(), state.nextId()]
  // The new category isn't in the map yet, so it can't name itself as a child, and only roots can
  // become its children. Nothing is stored until these checks have passed.
  const category = changeCategory(
    { id, virtualAssetId, multilingualName, type: struct.systemName, childrenIds: [], isActive: true, images: [] },
    fields,
    partner,
  )
  partner.categories.set(id, category)
  const metas = toMetas({ CategoryId: id })
  partner.saveAsset(changeAsset(createAsset(virtualAssetId, struct.id, now), { multilingualName, metas }, now))
  return category
}

/** Its children become roots. */
export const deleteCategory = ({ id, virtualAssetId }: CategoryItem, partner: Partner) => {
  // The parent must forget the id. Otherwise copying the parent later would fail in findCategory.
  const parent = parentOf(partner, id)
  if (parent) parent.childrenIds = parent.childrenIds.filter(childId => childId !== id)
  partner.categories.delete(id)
  partner.deleteAsset(virtualAssetId)
}

/** A copy with all descendants, and without a parent. */
export const copyCategory = (source: CategoryItem, context: Context): CategoryItem => {
  const { partner, state } = context
  const [id, virtualAssetId] = [state.nextId(), state.nextId()]
  // The descendants are copied and stored first, as the copy needs their new ids. The spread is
  // shallow: names and other nested values stay shared with the source, so replace them rather
  // than change them in place.
  const copy = {
    ...source,
    id,
    virtualAssetId,
    images: source.images.map(image => ({ ...image, id: state.nextId() })),
    childrenIds: source.childrenIds.map(childId => copyCategory(findCategory(partner, childId), context).id),
  }
  partner.categories.set(id, copy)
  const asset = partner.assets.get(source.virtualAssetId)
  if (asset) {
    // CategoryId comes last to override the source's id, so that the new asset points to the copy.
    const metas = { ...asset.metas, ...toMetas({ CategoryId: id }) }
    partner.saveAsset({ ...asset, id: virtualAssetId, externalId: `category-${id}`, metas })
  }
  return copy
}
