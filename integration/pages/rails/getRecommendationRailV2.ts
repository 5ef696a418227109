import { forkJoin, identity, map, type Observable, of, switchMap } from 'rxjs'
import { RevudaAssetType } from '../../../service-client/types/assets'
import { assetsToType, type NormalizedAsset } from '../../catalogue/assets/assetToType'
import { getBookmarks } from '../../catalogue/assets/bookmarks'
import { emptyPage, emptyPageOnFailure, type RailPage } from '../../catalogue/assets/RailPage'
import {
  getRecommendationAssets,
  type RecommendationQuery,
} from '../../catalogue/personalLists/getRecommendationAssets'

interface RecommendationRailQuery extends RecommendationQuery {
  /** Leaves out what the viewer has begun to watch. */
  filterWatched?: boolean
  /** Passes failures on to the caller. */
  handleError?: boolean
  isGroupedGrid?: boolean
}

/** The ids of the items that have a bookmark. */
const findWatched = (items: readonly NormalizedAsset[]): Observable<Set<number>> => {
  const ids = items.map(({ id }) => id).join(',')
  return forkJoin([getBookmarks(ids), getBookmarks(ids, RevudaAssetType.media)]).pipe(
    map(lists => new Set(lists.flatMap(({ objects }) => objects.map(({ id }) => Number(id))))),
  )
}

/**
 * One page of recommendations. `totalCount` includes the items filtered out. Unless the caller handles errors, a failure
 * gives an empty page.
 */
export const getRecommendationRailV2 = ({
  filterWatched = true,
  handleError,
  isGroupedGrid = false,
  ...query
}: RecommendationRailQuery): Observable<RailPage<NormalizedAsset>> => {
  if (!query.partnerListTypeIn) return of(emptyPage<NormalizedAsset>())
  return getRecommendationAssets(query).pipe(
    switchMap(({ totalCount = 0, objects }) => {
      const items = assetsToType(objects, { isGroupedGrid })
      if (!filterWatched) return of({ totalCount, items })
      return findWatched(items).pipe(
        map(watched => ({ totalCount, items: items.filter(({ id }) => !watched.has(id)) })),
      )
    }),
    handleError ? identity : emptyPageOnFailure<NormalizedAsset>('ERROR: Recomendation'),
  )
}
