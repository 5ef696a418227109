import { runInAction } from 'mobx'
import { isInternetReachable } from '../../environment/isInternetReachable'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { i18n } from '../../localization/i18n'
import { navigationServices } from '../../navigation/navigationServices'
import { Screens } from '../../navigation/Screens'
import { sessionStore } from '../../parental/sessionStore'
import { closePlayerOverlays } from '../closePlayerOverlays'
import { playerStore } from '../PlayerStore'
import { recovery } from '../recovery/recovery'

/** The player screen shows its errors itself. */
const isOnPlayerScreen = (): boolean => navigationServices.getCurrentScreen() === Screens.PlayerScreen

export const raisePlayerError = (errorCode?: string): void => {
  const disablePopup = navigationServices.isInHistory(Screens.PlayerScreen)
  // The home page's banner says nothing to a viewer who has opened the player meanwhile.
  const isReported = errorStore.errors.some(
    error => error.type === ErrorType.PlayerError && Boolean(error.disablePopup) === disablePopup,
  )
  if (isReported || recovery.state.isKnown) return
  closePlayerOverlays()
  errorStore.addError({
    type: ErrorType.PlayerError,
    errorCode,
    errorTitle: i18n.t('page.Error.Player.generic.title'),
    disablePopup,
  })
}

export const triggerPlayerConcurrencyError = (): void => {
  if (recovery.state.isKnown) return
  errorStore.addError({
    type: ErrorType.PlayerConcurrencyError,
    disablePopup: isOnPlayerScreen(),
    popup: { icon: 'concurrency' },
  })
}

const hasConnectionError = (): boolean => errorStore.hasError(ErrorType.PlayerNoConnectionError)

/** Resolves true when there is no connection; the error is then in the error store. */
export const checkConnectionError = async (): Promise<boolean> => {
  if (hasConnectionError()) return true
  if (await isInternetReachable()) return false
  // Two checks can overlap.
  if (hasConnectionError()) return true
  runInAction(() => {
    playerStore.isPlaying = false
    closePlayerOverlays()
    sessionStore.resetAgeRestriction()
    errorStore.addError({ type: ErrorType.PlayerNoConnectionError, disablePopup: true })
  })
  return true
}
