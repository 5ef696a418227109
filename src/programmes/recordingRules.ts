import { Program } from '../../integration'
import { i18n } from '../localization/i18n'
import { COLORS } from '../ui/colors'
import { isPurchasedAsset } from './assetPredicates'
import type { RecordIconName } from './recordIcons'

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
  cancelRecord = 'cancel',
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

/** With exactly one recording there is nothing to choose: a cancel removes that one. */
export const needsRecordChoice = (state: RecordingState): boolean => state === notRecorded || state === singleAndSeries

export const isRecordModalVisible = (program: Program, isAllowed: boolean): boolean =>
  isAllowed && needsRecordChoice(getRecordingState(program))

export const getRecordingOperationType = (type: RecordButtonType, state: RecordingState): RecordButtonOperationType =>
  CANCELLING_STATES[type].includes(state) ? RecordButtonOperationType.cancelRecord : RecordButtonOperationType.record

export const actsOnSeries = (type: RecordButtonType, state: RecordingState): boolean =>
  type === RecordButtonType.series || (type === RecordButtonType.grouped && CANCELLING_STATES.series.includes(state))

export const getRecordButtonIconName = (type: RecordButtonType, state: RecordingState): RecordIconName =>
  actsOnSeries(type, state) ? 'recordSeries' : 'record'

export const getRecordButtonIconColor = (operation: RecordButtonOperationType, defaultColor: string): string =>
  operation === RecordButtonOperationType.cancelRecord ? COLORS.recordRed : defaultColor

/** Languages order the words differently. An operator without a whole text gets the words one after another. */
export const getRecordButtonTitle = (type: RecordButtonType, operation: RecordButtonOperationType): string => {
  const action = i18n.t(`page.ProgramDetails.${operation}`) ?? ''
  if (type !== RecordButtonType.series && type !== RecordButtonType.episode) return action
  return (
    i18n.t(`page.ProgramDetails.${operation}.${type}`) || `${action} ${i18n.t(`page.ProgramDetails.${type}`) ?? ''}`
  )
}
