import { identity, map, type Observable, of, switchMap } from 'rxjs'
import { type RevudaAsset, RevudaAssetType, RevudaRecordingAsset } from '../../../service-client/types/assets'
import type { RevudaAssetHistory } from '../../../service-client/types/viewer'
import { assetToType, type NormalizedAsset } from '../../catalogue/assets/assetToType'
import { type AssetHistoryQuery, getAssetHistoryList } from '../../catalogue/assets/getAssetHistory'
import { getMediaAssetsByAssetHistory } from '../../catalogue/assets/getMediaAssetsByAssetHistory'
import { emptyPage, emptyPageOnFailure, type RailPage } from '../../catalogue/assets/RailPage'
import { pick } from '../../foundation/utils/pick'

/** The playback position of a watch-history entry. */
export interface QelBookmark {
  assetId?: number
  /** Duration and position are seconds. */
  duration?: number
  position?: number
  finishedWatching?: boolean
  /** Seconds since 1970. */
  watchedDate?: number
}

export const assetHistoryToQelBookmark = (entry: RevudaAssetHistory): QelBookmark =>
  pick(entry, 'assetId', 'duration', 'position', 'finishedWatching', 'watchedDate')

export type ContinueWatchingItem = NormalizedAsset & { bookmark: QelBookmark }

interface ContinueWatchingQuery
  extends Pick<AssetHistoryQuery, 'daysLessThanOrEqual' | 'statusEqual' | 'typeIn' | 'suppress' | 'groupBy'> {
  /** Filters the asset request. */
  wSql?: string
  /** Filters the history request. */
  assetHistoryWSQL?: string
  pageIndex?: number
  pageSize?: number
  /** Passes failures on to the caller. */
  handleError?: boolean
  isGroupedGrid?: boolean
}

const SMALLEST_HISTORY_PAGE = 5

/** The history identifies a recording by its recording id, not by its asset id. */
const refersTo = ({ assetId, assetType }: RevudaAssetHistory, asset: RevudaAsset) =>
  assetType === RevudaAssetType.recording || asset instanceof RevudaRecordingAsset
    ? Number((asset as RevudaRecordingAsset).recordingId) === assetId
    : asset.id === assetId

const toItem = (entry: RevudaAssetHistory, assets: readonly RevudaAsset[], isGroupedGrid: boolean) => {
  const asset = assets.find(asset => refersTo(entry, asset))
  const record = asset && assetToType(asset, { isGroupedGrid })
  return record ? { ...record, bookmark: assetHistoryToQelBookmark(entry) } : []
}

/** The assets that the viewer has started, latest first. Unless the caller handles errors, a failure gives an empty page. */
export const getContinueWatchingRailV2 = ({
  wSql = '',
  assetHistoryWSQL = '',
  pageIndex = 1,
  pageSize = 10,
  handleError,
  isGroupedGrid = false,
  ...query
}: ContinueWatchingQuery): Observable<RailPage<ContinueWatchingItem>> =>
  getAssetHistoryList({
    ...query,
    wSql: assetHistoryWSQL,
    pageIndex,
    pageSize: Math.max(pageSize, SMALLEST_HISTORY_PAGE),
  }).pipe(
    switchMap(history => {
      if (history instanceof Error) throw history
      if (history.objects.length === 0) return of(emptyPage<ContinueWatchingItem>())
      return getMediaAssetsByAssetHistory(history.objects, wSql, query.typeIn).pipe(
        map(({ objects }) => ({
          totalCount: history.totalCount ?? 0,
          items: history.objects.flatMap(entry => toItem(entry, objects, isGroupedGrid)),
        })),
      )
    }),
    handleError ? identity : emptyPageOnFailure(),
  )
