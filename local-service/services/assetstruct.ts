/*
 * Keeps the partner's asset structs, the types that assets are made from, each with its meta ids
 * as comma-separated text. Adding and updating both read their fields through `readChanges`, so an
 * unknown meta is refused in either. Replies go through `toStruct`, which adds the names for the
 * caller's language.
 */
import type { Partner, Struct } from '../partner/Partner'
import { findRecord, givenFields, invalid, newSystemName, refuseProtected } from '../partner/records'
import { toNames } from '../partner/translations'
import { idList } from '../server/params'
import { type CallOptions, forAdministrators } from '../server/ServiceActions'
import { UNPAGED, wireList, wireObject } from '../server/wireObject'

export const assetstruct = forAdministrators({
  add: ({ assetStruct: fields = {} }: { assetStruct?: Partial<Struct> }, { partner, state, options }) => {
    const systemName = newSystemName(partner.structs, fields.systemName)
    // `readChanges` is evaluated before `nextId`, so a refused meta uses up no id. The system name
    // and the protection are set here alone: `readChanges` doesn't pick them, so an update can't
    // alter them.
    const added = { ...readChanges(fields, partner), id: state.nextId(), systemName, isProtected: fields.isProtected }
    partner.structs.set(added.id, added)
    return toStruct(added, options)
  },

  update: ({ id, assetStruct: fields = {} }: { id?: number; assetStruct?: Partial<Struct> }, { partner, options }) =>
    toStruct(Object.assign(findRecord(partner.structs, id, 'struct'), readChanges(fields, partner)), options),

  get: ({ id }: { id?: number }, { partner, options }) => toStruct(findRecord(partner.structs, id, 'struct'), options),

  delete: ({ id }: { id?: number }, { partner }) => {
    const found = findRecord(partner.structs, id, 'struct')
    refuseProtected(found)
    // An asset holds just the id of its struct, so deleting a struct in use would leave assets
    // with a type that no longer exists.
    if ([...partner.assets.values()].some(({ type }) => type === found.id))
      throw invalid(`The struct "${found.systemName}" still has assets`)
    return partner.structs.delete(found.id)
  },

  list: ({ filter = {} }: { filter?: { idIn?: string } }, { partner, options }) => {
    const found = [...partner.structs.values()].filter(({ id }) => !filter.idIn || idList(filter.idIn).includes(id))
    return wireList('RevudaAssetStructListResponse', found, UNPAGED, struct => toStruct(struct, options))
  },
})

/** Refuses metas that the account doesn't have, and keeps each of the others once. */
const readChanges = (fields: Partial<Struct>, { metas }: Partner) => {
  // Metas sent as "5,7,5" are stored as "5,7", in the order of first mention. If the call has no
  // `metaIds`, an update leaves the stored ones alone.
  const changes = givenFields(fields, ['multilingualName', 'metaIds', 'features', 'pluralName', 'dynamicData'])
  if (changes.metaIds)
    changes.metaIds = [...new Set(idList(changes.metaIds))].map(id => findRecord(metas, id, 'meta').id).join(',')
  return changes
}

const toStruct = (struct: Struct, { language }: CallOptions) =>
  wireObject('RevudaAssetStruct', { ...struct, ...toNames(struct.multilingualName, language) })
