import { NO_CONNECTION_ERROR_CODE } from '@/errors/errorConstants'
import { getStartFailure } from '@/errors/startFailure'
import { i18n } from '@/localization/i18n'
import { messagesCritical } from '@/widgets/errors/global/fallbackMessages'

/** Texts that replace the offline screen's own. */
export interface OfflineInformation {
  title?: string | undefined
  description?: string | undefined
  errorCodeText?: string | undefined
}

export interface OfflineScreenProps {
  offlineInformation?: OfflineInformation | undefined
}

/** The service answers, and only a part of it that a start needs is away: the viewer's connection is in order. */
export const getFailedStartTexts = (): OfflineInformation => ({
  title: i18n.t('page.Error.Critical.title') || messagesCritical.title,
  description: getStartFailure() || i18n.t('page.Error.Critical.description') || messagesCritical.description,
  errorCodeText: '',
})

/** Falls back to English: without the service there may be no translations. */
export const getOfflineTranslationTexts = ({ title, description, errorCodeText }: OfflineInformation = {}) => ({
  title: title || i18n.t('page.Error.noConnectionTitle') || 'No Connection',
  description:
    description ||
    getStartFailure() ||
    i18n.t('page.Error.noConnectionDescription') ||
    'Please check your internet connection and try again',
  buttonTitle: i18n.t('page.Error.tryAgain') || 'Try again',
  errorCodeText: errorCodeText ?? `${i18n.t('page.Error.errorCode') || 'Error code'}: ${NO_CONNECTION_ERROR_CODE}`,
})
