/*
 * Presents the catalogue's collections as channels, read-only: both actions map a collection
 * through `toChannel`, which translates the name and keeps the untranslated one as `systemName`.
 */
import { translate } from '../operator/germanNames'
import type { ServiceActions } from '../server/ServiceActions'
import { type Pager, wireList, wireObject } from '../server/wireObject'
import type { Collection } from '../wire'
import { findCollection } from './assetFilters'

export const channel: ServiceActions = {
  // A missing id becomes NaN and ends in the same error as an unknown one.
  get: ({ id }: { id?: number }, { catalogue, options }) =>
    toChannel(findCollection(catalogue, Number(id)), options.language),

  list: ({ pager }: { pager?: Pager }, { catalogue, options }) =>
    wireList('RevudaChannelListResponse', [...catalogue.collections.values()], pager, collection =>
      toChannel(collection, options.language),
    ),
}

/** The service calls a collection of assets a channel. */
const toChannel = ({ id, name, metaData }: Collection, language: string | undefined) =>
  wireObject('RevudaChannel', { id, name: translate(name, language), systemName: name, isActive: true, metaData })
