import { NO_CONNECTION_ERROR_CODE } from '@/errors/errorConstants'
import { i18n } from '@/localization/i18n'
import { ErrorModal } from './ErrorModal'
import type { ErrorModalProps } from './ErrorModalProps'
import { RetryButtons } from './RetryButtons'
import { useNoConnectionErrorModal } from './useNoConnectionErrorModal'

/** Shown in place of a playback that has lost its connection. */
export const NoConnectionErrorModal = ({ onRequestClose }: Pick<ErrorModalProps, 'onRequestClose'>) => {
  const { retrying, retryConnection, goOfflinePress } = useNoConnectionErrorModal()
  return (
    <ErrorModal
      showIcon
      errorIcon="noInternet"
      showCross={false}
      showBackButton={false}
      title={i18n.t('page.Error.Player.noConnection.title')}
      message={i18n.t('page.Error.Player.noConnection.description')}
      errorCode={NO_CONNECTION_ERROR_CODE}
      onRequestClose={onRequestClose}
      buttons={
        <RetryButtons
          retrying={retrying}
          tryAgainTitle={i18n.t('page.Error.tryAgain')}
          onTryAgain={retryConnection}
          goOfflineTitle={i18n.t('page.Error.goOffline')}
          onGoOffline={goOfflinePress}
        />
      }
    />
  )
}
