/*
 * Puts the record of a mosaic in place of the programmes that belong to its event. The caller
 * collects ids with findMosaicIds, loads the records with getMosaicPrograms and hands the map to
 * replaceByMosaics with the same programmes. Each replaced programme stays reachable as
 * permanentProgram, by whose channel aggregateEpgByDay files the copy.
 */
import { map, type Observable, of } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import type { EpgRequest } from './EpgRequest'
import { epgMosaicArgsToWsql, epgMosaicArgsToWsqlSingle } from './epgQueries'
import { loadPrograms } from './loadPrograms'

type MosaicMap = Record<string, NormalizedProgram>

/** Mosaic programmes by external id. */
export const getMosaicPrograms = (
  window: Pick<EpgRequest, 'startTime' | 'endTime'>,
  externalIds: readonly string[],
  allDayEpg = true,
  liveTimestamp = getNow(),
): Observable<MosaicMap> => {
  // Most of the point is to spare guides without mosaics a second search.
  if (externalIds.length === 0) return of({})
  const wSql = allDayEpg
    ? epgMosaicArgsToWsql(window, externalIds)
    : epgMosaicArgsToWsqlSingle(window, externalIds, liveTimestamp)
  return loadPrograms(wSql, window).pipe(
    map(programs =>
      Object.fromEntries(
        externalIds.flatMap(id => {
          // An id without a record gets no entry. Repeated ids, as when two channels show one
          // event, end up as a single key.
          const program = programs.find(({ externalId }) => externalId === id)
          return program ? [[id, program]] : []
        }),
      ),
    ),
  )
}

/** External ids of the mosaic programmes that replace some of these programmes. */
export const findMosaicIds = (programs: readonly NormalizedProgram[]) =>
  programs.flatMap(({ mosaicInfo: { isMosaicEvent, mosaicProgramExternalId, type } }) =>
    isMosaicEvent === '1' && mosaicProgramExternalId && (type === 'hidden' || type === 'video')
      ? mosaicProgramExternalId
      : [],
  )

/** Each replaced programme gets its own copy of the mosaic record, because the copy names its channel. */
export const replaceByMosaics = (programs: readonly NormalizedProgram[], mosaics: MosaicMap): NormalizedProgram[] =>
  programs.map(program => {
    const { isMosaicEvent, mosaicProgramExternalId = '' } = program.mosaicInfo
    const mosaic = isMosaicEvent === '1' ? mosaics[mosaicProgramExternalId] : undefined
    // A mosaic that wasn't found leaves the programme as it is, so the channel keeps its entry.
    if (!mosaic) return program
    return {
      ...mosaic,
      mosaicInfo: { ...mosaic.mosaicInfo, sourceLinearAssetId: program.linearAssetId },
      permanentProgram: program,
    }
  })
