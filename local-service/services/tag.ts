import { CatalogueIndex } from '../query/CatalogueIndex'
import type { ServiceActions } from '../server/ServiceActions'
import { type Pager, wireList, wireObject } from '../server/wireObject'

interface TagFilter {
  /** The id of the tag's meta. */
  typeEqual?: number
  tagEqual?: string
  tagStartsWith?: string
}

/** Tag metas get their ids in alphabetical order. */
const FIRST_TYPE = 101

export const tag: ServiceActions = {
  list: ({ filter = {}, pager }: { filter?: TagFilter; pager?: Pager }, { catalogue }) => {
    const type = Number(filter.typeEqual)
    const name = CatalogueIndex.of(catalogue).tagNames[type - FIRST_TYPE]
    const values = new Set<string>()
    for (const { tags } of name ? catalogue.assets.values() : [])
      for (const { value } of (tags[name as string]?.objects ?? []) as { value: string }[]) values.add(value)
    const found = [...values]
      .filter(value => !filter.tagEqual || value === filter.tagEqual)
      .filter(value => value.toLowerCase().startsWith(filter.tagStartsWith?.toLowerCase() ?? ''))
      .sort()
    return wireList('RevudaTagListResponse', found, pager, value => wireObject('RevudaTag', { type, tag: value }))
  },
}
