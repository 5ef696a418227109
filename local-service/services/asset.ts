/*
 * Answers calls that read assets, and keeps the viewer's personal selections. Listing and counting
 * share a path: the filter becomes a search, the search runs in a context made from the session,
 * and the matches are then grouped for a page or for nested counts. A single asset is looked up by
 * reference type instead, without a search. Selections live on the user, one list per slot number.
 * The actions that write are spread in from `assetChanges`.
 */
import type { QueryContext } from '../query/compileQuery'
import { groupAssets } from '../query/groupAssets'
import { queryContext, searchAssets } from '../query/searchAssets'
import type { ServiceActions } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { type Pager, wireList, wireObject } from '../server/wireObject'
import type { AssetKind } from '../state/DemoState'
import type { WireAsset, WireObject } from '../wire'
import { assetChanges } from './assetChanges'
import { type AssetFilter, toAssetSearch } from './assetFilters'
import { findAsset, findByReference } from './findAsset'
import { getPlaybackContext } from './playbackContext'
import { applyProfile } from './responseProfile'
import { toSearchContext } from './searchContext'
import { translateAsset } from './translateAsset'

export const asset: ServiceActions = {
  get: ({ id, assetReferenceType = 'media' }: { id?: string; assetReferenceType?: string }, context) => {
    const found = findByReference(assetReferenceType, String(id), context)
    if (!found) throw new ServiceError('4039', `There is no asset ${id} of the kind "${assetReferenceType}"`)
    return applyProfile(translateAsset(found, context.options.language), context.options.responseProfile)
  },

  list: ({ filter = {}, pager }: { filter?: AssetFilter; pager?: Pager }, context) => {
    const search = toSearchContext(context)
    const found = searchAssets(toAssetSearch(filter, context), search)
    // Only the first `groupBy` entry matters here, whereas `count` nests all of them.
    const field = filter.groupBy?.[0]?.value
    const groups = field
      ? groupAssets(found, field, queryContext(search), filter.groupingOptionEqual === 'Omit' ? 'omitted' : 'alone')
      : found.map(asset => ({ assets: [asset] }))
    // The pager is handed groups, not assets. A group of 5 takes one place and is shown by its
    // first asset, with 5 passed on to the profile; without a field, each asset is a group of one.
    return wireList('RevudaAssetListResponse', groups, pager, ({ assets }) =>
      applyProfile(
        translateAsset(assets[0] as WireAsset, context.options.language),
        context.options.responseProfile,
        assets.length,
      ),
    )
  },

  count: ({ filter = {} }: { filter?: AssetFilter }, context) => {
    const search = toSearchContext(context)
    const found = searchAssets(toAssetSearch(filter, context), search)
    const fields = (filter.groupBy ?? []).flatMap(({ value }) => value ?? [])
    // With two fields, the total holds a count per value of the first, and each of these a count
    // per value of the second. The recursion ends when no field is left. Assets that lack a field
    // are left out of its counts, so these can add up to less than the total.
    return countAssets(found, fields, queryContext(search))
  },

  getPlaybackContext,

  ...assetChanges,

  listPersonalSelection: ({ filter }: { filter?: { slotNumberEqual?: number } }, context) => {
    const selections = context.user.selections.get(Number(filter?.slotNumberEqual)) ?? []
    // A selection whose asset can't be found is skipped in the reply, but stays stored.
    const assets = selections.flatMap(({ kind, assetId }) => findAsset(kind, assetId, context) ?? [])
    return wireList('RevudaAssetListResponse', assets, undefined, asset => asset)
  },

  personalSelectionUpsert: (
    { assetId, assetType = 'media', slotNumber }: { assetId?: number; assetType?: AssetKind; slotNumber?: number },
    { user },
  ) => {
    const chosen = { kind: assetType, assetId: Number(assetId) }
    const earlier = user.selections.get(Number(slotNumber)) ?? []
    // Kind and id must both match, since ids of different kinds may coincide. Choosing an asset
    // again therefore moves it to the front: choosing C in [A, B, C] gives [C, A, B].
    const others = earlier.filter(({ kind, assetId }) => kind !== chosen.kind || assetId !== chosen.assetId)
    user.selections.set(Number(slotNumber), [chosen, ...others])
  },
}

/** Counts the assets, with nested counts per value of each field in turn. */
const countAssets = (
  assets: WireAsset[],
  [field, ...others]: string[],
  context: QueryContext,
  value?: string,
): WireObject =>
  wireObject('RevudaAssetCount', {
    value,
    count: assets.length,
    subs: field && [
      wireObject('RevudaAssetsCount', {
        field,
        objects: groupAssets(assets, field, context, 'omitted').map(group =>
          countAssets(group.assets, others, context, group.value),
        ),
      }),
    ],
  })
