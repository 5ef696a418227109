import { when } from 'mobx'
import { useEffect } from 'react'
import { appStore } from '../../../integration'
import { navigateToAfterAuthenticated } from '../../navigation/navigateToAfterAuthenticated'
import { navigateToDeviceLimitReachedScreen } from '../../navigation/navigateToDeviceLimitReachedScreen'

/** Leaves the sign-in screens once the viewer is signed in. Call it in an observer. */
export const useAuthRedirect = (skip = false): void => {
  const { isAnonymous } = appStore.loginStore
  useEffect(() => {
    if (isAnonymous || skip) return
    if (appStore.deviceStore.deviceLimitExceeded) navigateToDeviceLimitReachedScreen()
    else navigateToAfterAuthenticated()
  }, [isAnonymous, skip])
}

/** Leaves earlier: as soon as the service has accepted the viewer, while their data still loads. */
export const usePostLoginRedirect = (): void =>
  useEffect(() => when(() => appStore.loginStore.isPostLoginProcessing, navigateToAfterAuthenticated), [])
