import { AssetHistoryGetNextEpisodeAction } from '../../../service-client/actions/assethistory'
import { firstValue } from '../../foundation/client/firstValue'
import { logFailure } from '../../foundation/client/logFailure'
import { revudaClient } from '../../foundation/client/revudaClient'
import { getSeriesAssetBySeriesId } from './getSeriesAsset'

/** The asset id of the next episode to watch; 0 when there is none. */
export const getAssetHistoryNextEpisode = async (seriesId: string): Promise<number> => {
  const series = await getSeriesAssetBySeriesId(seriesId)
  if (!series?.id) return 0
  const action = new AssetHistoryGetNextEpisodeAction({ assetId: series.id })
  try {
    return (await firstValue(revudaClient().request(action).pipe(logFailure())))?.assetId ?? 0
  } catch {
    // The series must still open when this lookup fails.
    return 0
  }
}
