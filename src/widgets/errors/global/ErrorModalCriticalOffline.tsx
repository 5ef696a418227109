import { ErrorType } from '@/errors/ErrorType'
import { NO_CONNECTION_ERROR_CODE } from '@/errors/errorConstants'
import { goOffline } from '@/errors/goOffline'
import { useKeyBlock } from '@/focus/keys/useHandleRCU'
import { i18n } from '@/localization/i18n'
import { ErrorModalFrame } from '../ErrorModalFrame'
import { RetryButtons } from '../RetryButtons'
import { useErrorModalRetry } from '../useErrorModalRetry'
import { messagesOffline } from './fallbackMessages'

export const ErrorModalCriticalOffline = () => {
  useKeyBlock()
  const { retrying, onTryAgain } = useErrorModalRetry(ErrorType.Offline)
  return (
    <ErrorModalFrame
      showIcon
      errorIcon="noInternet"
      showCross={false}
      showBackButton={false}
      title={i18n.t('page.Error.CriticalOffline.title') || messagesOffline.title}
      message={i18n.t('page.Error.CriticalOffline.description') || messagesOffline.description}
      errorCode={NO_CONNECTION_ERROR_CODE}
      buttons={
        <RetryButtons
          retrying={retrying}
          tryAgainTitle={i18n.t('page.Error.tryAgain') || messagesOffline.tryAgain}
          onTryAgain={onTryAgain}
          goOfflineTitle={i18n.t('page.Error.goOffline') || messagesOffline.goOffline}
          onGoOffline={goOffline}
        />
      }
    />
  )
}
