import type { Program } from '../../../../integration'
import { getProgramTitle } from '../../../details/predicates/programTexts'
import { formatDateTime } from '../../../localization/formatDateTime'
import { i18n } from '../../../localization/i18n'
import { shouldAssetBeLocked } from '../../../parental/shouldAssetBeLocked'

export const getShownTitle = (program: Program): string | undefined =>
  shouldAssetBeLocked(program) ? i18n.t('page.Program.restricted') : getProgramTitle(program)

export const formatTimeSpan = ({ data }: Program): string =>
  `${formatDateTime(data.startDate, 'hoursMinutes')}-${formatDateTime(data.endDate, 'hoursMinutes')}`
