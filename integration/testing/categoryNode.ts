import type { CategoryMetas, CategoryTags } from '../catalogue/categories/CategoryMetadata'
import { type CategoryNode, toNodeProperties } from '../catalogue/categories/CategoryNode'

/** A node of the category tree as the operator would configure it, filled by collection 3. */
export const categoryNode = (
  metas: CategoryMetas = {},
  tags: CategoryTags = {},
  overrides: Partial<CategoryNode> = {},
): CategoryNode => ({
  ...toNodeProperties({
    id: 7,
    referenceId: '7',
    name: 'Rail',
    multilingualName: [],
    images: [],
    metas: { ...metas },
    tags: { ...tags },
    originTags: {},
    channels: [3],
    unifiedChannels: [],
    children: [],
  }),
  aggregatedWSQL: '',
  uiDesignElements: {},
  children: [],
  ...overrides,
})
