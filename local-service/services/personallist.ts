/*
 * Keeps saved searches on the signed-in user: entries are added, removed by id and listed by type.
 * New entries go to the end of the user's array, and list relies on that order for sorting by
 * date.
 */
import { parseQuery } from '../query/parseQuery'
import { idList } from '../server/params'
import type { ServiceActions } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { type Pager, wireList, wireObject } from '../server/wireObject'
import type { PersonalListEntry } from '../state/DemoState'

export const personallist: ServiceActions = {
  add: ({ personalList = {} }: { personalList?: Partial<PersonalListEntry> }, { user, state, now }) => {
    const { name = '', wsql = '', partnerListType } = personalList
    // Searches embed this query in a larger one, so it must parse on its own.
    parseQuery(wsql)
    const entry = { id: state.nextId(), name, wsql, partnerListType: Number(partnerListType), createDate: now }
    user.personalLists.push(entry)
    return toObject(entry)
  },

  delete: ({ personalListId }: { personalListId?: number }, { user }) => {
    // The id may arrive as text; Number makes "12" match entry 12.
    const index = user.personalLists.findIndex(({ id }) => id === Number(personalListId))
    if (index < 0) throw new ServiceError('4042', `There is no personal list entry ${personalListId}`)
    user.personalLists.splice(index, 1)
  },

  list: (
    { filter = {}, pager }: { filter?: { partnerListTypeIn?: string; orderBy?: string }; pager?: Pager },
    { user },
  ) => {
    const types = idList(filter.partnerListTypeIn)
    // No types in the filter means entries of every type.
    const entries = user.personalLists.filter(({ partnerListType }) => !types.length || types.includes(partnerListType))
    // Entries lie oldest first, so reversing gives newest first. The filter above has made a new
    // array, so the user's own order stays.
    if (filter.orderBy === 'CREATE_DATE_DESC') entries.reverse()
    return wireList('RevudaPersonalListListResponse', entries, pager, toObject)
  },
}

const toObject = (entry: PersonalListEntry) => wireObject('RevudaPersonalList', { ...entry })
