import { map, type Observable, of } from 'rxjs'
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import type { EpgRequest } from './EpgRequest'
import { epgMosaicArgsToWsql, epgMosaicArgsToWsqlSingle } from './epgQueries'
import { loadPrograms } from './loadPrograms'

type MosaicMap = Record<string, NormalizedProgram>

/** The programmes that show whole mosaic events, by their external ids. */
export const getMosaicPrograms = (
  window: Pick<EpgRequest, 'startTime' | 'endTime'>,
  externalIds: readonly string[],
  allDayEpg = true,
  liveTimestamp = Date.now(),
): Observable<MosaicMap> => {
  if (externalIds.length === 0) return of({})
  const wSql = allDayEpg
    ? epgMosaicArgsToWsql(window, externalIds)
    : epgMosaicArgsToWsqlSingle(window, externalIds, liveTimestamp)
  return loadPrograms(wSql, window).pipe(
    map(programs =>
      Object.fromEntries(
        externalIds.flatMap(id => {
          const program = programs.find(({ externalId }) => externalId === id)
          return program ? [[id, program]] : []
        }),
      ),
    ),
  )
}

/** The mosaics that are to be shown in place of their pictures. */
export const findMosaicIds = (programs: readonly NormalizedProgram[]) =>
  programs.flatMap(({ mosaicInfo: { isMosaicEvent, mosaicProgramExternalId, type } }) =>
    isMosaicEvent === '1' && mosaicProgramExternalId && (type === 'hidden' || type === 'video')
      ? mosaicProgramExternalId
      : [],
  )

/** Puts each mosaic in the place of its pictures. It gets a record for each of them, as it remembers the channel. */
export const replaceByMosaics = (programs: readonly NormalizedProgram[], mosaics: MosaicMap): NormalizedProgram[] =>
  programs.map(program => {
    const { isMosaicEvent, mosaicProgramExternalId = '' } = program.mosaicInfo
    const mosaic = isMosaicEvent === '1' ? mosaics[mosaicProgramExternalId] : undefined
    if (!mosaic) return program
    return {
      ...mosaic,
      mosaicInfo: { ...mosaic.mosaicInfo, sourceLinearAssetId: program.linearAssetId },
      permanentProgram: program,
    }
  })
