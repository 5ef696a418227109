import { map, type Observable } from 'rxjs'
import {
  type RevudaAsset,
  type RevudaAssetListResponse,
  RevudaAssetOrderBy,
  type RevudaAssetType,
  RevudaGroupingOption,
  RevudaScheduledRecordingAssetType,
  RevudaScheduledRecordingProgramFilter,
  RevudaSearchAssetFilter,
} from '../../service-client/types/assets'
import { assetToProgram, type NormalizedProgram } from '../assets/assetToProgram'
import { assetsToType, type NormalizedAsset } from '../assets/assetToType'
import { getPageOrAll, type OptionalPage } from '../assets/getAssetListByAssetType'
import { getAssetsRecursively } from '../assets/getAssetsRecursively'
import { toGroupBy } from '../assets/toGroupBy'
import { AdditionalMediaType } from '../dms/vocabulary'
import type { RailPage } from '../rails/RailPage'
import { addWsql } from '../wsql/addWsql'
import { quote } from '../wsql/quote'

type AssetOrder = RevudaAssetOrderBy | `${RevudaAssetOrderBy}`
type GroupingOption = RevudaGroupingOption | `${RevudaGroupingOption}`

interface RecordingAssetQuery extends OptionalPage {
  wSql?: string
  groupBy?: string
  orderBy?: AssetOrder
  groupingOptionEqual?: GroupingOption
}

/** Recordings that ended at least a quarter of an hour ago. */
const RECORDED = `(and asset_type='${AdditionalMediaType.Recording}' start_date <'0' end_date < '-900')`

/** What is recorded, as assets. */
export const getAssetRecordingList = ({
  wSql,
  groupBy,
  orderBy,
  groupingOptionEqual,
  ...page
}: RecordingAssetQuery): Observable<RevudaAssetListResponse> => {
  const filter = new RevudaSearchAssetFilter({
    wSql: addWsql(wSql, RECORDED),
    groupingOptionEqual,
    groupBy: toGroupBy(groupBy),
    orderBy,
  })
  return getPageOrAll(filter, page, groupBy, false)
}

interface SingleRecordsQuery extends OptionalPage {
  wSql?: string
  groupBy?: string
  orderBy?: AssetOrder
  groupingOptions?: GroupingOption
}

export const getSingleRecordsAssetsV2 = ({
  groupingOptions,
  orderBy = RevudaAssetOrderBy.startDateDesc,
  ...query
}: SingleRecordsQuery): Observable<RailPage<RevudaAsset>> =>
  getAssetRecordingList({ ...query, orderBy, groupingOptionEqual: groupingOptions }).pipe(
    map(({ objects, totalCount = 0 }) => ({ items: objects, totalCount })),
  )

/** The recording of a programme, or the latest of a series. */
export const getRecordingProgram = (
  ids: readonly (number | string)[],
  idKind: RevudaAssetType | `${RevudaAssetType}`,
  bySeries: boolean,
  grouped = false,
): Observable<NormalizedProgram | undefined> => {
  const field = bySeries ? 'SeriesID' : `${idKind}_id`
  return getAssetRecordingList({
    wSql: `(and ${ids.map(id => `${field}='${quote(id)}'`).join(' ')})`,
    pageIndex: 1,
    pageSize: 1,
    ...(grouped && { groupBy: 'SeriesID', groupingOptionEqual: RevudaGroupingOption.include }),
  }).pipe(map(({ objects: [asset] }) => asset && assetToProgram(asset)))
}

interface ScheduledQuery extends OptionalPage {
  /** Series ids, joined by commas. Without them come the single recordings. */
  seriesIdsIn?: string
  groupBy?: string
  orderBy?: AssetOrder
}

/** Programmes that are going to be recorded. */
export const getScheduledRecordingAssetsList = ({
  seriesIdsIn,
  groupBy,
  orderBy = RevudaAssetOrderBy.startDateAsc,
  ...page
}: ScheduledQuery): Observable<RevudaAssetListResponse> => {
  const { series, single } = RevudaScheduledRecordingAssetType
  const filter = new RevudaScheduledRecordingProgramFilter({
    recordingTypeEqual: seriesIdsIn ? series : single,
    seriesIdsIn: seriesIdsIn || undefined,
    orderBy,
  })
  return getPageOrAll(filter, page, groupBy, false)
}

export const getScheduledRecordingAssets = (
  query: Omit<ScheduledQuery, 'orderBy'>,
): Observable<RailPage<NormalizedAsset>> =>
  getScheduledRecordingAssetsList(query).pipe(
    map(({ objects, totalCount = 0 }) => ({ items: assetsToType(objects), totalCount })),
  )

export const getScheduledRecordingProgram = (): Observable<RevudaAssetListResponse> =>
  getAssetsRecursively({
    filter: new RevudaScheduledRecordingProgramFilter({ recordingTypeEqual: RevudaScheduledRecordingAssetType.single }),
  })
