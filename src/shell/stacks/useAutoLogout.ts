import { reaction } from 'mobx'
import { appStore } from '../../../integration'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { useRunOnMount } from '../../hooks/useRunOnMount'
import { logger } from '../../logging/logger'
import { navigateToAfterAuthenticationLost } from '../../navigation/navigateToAfterAuthenticationLost'
import { endPlayback } from '../../player/control/endPlayback'
import { store } from '../../stores/store'

/** When the login is lost, stops playback at once and shows the sign-in after the reboot that follows. */
export const useAutoLogout = (): void => {
  useRunOnMount(() => {
    let isLogoutPending = false

    const stopWatchingLogin = reaction(
      () => appStore.loginStore.isAnonymous,
      isAnonymous => {
        if (!isAnonymous) return
        endPlayback()
        errorStore.clearErrors(ErrorType.PlayerConcurrencyError)
        store.session.resetStore()
        store.resetStore()
        isLogoutPending = true
        logger.log('Auto-logout happened', { category: 'LOGIN' })
      },
    )

    const stopWatchingBoot = reaction(
      () => appStore.isReady,
      isReady => {
        if (!isReady || !isLogoutPending) return
        isLogoutPending = false
        navigateToAfterAuthenticationLost()
      },
    )

    return () => {
      stopWatchingLogin()
      stopWatchingBoot()
    }
  })
}
