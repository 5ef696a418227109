import { appStore } from '@integration'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { navigateToAfterAuthenticated } from '@/navigation/navigateToAfterAuthenticated'
import { navigateToAfterAuthenticationLost } from '@/navigation/navigateToAfterAuthenticationLost'
import { navigateToDeviceLimitReachedScreen } from '@/navigation/navigateToDeviceLimitReachedScreen'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { useBackButton } from '@/platform/back/useBackButton'

const redirect = () => {
  if (appStore.loginStore.isAnonymous) navigateToAfterAuthenticationLost()
  else if (appStore.deviceStore.deviceLimitExceeded) navigateToDeviceLimitReachedScreen()
  else navigateToAfterAuthenticated()
}

/** Draws nothing: it sends the viewer to the sign-in, to the device limit or to the home page. */
export const InitialScreen = () => {
  useRunOnMount(() => {
    // The navigator handles actions only after its own effects have run.
    const timer = setTimeout(redirect)
    return () => clearTimeout(timer)
  })

  useBackButton(() => {
    const isCurrent = navigationServices.getCurrentScreen() === Screens.InitialScreen
    if (isCurrent) redirect()
    return isCurrent
  })

  return null
}
