import { type Program, RecordsErrorCodeEnum } from '@integration'
import { observable, runInAction } from 'mobx'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { i18n } from '@/localization/i18n'
import { askToConfirm } from '@/navigation/askToConfirm'
import { navigationServices } from '@/navigation/navigationServices'
import { createMoment } from '@/utils/createMoment'
import { getProgramName, getSeriesTitle } from './programTexts'
import {
  actsOnSeries,
  getIsRecordable,
  getRecordingOperationType,
  getRecordingState,
  needsRecordChoice,
  RecordButtonOperationType,
  RecordButtonType,
  RecordingState,
} from './recordingRules'
import { getRecordingStage } from './recordingStage'

/** Finished episodes stay, but the service also ends a recording of the series that is running. */
const mayStopSeries = async (program: Program): Promise<boolean> => {
  const title = getSeriesTitle(program)
  const route = navigationServices.getCurrentRoute()?.key
  const isRunning = await program.isSeriesBeingRecorded()
  // The viewer has gone elsewhere, where the question would come out of nowhere.
  if (navigationServices.getCurrentRoute()?.key !== route) return false
  return askToConfirm({
    title: i18n.t('page.ProgramDetails.stopSeries.title'),
    body: i18n.t(isRunning ? 'page.ProgramDetails.stopSeries.bodyRunning' : 'page.ProgramDetails.stopSeries.body', {
      title,
    }),
    confirm: i18n.t('page.ProgramDetails.stopSeries.stop'),
    decline: i18n.t('page.ProgramDetails.stopRecording.keep'),
  })
}

/** What has been recorded can't be brought back. A planned recording can be planned again. */
const mayRemove = async (program: Program): Promise<boolean> => {
  const title = getProgramName(program)
  switch (getRecordingStage(program)) {
    case 'finished':
      return askToConfirm({
        title: i18n.t('page.ProgramDetails.deleteRecording.title'),
        body: i18n.t('page.ProgramDetails.deleteRecording.body', { title }),
        confirm: i18n.t('page.ProgramDetails.deleteRecording.delete'),
        decline: i18n.t('page.ProgramDetails.deleteRecording.keep'),
      })
    case 'running':
      return askToConfirm({
        title: i18n.t('page.ProgramDetails.stopRecording.title'),
        body: i18n.t('page.ProgramDetails.stopRecording.body', { title }),
        confirm: i18n.t('page.ProgramDetails.stopRecording.stop'),
        decline: i18n.t('page.ProgramDetails.stopRecording.keep'),
      })
    default:
      return true
  }
}

const changeRecording = async (program: Program, type: RecordButtonType, state: RecordingState) => {
  if (type === RecordButtonType.grouped && needsRecordChoice(state))
    return { error: '', message: 'no record method was found' }
  const isSeries = actsOnSeries(type, state)
  if (getRecordingOperationType(type, state) === RecordButtonOperationType.cancelRecord) {
    const isWanted = await (isSeries ? mayStopSeries(program) : mayRemove(program))
    return isWanted ? program.removeRecord(isSeries ? 'SERIES' : 'SINGLE') : undefined
  }
  if (!isSeries) return program.addRecord()
  // Without a series id the call would record this one programme.
  if (!program.data.seriesId) throw new Error('The programme belongs to no series')
  return program.addRecord(program.data.seriesId)
}

const FAILURES = {
  full: 'page.ProgramDetails.recorderFullMessage',
  add: 'page.ProgramDetails.recordErrorMessage',
  remove: 'page.ProgramDetails.removeErrorMessage',
  notRecordable: 'page.ProgramDetails.notRecordable',
} as const

const tell = (failure: keyof typeof FAILURES): void =>
  errorStore.addError({ type: ErrorType.RecordingError, errorTitle: i18n.t(FAILURES[failure]) })

/** Says so instead of offering buttons that do nothing. Returns false for a programme that can be recorded. */
export const refuseRecording = (program: Program): boolean => {
  const isRefused = !getIsRecordable(program) && getRecordingState(program) === RecordingState.notRecorded
  if (isRefused) tell('notRecordable')
  return isRefused
}

const changing = observable.set<number>()

/** Whoever doubts a press presses again. That would take the recording back, without a word. */
const justAdded = createMoment(1000)

/** A press is being carried out, or waits for the viewer's answer. */
export const isRecordingChanging = ({ id }: Program): boolean => changing.has(id)

/**
 * The press action of a record button or key. It asks before anything is lost, and always resolves: a refusal or a
 * failure is shown as `RecordingError`. A second press meanwhile does nothing, nor does it undo what has just been added.
 */
export const getRecordingMethod =
  (program: Program, type: RecordButtonType, state: RecordingState) => async (): Promise<void> => {
    const { id } = program
    if (changing.has(id)) return
    const isRemoval = getRecordingOperationType(type, state) === RecordButtonOperationType.cancelRecord
    if (isRemoval && justAdded.isOn(id)) return
    runInAction(() => changing.add(id))
    let failure: keyof typeof FAILURES | undefined
    try {
      const error = (await changeRecording(program, type, state))?.error
      if (error) failure = error === RecordsErrorCodeEnum.ExceededQuota ? 'full' : 'add'
      else if (!isRemoval) justAdded.begin(id)
    } catch {
      failure = isRemoval ? 'remove' : 'add'
    } finally {
      runInAction(() => changing.delete(id))
    }
    if (failure) tell(failure === 'add' && !getIsRecordable(program) ? 'notRecordable' : failure)
  }
