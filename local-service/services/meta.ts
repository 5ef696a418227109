/*
 * Keeps the partner's metas, which asset structs refer to by id. Adding and updating share one
 * list of changeable fields. Deleting reaches beyond the metas, since the structs hold their ids
 * as text and have to be brought in line.
 */
import type { Meta } from '../partner/Partner'
import { findRecord, givenFields, invalid, newSystemName, refuseProtected } from '../partner/records'
import { toNames } from '../partner/translations'
import { idList } from '../server/params'
import { type CallOptions, forAdministrators } from '../server/ServiceActions'
import { UNPAGED, wireList, wireObject } from '../server/wireObject'

interface MetaFilter {
  idIn?: string
  assetStructIdEqual?: number
  dataTypeEqual?: string
  multipleValueEqual?: boolean
}

/**
 * All that an update may alter. The system name, data type and protection are taken by `add`
 * alone, and stay fixed afterwards.
 */
const CHANGEABLE = ['multilingualName', 'multipleValue', 'helpText', 'features', 'dynamicData'] as const

export const meta = forAdministrators({
  add: ({ meta: fields = {} }: { meta?: Partial<Meta> }, { partner, state, options }) => {
    const systemName = newSystemName(partner.metas, fields.systemName)
    if (!fields.dataType) throw invalid('The data type is missing')
    const given = givenFields(fields, [...CHANGEABLE, 'dataType', 'isProtected'])
    const added = { ...given, id: state.nextId(), systemName, tags: [] }
    partner.metas.set(added.id, added)
    return toMeta(added, options)
  },

  update: ({ id, meta: fields = {} }: { id?: number; meta?: Partial<Meta> }, { partner, options }) =>
    toMeta(Object.assign(findRecord(partner.metas, id, 'meta'), givenFields(fields, CHANGEABLE)), options),

  delete: ({ id }: { id?: number }, { partner }) => {
    const found = findRecord(partner.metas, id, 'meta')
    refuseProtected(found)
    // Unlike a struct that has assets, a meta in use can be deleted, so its id is first taken out
    // of every struct: "3,8,9" without 8 becomes "3,9". A leftover id would make a later struct
    // update fail if it sent the same list back.
    for (const struct of partner.structs.values())
      struct.metaIds = idList(struct.metaIds)
        .filter(id => id !== found.id)
        .join(',')
    return partner.metas.delete(found.id)
  },

  list: ({ filter = {} }: { filter?: MetaFilter }, { partner, options }) => {
    const { idIn, assetStructIdEqual, dataTypeEqual, multipleValueEqual } = filter
    // Looked up before filtering, so that an unknown struct is an error and not an empty list.
    const struct = assetStructIdEqual ? findRecord(partner.structs, assetStructIdEqual, 'struct') : undefined
    // Each filter passes everything when its value isn't given. The last one does so by comparing
    // a meta's `multipleValue` with itself; a meta without that field counts as false.
    const found = [...partner.metas.values()]
      .filter(({ id }) => !idIn || idList(idIn).includes(id))
      .filter(({ id }) => !struct || idList(struct.metaIds).includes(id))
      .filter(({ dataType }) => !dataTypeEqual || dataType === dataTypeEqual)
      .filter(({ multipleValue = false }) => multipleValue === (multipleValueEqual ?? multipleValue))
    return wireList('RevudaMetaListResponse', found, UNPAGED, meta => toMeta(meta, options))
  },
})

/**
 * The tags are taken out of the reply, and the id goes out as text although it is stored as the
 * key that `nextId` gave.
 */
const toMeta = ({ tags, ...meta }: Meta, { language }: CallOptions) =>
  wireObject('RevudaMeta', { ...meta, ...toNames(meta.multilingualName, language), id: String(meta.id) })
