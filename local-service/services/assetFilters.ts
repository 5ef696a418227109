/*
 * Turns the filter of an asset list or count into the search that `searchAssets` runs. The object
 * type picks one of four ways: a collection, the viewer's interests, the scheduled recordings or a
 * plain search by media type. Each starts from the same base of query and order, and narrows it
 * with further `wsql`, with `types` or with `among`, a list of candidate assets.
 */
import type { AssetOrder } from '../query/orderAssets'
import type { AssetSearch } from '../query/searchAssets'
import { idList, splitList } from '../server/params'
import type { SessionContext } from '../server/ServiceActions'
import { ServiceError } from '../server/ServiceError'
import { keptRecordings, recordingStatus } from '../state/recordings'
import type { Catalogue, Collection } from '../wire'

/** The filters of `asset/list` as they arrive: `objectType` decides which fields apply. */
export interface AssetFilter extends AssetOrder {
  objectType?: string
  wSql?: string
  groupBy?: { value?: string }[]
  /** `Omit` leaves out assets that lack the field; otherwise each is a group of its own. */
  groupingOptionEqual?: string
  /** Media type numbers. */
  typeIn?: string
  excludeWatched?: boolean
  /** The collection. */
  idEqual?: number
  partnerListTypeIn?: string
  recordingTypeEqual?: string
  seriesIdsIn?: string
}

export const toAssetSearch = (filter: AssetFilter, context: SessionContext): AssetSearch => {
  // `wsql` is a list so that a collection or the interests can put their own query in front of the
  // client's.
  const search = { wsql: [filter.wSql], orderBy: filter.orderBy, dynamicOrderBy: filter.dynamicOrderBy }
  switch (filter.objectType) {
    case 'RevudaChannelFilter':
      return searchCollection(search, Number(filter.idEqual), context.catalogue)
    case 'RevudaPersonalListSearchFilter':
      return searchInterests(search, idList(filter.partnerListTypeIn), context)
    case 'RevudaScheduledRecordingProgramFilter':
      return { ...search, among: scheduledProgrammes(filter, context) }
    // Callers default a missing filter to `{}`, so no object type has to mean a plain search. An
    // unknown type fails instead of returning assets that the filter was meant to exclude.
    case undefined:
    case 'RevudaAssetFilter':
    case 'RevudaSearchAssetFilter':
    case 'RevudaSearchAssetListFilter':
      return { ...search, types: idList(filter.typeIn) }
    default:
      throw new ServiceError('500006', `The local service can't search by a ${filter.objectType} yet`)
  }
}

/**
 * Serves `channel/get` as well. Callers convert the id with `Number`, so a missing one arrives as
 * NaN and ends in the error.
 */
export const findCollection = ({ collections }: Catalogue, id: number): Collection => {
  const collection = collections.get(id)
  if (!collection) throw new ServiceError('4006', `There is no collection ${id}`)
  return collection
}

const searchCollection = (search: AssetSearch, id: number, catalogue: Catalogue): AssetSearch => {
  // The collection's query applies together with the client's, but its order only steps in when
  // the client gives none. Each id is tried as an asset first and then as a programme, and ids
  // that are neither drop out. A collection without `assetIds` leaves `among` undefined, which is
  // not the same as an empty list.
  const { assetIds, wsql, orderBy } = findCollection(catalogue, id)
  return {
    ...search,
    wsql: [wsql, ...(search.wsql ?? [])],
    orderBy: search.orderBy ?? orderBy,
    among: assetIds?.flatMap(id => catalogue.assets.get(id) ?? catalogue.programme(id) ?? []),
  }
}

/** Narrows a search to assets that match one of the viewer's saved interests. */
const searchInterests = (search: AssetSearch, listTypes: number[], { user }: SessionContext): AssetSearch => {
  const interests = user.personalLists.filter(({ partnerListType }) => listTypes.includes(partnerListType))
  // Without a saved interest of these types nothing can match. Returning early also avoids an `(or
  // )` without terms below; two interests a and b give `(or a b)`.
  if (!interests.length) return { ...search, among: [] }
  return { ...search, wsql: [`(or ${interests.map(({ wsql }) => wsql).join(' ')})`, ...(search.wsql ?? [])] }
}

const scheduledProgrammes = ({ recordingTypeEqual, seriesIdsIn }: AssetFilter, { user, now }: SessionContext) => {
  const seriesIds = splitList(seriesIdsIn)
  // Both `all` and a missing type let every type through. Others are compared in capitals, so
  // `single` finds `SINGLE`.
  const type = recordingTypeEqual === 'all' ? undefined : recordingTypeEqual?.toUpperCase()
  // A viewer without a household has nothing scheduled. When series ids are given, a programme
  // without a `SeriesID` drops out, because its missing value turns into the text "undefined".
  return (user.household ? keptRecordings(user.household, now) : [])
    .filter(recording => recordingStatus(recording, now) === 'SCHEDULED' && (!type || recording.type === type))
    .map(({ programme }) => programme)
    .filter(({ metas }) => !seriesIds.length || seriesIds.includes(String(metas.SeriesID?.value)))
}
