import { useState } from 'react'
import { ErrorType } from '@/errors/ErrorType'
import { WAIT_TIME_WHEN_USER_CAN_RETRY_MS } from '@/errors/errorConstants'
import { errorStore } from '@/errors/errorStore'
import { useTimeout } from '@/hooks/useTimeout'
import { i18n } from '@/localization/i18n'
import { leaveScreen } from '@/navigation/leaveScreen'
import { picture } from '@/picture/picture'
import { playerStore } from '@/player/PlayerStore'
import { isRentalOver } from '@/programmes/assetPredicates'
import { ErrorButton } from '@/widgets/errors/ErrorButton'
import { ErrorModal } from '@/widgets/errors/ErrorModal'
import { ErrorModalButtonSeparator } from '@/widgets/errors/ErrorModalButtonSeparator'
import { errorButtonIds } from '@/widgets/errors/errorButtonIds'
import { usePlayerUserActions } from '../hooks/usePlayerUserActions'

const getCause = (): 'rentalOver' | 'notInPlan' | 'generic' => {
  if (isRentalOver(playerStore.asset)) return 'rentalOver'
  return picture.state.failure?.isNotInPlan ? 'notInPlan' : 'generic'
}

/** Not every operator has a text for each cause. */
const getText = (cause: ReturnType<typeof getCause>, part: 'title' | 'description') =>
  i18n.t(`page.Error.Player.${cause}.${part}`) || i18n.t(`page.Error.Player.generic.${part}`)

export const PlayerErrorModal = () => {
  const [loading, setLoading] = useState(false)
  const [errorCode] = useState(() => errorStore.getError(ErrorType.PlayerError)?.errorCode)
  const [cause] = useState(getCause)
  const isOver = cause === 'rentalOver'
  const { retry } = usePlayerUserActions()
  const timeout = useTimeout()

  const tryAgain = async (): Promise<void> => {
    if (loading) return
    setLoading(true)
    // With the picture the message goes.
    if (!(await retry())) timeout.start(() => setLoading(false), WAIT_TIME_WHEN_USER_CAN_RETRY_MS)
  }

  return (
    <ErrorModal
      showIcon
      showCross={false}
      showBackButton={false}
      title={getText(cause, 'title')}
      message={getText(cause, 'description')}
      errorCode={isOver ? undefined : errorCode}
      onRequestClose={leaveScreen}
      buttons={
        <>
          {!isOver && (
            <>
              <ErrorButton
                focusableId={errorButtonIds.tryAgain}
                requestFocus
                title={i18n.t('page.Error.tryAgain')}
                loading={loading}
                onPress={tryAgain}
              />
              <ErrorModalButtonSeparator />
            </>
          )}
          <ErrorButton
            focusableId={errorButtonIds.back}
            requestFocus={isOver}
            title={i18n.t('widget.ExitPopup.backButton')}
            disabled={loading}
            onPress={leaveScreen}
          />
        </>
      }
    />
  )
}
