import { forkJoin, map, type Observable } from 'rxjs'
import {
  type RevudaAsset,
  type RevudaAssetListResponse,
  RevudaAssetOrderBy,
  type RevudaAssetType,
  RevudaGroupingOption,
  RevudaScheduledRecordingAssetType,
  RevudaScheduledRecordingProgramFilter,
  RevudaSearchAssetFilter,
} from '../../../service-client/types/assets'
import { assetToProgram, type NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import { assetsToType, type NormalizedAsset } from '../../catalogue/assets/assetToType'
import { getAssetsRecursively } from '../../catalogue/assets/getAssetsRecursively'
import { getPageOrAll } from '../../catalogue/assets/getPageOrAll'
import type { RailPage } from '../../catalogue/assets/RailPage'
import { toGroupBy } from '../../catalogue/assets/toGroupBy'
import { AdditionalMediaType } from '../../foundation/dms/vocabulary'
import { addWsql } from '../../foundation/wsql/addWsql'
import { matchEach } from '../../foundation/wsql/matchEach'

type AssetOrder = RevudaAssetOrderBy | `${RevudaAssetOrderBy}`
type GroupingOption = RevudaGroupingOption | `${RevudaGroupingOption}`

/** Recordings that ended at least a quarter of an hour ago. */
const RECORDED = `(and asset_type='${AdditionalMediaType.Recording}' start_date <'0' end_date < '-900')`

/** The recorded programmes as assets. Without a page, all pages are loaded. */
export const getAssetRecordingList = (
  wSql?: string,
  groupBy?: string,
  pageIndex?: number,
  pageSize?: number,
  orderBy?: AssetOrder,
  groupingOptionEqual?: GroupingOption,
): Observable<RevudaAssetListResponse> => {
  const filter = new RevudaSearchAssetFilter({
    wSql: addWsql(wSql, RECORDED),
    groupingOptionEqual,
    groupBy: toGroupBy(groupBy),
    orderBy,
  })
  return getPageOrAll(filter, { pageIndex, pageSize }, groupBy, false)
}

/** What is being recorded, or was until a moment ago and isn't among the recorded programmes yet. */
const IN_PROGRESS = `(and asset_type='${AdditionalMediaType.Recording}' start_date <'0' end_date > '-900')`

/** Scheduled programmes of all kinds, by time, after those that are being recorded. */
export const getPendingRecordingAssets = (
  pageIndex: number,
  pageSize: number,
): Observable<RailPage<NormalizedAsset>> => {
  const { all } = RevudaScheduledRecordingAssetType
  const { startDateAsc: orderBy } = RevudaAssetOrderBy
  const scheduled = getPageOrAll(new RevudaScheduledRecordingProgramFilter({ recordingTypeEqual: all, orderBy }), {
    pageIndex,
    pageSize,
  })
  const inProgress = getPageOrAll(new RevudaSearchAssetFilter({ wSql: IN_PROGRESS, orderBy }), {})
  return forkJoin([inProgress, scheduled]).pipe(
    map(([{ objects: running }, { objects, totalCount = 0 }]) => ({
      // Programmes of the guide, as the scheduled ones: there is no recording to open yet.
      items: [
        ...(pageIndex === 1 ? running.map(asset => ({ ...assetToProgram(asset), isRecordProgram: false })) : []),
        ...assetsToType(objects),
      ],
      totalCount: totalCount + running.length,
    })),
  )
}

interface SingleRecordsQuery {
  pageIndex?: number
  pageSize?: number
  wSql?: string
  groupBy?: string
  orderBy?: AssetOrder
  groupingOptions?: GroupingOption
}

export const getSingleRecordsAssetsV2 = ({
  wSql,
  groupBy,
  orderBy = RevudaAssetOrderBy.startDateDesc,
  pageSize,
  pageIndex,
  groupingOptions,
}: SingleRecordsQuery): Observable<RailPage<RevudaAsset>> =>
  getAssetRecordingList(wSql, groupBy, pageIndex, pageSize, orderBy, groupingOptions).pipe(
    map(({ objects, totalCount = 0 }) => ({ items: objects, totalCount })),
  )

/** The recording of a programme, or the latest of a series. */
export const getRecordingProgram = (
  ids: readonly (number | string)[],
  idKind: RevudaAssetType | `${RevudaAssetType}`,
  bySeries: boolean,
  grouped = false,
): Observable<NormalizedProgram | undefined> => {
  const wSql = `(and ${matchEach(bySeries ? 'SeriesID=' : `${idKind}_id=`, ids)})`
  const [groupBy, groupingOption] = grouped ? ['SeriesID', RevudaGroupingOption.include] : []
  return getAssetRecordingList(wSql, groupBy, 1, 1, undefined, groupingOption).pipe(
    map(({ objects: [asset] }) => asset && assetToProgram(asset)),
  )
}

/**
 * Scheduled programmes: the episodes of `seriesIdsIn` (ids joined by commas), or without it the single recordings.
 * Without a page, all pages are loaded.
 */
export const getScheduledRecordingAssetsList = (
  pageIndex?: number,
  pageSize?: number,
  seriesIdsIn?: string,
  groupBy?: string,
  orderBy: AssetOrder = RevudaAssetOrderBy.startDateAsc,
): Observable<RevudaAssetListResponse> => {
  const { series, single } = RevudaScheduledRecordingAssetType
  const filter = new RevudaScheduledRecordingProgramFilter({
    recordingTypeEqual: seriesIdsIn ? series : single,
    seriesIdsIn: seriesIdsIn || undefined,
    orderBy,
  })
  return getPageOrAll(filter, { pageIndex, pageSize }, groupBy, false)
}

/** The scheduled programmes as normalised records. */
export const getScheduledRecordingAssets = (
  pageIndex?: number,
  pageSize?: number,
  seriesIdsIn?: string,
  groupBy?: string,
): Observable<RailPage<NormalizedAsset>> =>
  getScheduledRecordingAssetsList(pageIndex, pageSize, seriesIdsIn, groupBy).pipe(
    map(({ objects, totalCount = 0 }) => ({ items: assetsToType(objects), totalCount })),
  )

export const getScheduledRecordingProgram = (): Observable<RevudaAssetListResponse> =>
  getAssetsRecursively({
    filter: new RevudaScheduledRecordingProgramFilter({ recordingTypeEqual: RevudaScheduledRecordingAssetType.single }),
  })
