import { isLauncher } from '@/platform/device'
import { ErrorButton } from './ErrorButton'
import { ErrorModalButtonSeparator } from './ErrorModalButtonSeparator'
import { errorButtonIds } from './errorButtonIds'

interface RetryButtonsProps {
  retrying: boolean
  tryAgainTitle: string | undefined
  onTryAgain: () => void
  goOfflineTitle: string | undefined
  onGoOffline: () => void
}

/** The buttons for a lost connection. Only the launcher has a use without the service. */
export const RetryButtons = ({
  retrying,
  tryAgainTitle,
  onTryAgain,
  goOfflineTitle,
  onGoOffline,
}: RetryButtonsProps) => (
  <>
    <ErrorButton
      focusableId={errorButtonIds.tryAgain}
      requestFocus
      title={tryAgainTitle}
      loading={retrying}
      onPress={onTryAgain}
    />
    {isLauncher() ? (
      <>
        <ErrorModalButtonSeparator />
        <ErrorButton
          focusableId={errorButtonIds.goOffline}
          title={goOfflineTitle}
          disabled={retrying}
          onPress={onGoOffline}
        />
      </>
    ) : null}
  </>
)
