import type { ServiceActions } from '../server/ServiceActions'
import { type Pager, wireList, wireObject } from '../server/wireObject'
import type { Collection } from '../wire'
import { findCollection } from './assetFilters'

export const channel: ServiceActions = {
  get: ({ id }: { id?: number }, { catalogue }) => toChannel(findCollection(catalogue, Number(id))),

  list: ({ pager }: { pager?: Pager }, { catalogue }) =>
    wireList('RevudaChannelListResponse', [...catalogue.collections.values()], pager, toChannel),
}

/** The service calls a collection of assets a channel. */
const toChannel = ({ id, name, metaData }: Collection) =>
  wireObject('RevudaChannel', { id, name, systemName: name, isActive: true, metaData })
