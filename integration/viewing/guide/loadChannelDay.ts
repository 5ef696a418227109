import type { Observable } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import { creatorEntityStore } from '../../catalogue/entities/creatorEntityStore'
import { firstValue } from '../../foundation/client/firstValue'
import { endOfDay } from '../../foundation/utils/time'
import type { EpgRequest } from '../liveTv/EpgRequest'
import { getEpgDataV2 } from '../liveTv/getEpgDataV2'

/** How many days the guide reaches back and forward. */
export interface GuideRange {
  maxEpgDateBackward: number
  maxEpgDateForward: number
}

/** `day` is local midnight. */
export const toDayWindow = (day: number) => ({ startTime: day, endTime: endOfDay(day) })

/** The programmes as entities: none for a day outside the range, undefined when cancelled. Rejects on failure. */
export const loadChannelDay = async (
  request: EpgRequest,
  { maxEpgDateBackward, maxEpgDateForward }: GuideRange,
  cancelSignal: Observable<unknown>,
) => {
  const look = { ...request, isLook: true }
  const records = await firstValue(
    getEpgDataV2(look, false, getNow(), true, cancelSignal, maxEpgDateBackward, maxEpgDateForward, true),
  )
  return records?.map(record => creatorEntityStore(record))
}
