import type { EpgItem, Program } from '@integration'
import { formatDateTime } from '@/localization/formatDateTime'
import { i18n } from '@/localization/i18n'
import { shouldAssetBeLocked } from '@/parental/shouldAssetBeLocked'
import { getProgramTitle } from '@/programmes/programTexts'
import { getProgramRecordingIcon } from '@/programmes/recordIcons'

export const getShownTitle = (program: Program): string | undefined =>
  shouldAssetBeLocked(program) ? i18n.t('page.Program.restricted') : getProgramTitle(program)

export const getRecordIcon = ({ record, seriesRecord }: Program) =>
  getProgramRecordingIcon(Boolean(record), Boolean(seriesRecord))

export const getTimeSpan = ({ data }: EpgItem, separator = '-'): string =>
  [data.startDate, data.endDate].map(time => formatDateTime(time, 'hoursMinutes')).join(separator)
