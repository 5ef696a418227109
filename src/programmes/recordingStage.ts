import type { Program } from '@integration'
import { getShownTime } from '@integration'

export type RecordingStage = 'planned' | 'running' | 'finished'

/**
 * How far the programme's own recording is; undefined without one. Its times and the service's clock decide: the status
 * in `record` may have been listed days ago. An observer follows the minute.
 */
export const getRecordingStage = ({ record, data: { startDate, endDate } }: Program): RecordingStage | undefined => {
  if (!record) return undefined
  const now = getShownTime()
  if (now < startDate) return 'planned'
  return now < endDate ? 'running' : 'finished'
}
