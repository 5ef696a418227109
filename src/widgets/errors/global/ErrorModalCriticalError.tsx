import { observer } from 'mobx-react-lite'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { getStartFailure } from '@/errors/startFailure'
import { useKeyBlock } from '@/focus/keys/useHandleRCU'
import { i18n } from '@/localization/i18n'
import { navigateToDevtools } from '@/navigation/navigateToDevtools'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { isTV } from '@/platform/device'
import { ErrorButton } from '../ErrorButton'
import { ErrorModalButtonSeparator } from '../ErrorModalButtonSeparator'
import { ErrorModalFrame } from '../ErrorModalFrame'
import { useErrorModalRetry } from '../useErrorModalRetry'
import { messagesCritical } from './fallbackMessages'

export const ErrorModalCriticalError = observer(() => {
  useKeyBlock()
  const { retrying, onTryAgain, focusableIds } = useErrorModalRetry(ErrorType.Critical)
  return (
    <ErrorModalFrame
      showIcon
      showCross={false}
      showBackButton={false}
      title={i18n.t('page.Error.Critical.title') || messagesCritical.title}
      message={getStartFailure() ?? (i18n.t('page.Error.Critical.description') || messagesCritical.description)}
      errorCode={errorStore.getError(ErrorType.PlayerError)?.errorCode}
      buttons={
        <>
          {/* A tester's settings can be the reason. On television a key leads to the tools. */}
          {!isTV && getDevtoolsEnabled() ? (
            <>
              <ErrorButton focusableId={focusableIds.devtools} title="Dev Tools" onPress={navigateToDevtools} />
              <ErrorModalButtonSeparator />
            </>
          ) : null}
          <ErrorButton
            focusableId={focusableIds.tryAgain}
            requestFocus
            title={i18n.t('page.Error.tryAgain') || messagesCritical.tryAgain}
            loading={retrying}
            onPress={onTryAgain}
          />
        </>
      }
    />
  )
})
