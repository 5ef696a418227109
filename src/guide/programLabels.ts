/*
 * Turns a guide item into the words and the icon that describe it, with separate answers for
 * loading, failed and locked items.
 */
import { type EpgItem, type Program, ProgramPlaceholder } from '@integration'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import { shouldAssetBeLocked } from '@/parental/shouldAssetBeLocked'
import { getProgramTitle } from '@/programmes/programTexts'
import { getProgramRecordingIcon } from '@/programmes/recordIcons'

/** Undefined while its programmes load. */
export const getShownTitle = (program: EpgItem): string | undefined => {
  // Placeholders leave here, since the lock check and the title below need a real programme.
  if (program instanceof ProgramPlaceholder) return program.hasFailed ? i18n.t('Program.notFound') : undefined
  return shouldAssetBeLocked(program) ? i18n.t('page.Program.restricted') : getProgramTitle(program)
}

export const getRecordIcon = ({ record, seriesRecord }: Program) =>
  getProgramRecordingIcon(Boolean(record), Boolean(seriesRecord))

/**
 * `join` writes a missing time as an empty string, so the separator stays.
 */
export const getTimeSpan = ({ data }: EpgItem, separator = '-'): string =>
  [data.startDate, data.endDate].map(time => formatDateTime(time, 'hoursMinutes')).join(separator)
