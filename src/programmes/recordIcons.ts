/*
 * Chooses the icon that marks a programme as recorded, or none when it has no recording of its
 * own.
 */
import { Program } from '@integration'

export type RecordIconName = 'record' | 'recordSeries'

export const getProgramRecordingIcon = (
  isRecorded: boolean | undefined,
  isSeriesRecorded: boolean | undefined,
): RecordIconName | undefined => {
  // Tested first, so a recording flagged as both shows the series icon.
  if (isSeriesRecorded) return 'recordSeries'
  return isRecorded ? 'record' : undefined
}

/** By the kind of the programme's own recording. */
export const getRecordIconName = (asset: unknown): RecordIconName | undefined => {
  const record = asset instanceof Program ? asset.record : undefined
  return getProgramRecordingIcon(record?.isSingleRecord, record?.isSeriesRecord)
}
