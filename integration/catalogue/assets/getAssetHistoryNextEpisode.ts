import { AssetHistoryGetNextEpisodeAction } from '../../../service-client/actions/assethistory'
import { firstValue } from '../../foundation/client/firstValue'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import { getSeriesAssetBySeriesId } from './getSeriesAsset'

/** `getAssetHistoryNextEpisode` for those who know the series' asset. */
export const getNextEpisodeId = async (assetId: number): Promise<number> => {
  const action = new AssetHistoryGetNextEpisodeAction({ assetId })
  try {
    return (await firstValue(revudaClient().request(action).pipe(logFailure())))?.assetId ?? 0
  } catch {
    // The series must still open when this lookup fails.
    return 0
  }
}

/** The asset id of the next episode to watch; 0 when there is none. */
export const getAssetHistoryNextEpisode = async (seriesId: string): Promise<number> => {
  const series = await getSeriesAssetBySeriesId(seriesId)
  return series?.id ? getNextEpisodeId(series.id) : 0
}
