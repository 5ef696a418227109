import { appStore } from '@integration'
import { reaction } from 'mobx'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { logger } from '@/logging/logger'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { sessionStore } from '@/parental/sessionStore'
import { endPlayback } from '@/player/control/endPlayback'
import { runState } from '@/stores/runState'

/**
 * When the login is lost, stops playback at once. After the boot that follows, the initial screen leads on: to the
 * sign-in, or to the home page where the device has signed itself in again.
 */
export const useAutoLogout = (): void => {
  useRunOnMount(() => {
    let isLogoutPending = false

    const stopWatchingLogin = reaction(
      () => appStore.loginStore.isAnonymous,
      isAnonymous => {
        if (!isAnonymous) return
        endPlayback()
        sessionStore.resetAgeRestriction()
        runState.resetStore()
        isLogoutPending = true
        logger.log('Auto-logout happened', { category: 'LOGIN' })
      },
    )

    const stopWatchingBoot = reaction(
      () => appStore.isReady,
      isReady => {
        if (!isReady || !isLogoutPending) return
        isLogoutPending = false
        navigationServices.replaceRoot(Screens.InitialScreen)
      },
    )

    return () => {
      stopWatchingLogin()
      stopWatchingBoot()
    }
  })
}
