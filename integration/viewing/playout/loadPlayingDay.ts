import { NEVER } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import { isEpgCacheOn, keepEpgCacheDay } from '../../catalogue/caches/epgCache'
import { firstValue } from '../../foundation/client/firstValue'
import { MAX_EPG_PERIOD } from '../../foundation/constants/categoryTree'
import { endOfDay, startOfDay } from '../../foundation/utils/time'
import { isMosaicSupported } from '../assembly/mosaicEvents'
import { getEpgDataV2, toEpgDayKey } from '../liveTv/getEpgDataV2'

/**
 * Has the guide's day at a moment ready for the channel that plays, whatever the cache's limit: a channel's viewers
 * must not all ask for the next programme in the second in which the last one ends. Rejects on failure.
 * @param isRefresh Loads it anew where the operator wants no cached guide.
 */
export const loadPlayingDay = async (linearId: number, moment: number, isRefresh = false) => {
  const day = { startTime: startOfDay(moment), endTime: endOfDay(moment), loadMosaicPrograms: isMosaicSupported() }
  keepEpgCacheDay(toEpgDayKey(linearId, day))
  const request = { ...day, linearIdList: [linearId], forceUpdate: isRefresh && !isEpgCacheOn() }
  await firstValue(getEpgDataV2(request, false, getNow(), true, NEVER, MAX_EPG_PERIOD, MAX_EPG_PERIOD, true))
}
