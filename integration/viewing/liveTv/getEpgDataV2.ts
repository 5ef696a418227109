import { catchError, from, map, mergeMap, NEVER, type Observable, of, switchMap, takeUntil, throwError } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import {
  EPG_DAY_LIFE_MS,
  EPG_PREFIX,
  type EpgDay,
  epgCache,
  isEpgDayCurrent,
  setEpgCacheDays,
} from '../../catalogue/caches/epgCache'
import { getCacheValue } from '../../foundation/cache/localCache'
import type { FormOf } from '../../foundation/cache/storedForm'
import { MAX_EPG_PERIOD } from '../../foundation/constants/categoryTree'
import { FEW_MINUTES_MS } from '../../foundation/loads/Age'
import { maskSecrets } from '../../foundation/privacy/mask'
import { startOfDay } from '../../foundation/utils/time'
import { coverUpProgramsDay } from './coverUpProgramsDay'
import type { EpgRequest } from './EpgRequest'
import { epgArgsToWsql, epgArgsToWsqlSingle } from './epgQueries'
import { loadPrograms } from './loadPrograms'
import { findMosaicIds, getMosaicPrograms, replaceByMosaics } from './mosaicPrograms'

const DAY: FormOf<EpgDay> = { id: 0, data: [{ id: 0, startDate: 0, endDate: 0, metas: {} }] }

export const toEpgDayKey = (
  linearId: number,
  { startTime, loadMosaicPrograms }: Omit<EpgRequest, 'linearIdList' | 'endTime'>,
) => `${EPG_PREFIX}${startTime}_${linearId}${loadMosaicPrograms ? '_mosaic' : ''}`

/** Splits the request's channels into cached (in memory or persisted) and missing ones. Too old counts as missing. */
export const getEpgCacheDays = async (request: EpgRequest) => {
  const ids = request.linearIdList.filter(id => id)
  if (request.forceUpdate) return { cachedIdList: [], noCachedIdList: ids, cachedEpg: [] }
  for (const id of ids) {
    const key = toEpgDayKey(id, request)
    const persisted = epgCache[key] ? undefined : await getCacheValue<EpgDay>(key, DAY)
    if (persisted) epgCache[key] = persisted
  }
  const isCached = (id: number) => isEpgDayCurrent(toEpgDayKey(id, request), request.isLook)
  const cachedIdList = ids.filter(isCached)
  return {
    cachedIdList,
    noCachedIdList: ids.filter(id => !isCached(id)),
    cachedEpg: getKnownPrograms(cachedIdList, request) ?? [],
  }
}

/** What the cache has, however old it is; undefined unless it has all channels. */
const getKnownPrograms = (ids: readonly number[], request: EpgRequest) => {
  const days = ids.flatMap(id => epgCache[toEpgDayKey(id, request)] ?? [])
  return days.length === ids.length ? days.flatMap(({ data }) => data) : undefined
}

/** The programme or gap that the cache has at a moment, however old it is. A mosaic event doesn't count. */
export const findKnownProgram = (linearId: number, moment: number, loadMosaicPrograms: boolean) => {
  const day = epgCache[toEpgDayKey(linearId, { startTime: startOfDay(moment), loadMosaicPrograms })]
  return day?.data.find(
    ({ startDate, endDate, mosaicInfo }) => startDate <= moment && moment < endDate && mosaicInfo.isMosaicEvent !== '1',
  )
}

const hasPrograms = ({ data }: EpgDay) => data.some(({ notFound }) => !notFound)

/**
 * A search that finds nothing for a known day says more about the service than about the channel. The day stays, and is
 * asked for again after a few minutes: not at each zap, while the service has enough to do.
 */
const keepLostDay = (key: string, day: EpgDay): EpgDay => {
  const known = epgCache[key]
  if (!known || !hasPrograms(known) || hasPrograms(day)) return day
  return { ...known, time: Math.max(known.time, getNow() - EPG_DAY_LIFE_MS + FEW_MINUTES_MS) }
}

/** Groups programmes into day-cache entries by channel and fills the gaps. */
export const aggregateEpgByDay = (
  linearIds: readonly number[],
  programs: NormalizedProgram[],
  startTime: number,
  loadMosaicPrograms?: boolean,
) => {
  const time = getNow()
  const days = new Map(linearIds.map(id => [id, { data: [], time, id } as EpgDay]))
  programs.sort((a, b) => a.startDate - b.startDate)
  for (const program of programs)
    days.get((program.permanentProgram ?? program).linearAssetId as number)?.data.push(program)
  for (const day of days.values()) day.data = coverUpProgramsDay(day.data, day.id, startTime)
  const list = [...days.values()]
  return {
    cachedPrograms: list.flatMap(({ data }) => data),
    aggregateEpg: Object.fromEntries(
      list.map(day => [toEpgDayKey(day.id, { startTime, loadMosaicPrograms }), day]),
    ) as Record<string, EpgDay>,
  }
}

/**
 * Programmes by channel, cached channels first, each in order of time. A day outside the guide gives an empty list.
 * @param onlyCurrent Gives only what is on air at `liveTimestamp`, in milliseconds since 1970.
 * @param allDayEpg Loads and caches the whole window, not only what is on air.
 * @param cancelSignal Ends the stream without a value when it fires first.
 * @param maxEpgDateBackward Days that the guide reaches back; today counts among those forward.
 * @param rethrowErrors Without it, a failure gives an empty list.
 */
export const getEpgDataV2 = (
  request: EpgRequest,
  onlyCurrent = false,
  liveTimestamp = getNow(),
  allDayEpg = true,
  cancelSignal: Observable<unknown> = NEVER,
  maxEpgDateBackward = MAX_EPG_PERIOD,
  maxEpgDateForward = MAX_EPG_PERIOD,
  rethrowErrors = false,
): Observable<NormalizedProgram[]> => {
  const { startTime, loadMosaicPrograms } = request
  const today = getNow()
  if (startTime < startOfDay(today, -maxEpgDateBackward) || startTime >= startOfDay(today, maxEpgDateForward))
    return of([])

  const select = (programs: NormalizedProgram[]) =>
    onlyCurrent
      ? programs.filter(({ startDate, endDate }) => startDate <= liveTimestamp && liveTimestamp <= endDate)
      : programs

  const load = (linearIdList: readonly number[]) => {
    const missing = { ...request, linearIdList }
    const wSql = allDayEpg ? epgArgsToWsql(missing) : epgArgsToWsqlSingle(missing, liveTimestamp)
    return loadPrograms(wSql, request).pipe(
      switchMap(programs =>
        loadMosaicPrograms
          ? getMosaicPrograms(request, findMosaicIds(programs), allDayEpg, liveTimestamp).pipe(
              map(mosaics => replaceByMosaics(programs, mosaics)),
            )
          : of(programs),
      ),
    )
  }

  return from(getEpgCacheDays(request)).pipe(
    switchMap(({ cachedEpg, noCachedIdList }) => {
      if (noCachedIdList.length === 0) return of(select(cachedEpg))
      return load(noCachedIdList).pipe(
        map(programs => {
          // A search for what is on air must not be cached as a whole day.
          const isPartOfDay = onlyCurrent && !allDayEpg
          const { aggregateEpg } = aggregateEpgByDay(noCachedIdList, programs, startTime, loadMosaicPrograms)
          if (isPartOfDay) return select([...cachedEpg, ...programs])
          const days = Object.entries(aggregateEpg).map(([key, day]) => [key, keepLostDay(key, day)] as const)
          setEpgCacheDays(Object.fromEntries(days))
          return select([...cachedEpg, ...days.flatMap(([, { data }]) => data)])
        }),
        catchError(error => {
          // What is on air decides over the PIN, and an old day nearly always knows.
          const known = onlyCurrent && !request.forceUpdate ? getKnownPrograms(noCachedIdList, request) : undefined
          if (rethrowErrors && !known) return throwError(() => error)
          console.error(maskSecrets(error))
          return of(known ? select([...cachedEpg, ...known]) : [])
        }),
      )
    }),
    takeUntil(cancelSignal),
  )
}

/** Fills the day cache, with at most `concurrency` requests at once. */
export const backgroundDownloadEpg = (
  requests: readonly EpgRequest[],
  cancelSignal: Observable<unknown> = NEVER,
  concurrency = 3,
): Observable<NormalizedProgram[]> =>
  from(requests).pipe(
    mergeMap(request => getEpgDataV2(request), concurrency),
    takeUntil(cancelSignal),
  )
