import { catchError, map, type Observable, of } from 'rxjs'
import { RevudaAssetMetaOrTagGroupBy, RevudaAssetType } from '../../../service-client/types/assets'
import { QeLDms } from '../../foundation/dms/QeLDms'
import { maskSecrets } from '../../foundation/privacy/mask'
import { quote } from '../../foundation/wsql/quote'
import { getAssetCount } from './getAssetCount'

interface Group {
  value?: string
  count?: number
}

/** Matches programmes inside the catch-up window, and popular ones, which don't expire. */
export const catchUpWindow = () => `(or start_date>'-${quote(QeLDms?.playableCatchupBuffer ?? '')}' Popular='1')`

/** Counts assets per value of a field. `convert` gets undefined if the reply lacks the field; a failure gives []. */
const countGroups = <T>(wSql: string, field: string, convert: (groups?: Group[]) => T): Observable<T | never[]> =>
  getAssetCount({ wSql, groupBy: [new RevudaAssetMetaOrTagGroupBy({ value: field })] }).pipe(
    map(reply => {
      if (reply instanceof Error) throw reply
      if (reply.subs.length === 0) throw new Error(`The service has counted no groups of ${field}`)
      return convert(reply.subs.find(group => group.field === field)?.objects)
    }),
    catchError(error => {
      console.warn(maskSecrets(error))
      return of([])
    }),
  )

export interface Season {
  seasonNumber?: string
  episodesCount?: number
}

/** Sorted by season number. `condition` narrows the count with a term of the query language. */
export const getSeasonsList = (
  seriesId: string,
  assetType: number | string = RevudaAssetType.epg,
  condition = assetType === RevudaAssetType.epg ? catchUpWindow() : '',
): Observable<Season[]> => {
  const wSql = `(and SeriesID = '${quote(seriesId)}' asset_type = '${quote(assetType)}'${condition && ` ${condition}`})`
  return countGroups(wSql, 'SeasonNumber', (groups = []): Season[] =>
    groups
      .map(({ value, count }) => ({ seasonNumber: value, episodesCount: count }))
      .sort((a, b) => Number(a.seasonNumber) - Number(b.seasonNumber)),
  )
}

/** The ids of the channels that show a series. */
export const getChannelLogoList = (seriesId: string): Observable<number[] | undefined> =>
  countGroups(`(and SeriesID = '${quote(seriesId)}')`, 'LINEAR_MEDIA_ID', groups =>
    groups?.flatMap(({ value }) => (value ? Number(value) : [])),
  )
