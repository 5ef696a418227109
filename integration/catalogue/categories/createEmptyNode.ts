import { type CategoryNode, toNodeProperties } from './CategoryNode'
import type { MergedCategory } from './MergedCategory'

/** A category that has nothing but the given fields. */
export const createCategory = (fields: Partial<MergedCategory> = {}): MergedCategory => ({
  id: 0,
  referenceId: '',
  multilingualName: [],
  images: [],
  metas: {},
  tags: {},
  originTags: {},
  channels: [],
  unifiedChannels: [],
  children: [],
  ...fields,
})

/** A node outside the category tree: it inherits nothing, and what `fields` leave open has its default. */
export const createEmptyNode = (fields?: Partial<MergedCategory>): CategoryNode => ({
  ...toNodeProperties(createCategory(fields)),
  aggregatedWSQL: '',
  uiDesignElements: {},
  children: [],
})
