/*
 * Lists the values of a tag and lets an administrator add new ones. A listing merges the values
 * stored with the partner's meta and those found on the catalogue's assets, then filters and sorts
 * them.
 */
import { findRecord, invalid } from '../partner/records'
import { type Translation, textIn } from '../partner/translations'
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
  list: ({ filter = {}, pager }: { filter?: TagFilter; pager?: Pager }, { catalogue, partner }) => {
    const type = Number(filter.typeEqual)
    // Type 101 is the first tag name and 103 the third. Any other number finds no name, and the
    // catalogue is then not searched.
    const name = CatalogueIndex.of(catalogue).tagNames[type - FIRST_TYPE]
    // The Set drops duplicates and is a copy, so values added from assets don't get into the
    // meta's own list.
    const values = new Set(partner.metas.get(type)?.tags)
    for (const { tags } of name ? catalogue.assets.values() : [])
      for (const { value } of (tags[name as string]?.objects ?? []) as { value: string }[]) values.add(value)
    // The exact filter respects case, while the prefix filter ignores it.
    const found = [...values]
      .filter(value => !filter.tagEqual || value === filter.tagEqual)
      .filter(value => value.toLowerCase().startsWith(filter.tagStartsWith?.toLowerCase() ?? ''))
      .sort()
    return wireList('RevudaTagListResponse', found, pager, value => wireObject('RevudaTag', { type, tag: value }))
  },

  add: {
    admin: ({ tag }: { tag?: { type?: number; multilingualTag?: Translation[] } }, { partner, state }) => {
      const { id: type, systemName, tags } = findRecord(partner.metas, tag?.type, 'meta')
      const value = textIn(tag?.multilingualTag)
      // An empty text and an existing value are both refused; "drama" still counts as new beside
      // "Drama".
      if (!value || tags.includes(value)) throw invalid(`"${value}" is no new value of the meta "${systemName}"`)
      tags.push(value)
      return wireObject('RevudaTag', { id: state.nextId(), type, tag: value, multilingualTag: tag?.multilingualTag })
    },
  },
}
