/*
 * Builds the filter strings with which programmes are searched. Each filter joins a choice of
 * programmes, by channel ids or by the external ids of mosaic events, to a condition on time: a
 * window, a single moment, or everything before or after a moment. Callers pass milliseconds, and
 * the filters compare seconds.
 */
import { getNow } from '../../../service-client/core/serviceTime'
import { matchEach } from '../../foundation/wsql/matchEach'
import { quote } from '../../foundation/wsql/quote'
import type { EpgRequest } from './EpgRequest'

type Window = Pick<EpgRequest, 'startTime' | 'endTime'>

/**
 * Rounds up to a whole second: 1500 ms becomes 2.
 */
const toSeconds = (time: number) => Math.ceil(time / 1000)

const joinIds = (ids: readonly number[]) => ids.map(quote).join(',')

/** Programmes on air at the start of the window, and those that start within it. */
const withinWindow = ({ startTime, endTime }: Window) => {
  // Not rounded, unlike `toSeconds`: 1500 ms stays 1.5.
  const start = startTime / 1000
  const end = endTime / 1000
  // Both bounds are inclusive, so for a window from 00:00 a programme from 23:00 to 00:00 matches
  // as well.
  return `(or ( and start_date <= '${start}' end_date  >= '${start}') ( and start_date >= '${start}' start_date  <= '${end}'))`
}

/**
 * At 12:00 sharp this matches both the programme that ends then and the one that starts then, so a
 * channel can give two results.
 */
const onAir = (moment: number) => ` end_date >= '${toSeconds(moment)}' start_date <= '${toSeconds(moment)}'`

export const epgArgsToWsql = (request: EpgRequest) =>
  `(and linear_media_id:'${joinIds(request.linearIdList)}' ${withinWindow(request)} asset_type='epg' auto_fill= true)`

export const epgArgsToWsqlSingle = ({ linearIdList }: Pick<EpgRequest, 'linearIdList'>, moment = getNow()) =>
  `(and linear_media_id:'${joinIds(linearIdList)}' ${onAir(moment)} asset_type='epg' auto_fill= true)`

const mosaics = (externalIds: readonly string[]) =>
  `IsMosaicEvent='1' MosaicInfo='mosaic' (or ${matchEach('externalId=', externalIds)})`

/**
 * Selects by external id alone, without a condition on the channel.
 */
export const epgMosaicArgsToWsql = (window: Window, externalIds: readonly string[]) =>
  `(and ${mosaics(externalIds)} ${withinWindow(window)})`

/** The window is unused; it keeps the signature of `epgMosaicArgsToWsql`. */
export const epgMosaicArgsToWsqlSingle = (_window: Window, externalIds: readonly string[], moment = getNow()) =>
  `(and ${mosaics(externalIds)} ${onAir(moment)})`

/** A channel's programmes that end before the moment. */
export const epgArgsToWsqlProgramLeft = (moment: number, linearId: number) =>
  `(and linear_media_id:'${quote(linearId)}'  end_date < '${toSeconds(moment)}' asset_type='epg' auto_fill= true)`

/** A channel's programmes that start after the moment. */
export const epgArgsToWsqlProgramRight = (moment: number, linearId: number) =>
  `(and linear_media_id:'${quote(linearId)}'  start_date > '${toSeconds(moment)}' asset_type='epg' auto_fill= true)`
