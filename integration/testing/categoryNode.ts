import type { CategoryMetas, CategoryTags } from '../catalogue/categories/CategoryMetadata'
import type { CategoryNode } from '../catalogue/categories/CategoryNode'
import { createCategory, createEmptyNode } from '../catalogue/categories/createEmptyNode'
import type { MergedCategory } from '../catalogue/categories/MergedCategory'
import { assertPresence } from '../foundation/errors/assertPresence'
import { getFilteredCategoryTree } from '../pages/categoryTree/getFilteredCategoryTree'

let lastId = 0

/** A category for a test's tree. `kind` is its structure and presentation type, as in "page/container". */
export const category = (kind: string, fields: Partial<MergedCategory> = {}) => {
  const [structure = '', presentation = ''] = kind.split('/')
  const tags = { UIDA_structure_type: structure, UIDA_presentation_type: presentation, ...fields.tags }
  return createCategory({ id: ++lastId, name: kind, ...fields, tags })
}

/** The node of a category and of all below it, with inherited filters and design. */
export const toNode = (merged: MergedCategory): CategoryNode =>
  assertPresence(getFilteredCategoryTree({ categoryTree: [merged] })[0])

/** A single node without a tree around it, filled by collection 3. */
export const categoryNode = (
  metas: CategoryMetas = {},
  tags: CategoryTags = {},
  overrides: Partial<CategoryNode> = {},
): CategoryNode => ({
  ...createEmptyNode({ id: 7, name: 'Rail', metas: { ...metas }, tags: { ...tags }, channels: [3] }),
  ...overrides,
})
