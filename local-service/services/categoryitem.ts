/*
 * Lets administrators list and change the partner's categories. Writing is left to the functions
 * of `partner/categories`; what happens here is the choice of categories for a list and the shape
 * of the reply. A category holds the ids of its children, and its parent is worked out with
 * `parentOf` for each reply.
 */
import {
  addCategory,
  ancestorsOf,
  type CategoryFields,
  changeCategory,
  deleteCategory,
  findCategory,
  parentOf,
} from '../partner/categories'
import type { CategoryItem } from '../partner/Partner'
import { toNames } from '../partner/translations'
import { searchAssets } from '../query/searchAssets'
import { idList } from '../server/params'
import { forAdministrators, type SessionContext } from '../server/ServiceActions'
import { type Pager, wireList, wireObject } from '../server/wireObject'
import { toSearchContext } from './searchContext'

/**
 * The fields don't all combine: `idIn` wins over `id`, and either of them makes the remaining ones
 * irrelevant. Only `rootOnly`, `typeEqual` and `wSql` work together.
 */
interface CategoryFilter {
  idIn?: string
  /** Lists this category's ancestors. */
  id?: number
  rootOnly?: boolean
  typeEqual?: string
  /** Is put to the virtual assets. */
  wSql?: string
}

export const categoryitem = forAdministrators({
  add: ({ objectToAdd = {} }: { objectToAdd?: CategoryFields }, context) =>
    toCategoryItem(addCategory(objectToAdd, context), context),

  update: ({ id, objectToUpdate = {} }: { id?: number; objectToUpdate?: CategoryFields }, context) =>
    toCategoryItem(changeCategory(findCategory(context.partner, id), objectToUpdate, context.partner), context),

  delete: ({ id }: { id?: number }, { partner }) => deleteCategory(findCategory(partner, id), partner),

  list: ({ filter = {}, pager }: { filter?: CategoryFilter; pager?: Pager }, context) =>
    wireList('RevudaCategoryItemListResponse', findCategories(filter, context), pager, item =>
      toCategoryItem(item, context),
    ),
})

const findCategories = ({ idIn, id, rootOnly, typeEqual, wSql }: CategoryFilter, context: SessionContext) => {
  const { partner } = context
  // Keeps the order of the ids in the call and skips unknown ones, whereas an unknown `id` on the
  // next path is an error.
  if (idIn !== undefined) return idList(idIn).flatMap(id => partner.categories.get(id) ?? [])
  if (id !== undefined) return ancestorsOf(partner, findCategory(partner, id).id)
  // Runs once, before the categories are filtered. A category passes if its `virtualAssetId` is
  // among the assets found, so one without a virtual asset never matches a `wSql`. Without a
  // `wSql` this value is falsy, and the last filter below lets everything through.
  const assets = wSql && searchAssets({ wsql: [wSql], among: [...partner.assets.values()] }, toSearchContext(context))
  return [...partner.categories.values()]
    .filter(({ id }) => !rootOnly || !parentOf(partner, id))
    .filter(({ type }) => !typeEqual || type === typeEqual)
    .filter(({ virtualAssetId }) => !assets || assets.some(({ id }) => id === virtualAssetId))
}

/**
 * Images are taken out and don't appear in this reply; the category tree is where they are shown.
 * Child ids go out as text such as "4,9", and a root has no `parentId`.
 */
const toCategoryItem = ({ images, ...category }: CategoryItem, { partner, options }: SessionContext) =>
  wireObject('RevudaCategoryItem', {
    ...category,
    ...toNames(category.multilingualName, options.language),
    parentId: parentOf(partner, category.id)?.id,
    childrenIds: category.childrenIds.join(','),
    unifiedChannels: category.unifiedChannels?.map(({ id, type }) => wireObject('RevudaUnifiedChannel', { id, type })),
  })
