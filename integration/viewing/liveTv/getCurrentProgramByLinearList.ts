import { NEVER, type Observable } from 'rxjs'
import { getNow } from '../../../service-client/core/serviceTime'
import type { NormalizedProgram } from '../../catalogue/assets/assetToProgram'
import { MAX_EPG_PERIOD } from '../../foundation/constants/categoryTree'
import { endOfDay, startOfDay } from '../../foundation/utils/time'
import { getEpgDataV2 } from './getEpgDataV2'

interface CurrentProgramQuery {
  linearIdList: readonly number[]
  /** Milliseconds since 1970. */
  liveTimestamp?: number
  /** Loads and caches the whole day. */
  allDayEpg?: boolean
  loadMosaicPrograms?: boolean
  /** Without it, a failed search gives an empty list. */
  rethrowErrors?: boolean
  /** Asks the service, whatever is cached. */
  forceUpdate?: boolean
}

/** The programmes on air at a moment. */
export const getCurrentProgramByLinearList = ({
  linearIdList,
  liveTimestamp = getNow(),
  allDayEpg = true,
  loadMosaicPrograms = false,
  rethrowErrors = false,
  forceUpdate = false,
}: CurrentProgramQuery): Observable<NormalizedProgram[]> =>
  getEpgDataV2(
    {
      startTime: startOfDay(liveTimestamp),
      endTime: endOfDay(liveTimestamp),
      linearIdList: [...linearIdList].sort((a, b) => a - b),
      loadMosaicPrograms,
      forceUpdate,
    },
    true,
    liveTimestamp,
    allDayEpg,
    NEVER,
    MAX_EPG_PERIOD,
    MAX_EPG_PERIOD,
    rethrowErrors,
  )
