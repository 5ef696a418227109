import { map, NEVER, type Observable, takeUntil } from 'rxjs'
import {
  type RevudaAsset,
  RevudaDynamicOrderBy,
  RevudaMetaTagOrderBy,
  RevudaSearchAssetFilter,
} from '../../../service-client/types/assets'
import { RevudaFilterPager } from '../../../service-client/types/common'
import { getAssetList } from '../../catalogue/assets/getAssetList'
import { mediaTypeNumber } from '../../catalogue/assets/mediaTypeNumber'
import type { RailPage } from '../../catalogue/assets/RailPage'
import { catchUpWindow } from '../../catalogue/assets/seriesGroups'
import { MediaType } from '../../foundation/dms/vocabulary'
import { quote } from '../../foundation/wsql/quote'

interface SeriesListQuery {
  seriesId: string
  /** Undefined or 0 selects all seasons. */
  seasonNumber?: number | string
  pageSize?: number
  pageIndex?: number
  /** "Episode", "Program" or "recording". */
  assetType: string
  isRecords?: boolean
  /** Ends the stream without a value when it fires first. */
  cancelSubject?: Observable<unknown>
}

/** Matches what has been broadcast to its end. */
export const FINISHED_ONLY = "start_date <'0' end_date < '0'"

const toFilter = ({ seriesId, seasonNumber, assetType, isRecords }: SeriesListQuery) => {
  const season = Number(seasonNumber || 0) === 0 ? '' : ` SeasonNumber='${quote(seasonNumber ?? '')}'`
  const series = `SeriesId='${quote(seriesId)}'${season}`
  const typeIn = mediaTypeNumber(assetType as MediaType)
  if (assetType === MediaType.Program) return { wSql: `(and ${series} ${catchUpWindow()})`, typeIn }
  return isRecords
    ? { wSql: `(and ${series} (and asset_type='${quote(assetType)}' ${FINISHED_ONLY}))` }
    : { wSql: `(and ${series})`, typeIn }
}

/** One page of a series' episodes, in their order. */
export const getSeriesListV2 = (query: SeriesListQuery): Observable<RailPage<RevudaAsset>> => {
  const { pageSize, pageIndex, isRecords = false, cancelSubject = NEVER } = query
  const filter = new RevudaSearchAssetFilter({
    ...toFilter(query),
    dynamicOrderBy: new RevudaDynamicOrderBy({ name: 'EpisodeNumber', orderBy: RevudaMetaTagOrderBy.metaAsc }),
  })
  const pager = new RevudaFilterPager({ pageIndex, pageSize })
  return getAssetList({ filter, pager }, 'SeasonNumber', !isRecords).pipe(
    map(({ totalCount = 0, objects }) => ({ totalCount, items: objects })),
    takeUntil(cancelSubject),
  )
}
