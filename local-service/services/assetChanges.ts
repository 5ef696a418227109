/*
 * Adds, changes and deletes the partner's own assets, with the whole set wrapped by
 * `forAdministrators`. New and changed assets take the same way through `changeAsset` and
 * `saveAsset`, and the reply is the asset as saved.
 */
import { type AssetFields, changeAsset, createAsset } from '../partner/assets'
import type { Partner } from '../partner/Partner'
import { findRecord, invalid } from '../partner/records'
import { forAdministrators } from '../server/ServiceActions'

/** The actions of `asset` that write. The demo's films and channels belong to no account, and can't be changed. */
export const assetChanges = forAdministrators({
  add: ({ asset: fields = {} }: { asset?: AssetFields }, { partner, state, now }) => {
    if (!fields.multilingualName?.length) throw invalid('The name of the asset is missing')
    // Looked up before `nextId` is called, so that an unknown struct is refused without using up
    // an id.
    const { id: type } = findRecord(partner.structs, fields.type, 'struct')
    const added = changeAsset(createAsset(state.nextId(), type, now), fields, now)
    partner.saveAsset(added)
    return added
  },

  update: ({ id, asset: fields = {} }: { id?: number; asset?: AssetFields }, { partner, now }) => {
    const changed = changeAsset(findOwnAsset(partner, id), fields, now)
    partner.saveAsset(changed)
    return changed
  },

  delete: ({ id }: { id?: number }, { partner }) => {
    partner.deleteAsset(findOwnAsset(partner, id).id)
    return true
  },
})

/**
 * Looks only among the partner's assets, and fails with the same code that `asset/get` gives for
 * an unknown asset.
 */
const findOwnAsset = ({ assets }: Partner, id: unknown) => findRecord(assets, id, 'changeable asset', '4039')
