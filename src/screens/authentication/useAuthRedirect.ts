import { appStore } from '@integration'
import { when } from 'mobx'
import { useEffect } from 'react'
import { showFailure } from '@/errors/useFailures'
import { navigateToAfterAuthenticated } from '@/navigation/navigateToAfterAuthenticated'
import { navigateToAfterAuthenticationLost } from '@/navigation/navigateToAfterAuthenticationLost'
import { navigateToDeviceLimitReachedScreen } from '@/navigation/navigateToDeviceLimitReachedScreen'

/** Leaves the sign-in screens once the viewer is signed in. Call it in an observer. */
export const useAuthRedirect = (skip = false): void => {
  const { isAnonymous } = appStore.loginStore
  useEffect(() => {
    if (isAnonymous || skip) return
    if (appStore.deviceStore.deviceLimitExceeded) navigateToDeviceLimitReachedScreen()
    else navigateToAfterAuthenticated()
  }, [isAnonymous, skip])
}

const leaveDuringPostLogin = () => {
  const { loginStore } = appStore
  navigateToAfterAuthenticated()
  // Outlives the screen: the sign-in can still fail, and the home page would then open for nobody.
  when(
    () => !loginStore.isAnonymous || !loginStore.isPostLoginProcessing,
    () => {
      if (!loginStore.isAnonymous) return
      navigateToAfterAuthenticationLost()
      showFailure()
    },
  )
}

/** Leaves earlier: as soon as the service has accepted the viewer, while their data still loads. */
export const usePostLoginRedirect = (): void =>
  useEffect(() => when(() => appStore.loginStore.isPostLoginProcessing, leaveDuringPostLogin), [])
