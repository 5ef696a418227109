import { Program } from '@integration'
import { i18n } from '@/localization/i18n'
import { COLORS } from '@/ui/colors'
import { isPurchasedAsset } from './assetPredicates'
import type { RecordIconName } from './recordIcons'
import { getRecordingStage, type RecordingStage } from './recordingStage'

export enum RecordingState {
  notRecorded = 'notRecorded',
  singleOnly = 'singleOnly',
  seriesOnly = 'seriesOnly',
  singleAndSeries = 'singleAndSeries',
}

export enum RecordButtonType {
  /** A programme that is not treated as part of a series. */
  single = 'single',
  series = 'series',
  /** This programme, as an episode of its series. */
  episode = 'episode',
  /** Stands for both episode and series, and opens a chooser when a choice is needed. */
  grouped = 'grouped',
}

export enum RecordButtonOperationType {
  record = 'record',
  /** Cancels what is planned: one programme, or the coming episodes of a series. */
  cancelRecord = 'cancel',
  /** Ends a running recording, which is lost. */
  stopRecord = 'stop',
  /** Deletes a finished recording. */
  deleteRecord = 'delete',
}

const { notRecorded, singleOnly, seriesOnly, singleAndSeries } = RecordingState

/** The states in which a button cancels a recording. In all others it records. */
const CANCELLING_STATES: Record<RecordButtonType, RecordingState[]> = {
  single: [singleOnly, singleAndSeries],
  episode: [singleOnly, singleAndSeries],
  series: [seriesOnly, singleAndSeries],
  grouped: [singleOnly, seriesOnly, singleAndSeries],
}

export const getIsRecordable = (asset: unknown): boolean =>
  asset instanceof Program && asset.isRecordable && isPurchasedAsset(asset) && !asset.isAdult

export const getRecordingState = ({ record, seriesRecord }: Program): RecordingState => {
  if (record) return seriesRecord ? singleAndSeries : singleOnly
  return seriesRecord ? seriesOnly : notRecorded
}

export const getRecordButtonType = (
  isGrouped: boolean | undefined,
  isEpisode: boolean | undefined,
): RecordButtonType => {
  if (isGrouped) return RecordButtonType.grouped
  return isEpisode ? RecordButtonType.episode : RecordButtonType.single
}

/** An episode that is left out of its recorded series can be taken in again. Only a lone recording leaves no choice. */
export const needsRecordChoice = (state: RecordingState): boolean => state !== singleOnly

export const isRecordModalVisible = (program: Program, isAllowed: boolean): boolean =>
  isAllowed && needsRecordChoice(getRecordingState(program))

export const getRecordingOperationType = (type: RecordButtonType, state: RecordingState): RecordButtonOperationType =>
  CANCELLING_STATES[type].includes(state) ? RecordButtonOperationType.cancelRecord : RecordButtonOperationType.record

export const actsOnSeries = (type: RecordButtonType, state: RecordingState): boolean =>
  type === RecordButtonType.series || (type === RecordButtonType.grouped && CANCELLING_STATES.series.includes(state))

export const getRecordButtonIconName = (type: RecordButtonType, state: RecordingState): RecordIconName =>
  actsOnSeries(type, state) ? 'recordSeries' : 'record'

export const getRecordButtonIconColor = (operation: RecordButtonOperationType, defaultColor: string): string =>
  operation === RecordButtonOperationType.record ? defaultColor : COLORS.recordRed

/** Languages order the words differently. An operator without a whole text gets the words one after another. */
export const getRecordButtonTitle = (type: RecordButtonType, operation: RecordButtonOperationType): string => {
  const action = i18n.t(`page.ProgramDetails.${operation}`) ?? ''
  if (type !== RecordButtonType.series && type !== RecordButtonType.episode) return action
  return (
    i18n.fromData(`page.ProgramDetails.${operation}.${type}`) ||
    `${action} ${i18n.t(`page.ProgramDetails.${type}`) ?? ''}`
  )
}

const REMOVALS: Record<RecordingStage, RecordButtonOperationType> = {
  planned: RecordButtonOperationType.cancelRecord,
  running: RecordButtonOperationType.stopRecord,
  finished: RecordButtonOperationType.deleteRecord,
}

/** What a record button of that kind does and says, by the programme's recordings and the time. */
export const getRecordButtonLook = (program: Program, type: RecordButtonType) => {
  const state = getRecordingState(program)
  // The episode may have been left out of its series, and can be taken in again.
  const isOpenChoice = type === RecordButtonType.grouped && state === seriesOnly
  const isSeries = type === RecordButtonType.series || isOpenChoice
  const isRemoval = getRecordingOperationType(type, state) !== RecordButtonOperationType.record
  const stage = isRemoval && !isSeries ? getRecordingStage(program) : undefined
  const operation = stage ? REMOVALS[stage] : getRecordingOperationType(type, state)
  return {
    operation,
    isRemoval,
    title:
      (isOpenChoice && i18n.t('page.ProgramDetails.changeRecording')) ||
      getRecordButtonTitle(isSeries ? RecordButtonType.series : type, operation),
    iconName: getRecordButtonIconName(type, state),
  }
}
