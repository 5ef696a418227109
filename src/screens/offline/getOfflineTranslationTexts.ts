import { NO_CONNECTION_ERROR_CODE } from '@/errors/errorConstants'
import { getStartFailure } from '@/errors/startFailure'
import { i18n } from '@/localization/i18n'

/** Texts that replace the offline screen's own. */
export interface OfflineInformation {
  title?: string | undefined
  description?: string | undefined
  errorCodeText?: string | undefined
}

export interface OfflineScreenProps {
  offlineInformation?: OfflineInformation | undefined
}

/** Falls back to English: without the service there may be no translations. */
export const getOfflineTranslationTexts = ({ title, description, errorCodeText }: OfflineInformation = {}) => ({
  title: title || i18n.t('page.Error.noConnectionTitle') || 'No Connection',
  description:
    description ||
    getStartFailure() ||
    i18n.t('page.Error.noConnectionDescription') ||
    'Please check your internet connection and try again',
  buttonTitle: i18n.t('page.Error.tryAgain') || 'Try again',
  errorCodeText: errorCodeText || `${i18n.t('page.Error.errorCode') || 'Error code'}: ${NO_CONNECTION_ERROR_CODE}`,
})
