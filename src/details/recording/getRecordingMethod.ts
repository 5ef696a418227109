import type { Program } from '../../../integration'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import {
  actsOnSeries,
  getRecordingOperationType,
  needsRecordChoice,
  RecordButtonOperationType,
  RecordButtonType,
  type RecordingState,
} from './recordingRules'

const changeRecording = async (program: Program, type: RecordButtonType, state: RecordingState) => {
  if (type === RecordButtonType.grouped && needsRecordChoice(state))
    return { error: '', message: 'no record method was found' }
  const isSeries = actsOnSeries(type, state)
  if (getRecordingOperationType(type, state) === RecordButtonOperationType.cancelRecord)
    return program.removeRecord(isSeries ? 'SERIES' : 'SINGLE')
  if (!isSeries) return program.addRecord()
  // Without a series id the call would record this one programme.
  if (!program.data.seriesId) throw new Error('The programme belongs to no series')
  return program.addRecord(program.data.seriesId)
}

/** The press action of a record button. It always resolves: a refusal or a failure is shown as `RecordingError`. */
export const getRecordingMethod =
  (program: Program, type: RecordButtonType, state: RecordingState) => async (): Promise<void> => {
    const hasFailed = await changeRecording(program, type, state).then(
      result => Boolean(result?.error),
      () => true,
    )
    if (hasFailed) errorStore.addError({ type: ErrorType.RecordingError })
  }
