import type { Program } from '../../integration'
import { RevudaRecordingStatus } from '../../service-client/types/recordings'
import { ErrorType } from '../errors/ErrorType'
import { errorStore } from '../errors/errorStore'
import { i18n } from '../localization/i18n'
import { askToConfirm } from '../navigation/askToConfirm'
import {
  actsOnSeries,
  getRecordingOperationType,
  needsRecordChoice,
  RecordButtonOperationType,
  RecordButtonType,
  type RecordingState,
} from './recordingRules'

const { recorded, recording } = RevudaRecordingStatus

/** What has been recorded can't be brought back. A planned recording can be planned again. */
const mayRemove = async ({ record }: Program): Promise<boolean> => {
  const status = record?.data.status
  if (status !== recorded && status !== recording) return true
  return askToConfirm({
    title: i18n.t('page.ProgramDetails.deleteRecording.title'),
    body: i18n.t('page.ProgramDetails.deleteRecording.body'),
    confirm: i18n.t('page.ProgramDetails.deleteRecording.delete'),
    decline: i18n.t('page.ProgramDetails.deleteRecording.keep'),
  })
}

const changeRecording = async (program: Program, type: RecordButtonType, state: RecordingState) => {
  if (type === RecordButtonType.grouped && needsRecordChoice(state))
    return { error: '', message: 'no record method was found' }
  const isSeries = actsOnSeries(type, state)
  if (getRecordingOperationType(type, state) === RecordButtonOperationType.cancelRecord)
    return (await mayRemove(program)) ? program.removeRecord(isSeries ? 'SERIES' : 'SINGLE') : undefined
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
