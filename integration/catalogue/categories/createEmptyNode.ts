import { type CategoryNode, toNodeProperties } from './CategoryNode'

/** A node with every property at its default, for a store that is built outside the category tree. */
export const createEmptyNode = (): CategoryNode => ({
  ...toNodeProperties({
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
  }),
  aggregatedWSQL: '',
  uiDesignElements: {},
  children: [],
})
