import type { CategoryNode } from '../catalogue/categories/CategoryNode'
import type { MergedCategory } from '../catalogue/categories/MergedCategory'
import { assertPresence } from '../foundation/errors/assertPresence'
import { getFilteredCategoryTree } from '../pages/categoryTree/getFilteredCategoryTree'

let lastId = 0

/** A category for tests. `kind` is its structure and presentation type, as in "page/container". */
export const category = (kind: string, fields: Partial<MergedCategory> = {}): MergedCategory => {
  const [structure = '', presentation = ''] = kind.split('/')
  return {
    id: ++lastId,
    name: kind,
    referenceId: '',
    multilingualName: [],
    images: [],
    channels: [],
    unifiedChannels: [],
    originTags: {},
    children: [],
    metas: {},
    ...fields,
    tags: { UIDA_structure_type: structure, UIDA_presentation_type: presentation, ...fields.tags },
  }
}

export const toNode = (merged: MergedCategory): CategoryNode =>
  assertPresence(getFilteredCategoryTree({ categoryTree: [merged] })[0])
