import { firstValue } from '../../foundation/client/firstValue'
import { quote } from '../../foundation/wsql/quote'
import { findFirstAsset } from './findFirstAsset'
import { getAssetsByFilter } from './getAssetsByFilter'
import { mediaTypeNumber } from './mediaTypeNumber'

const seriesWsql = (seriesId: string) =>
  `(and SeriesID = '${quote(seriesId)}' asset_type = '${quote(mediaTypeNumber('Series'))}')`

/** The series' own asset, as a record. */
export const getSeriesAsset = (seriesId: string) => findFirstAsset(seriesWsql(seriesId))

/** The series' own asset, as the raw service object. */
export const getSeriesAssetBySeriesId = async (seriesId: string) =>
  (await firstValue(getAssetsByFilter({ wSql: seriesWsql(seriesId) })))?.objects[0]
