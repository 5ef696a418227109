/*
 * Copies seven fields of the service's series recording unchanged; a further field has to be named
 * here to get through.
 */
import type { RevudaSeriesRecording } from '../../../service-client/types/recordings'
import type { NormalizedSeriesRecord } from '../../catalogue/assets/recordings'
import { pick } from '../../foundation/utils/pick'

export const normalizingSeriesRecord = (recording: RevudaSeriesRecording): NormalizedSeriesRecord =>
  pick(recording, 'id', 'type', 'epgId', 'seriesId', 'channelId', 'updateDate', 'createDate')
