import { appStore } from '@integration'
import { showFailure } from '@/errors/useFailures'
import { navigateToAfterAuthenticated } from '@/navigation/navigateToAfterAuthenticated'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { runState } from '@/stores/runState'

/** Never fails: a failure is shown here, and the popup stays usable. */
export const removeDeviceFromHousehold = async (udid: string): Promise<void> => {
  if (!appStore.isReady) return
  const { deviceStore, concurrencyStore, loginStore } = appStore
  // No page has been shown yet.
  const isFromLimitScreen = !runState.currentPageLink
  const popupKey = navigationServices.getCurrentRoute()?.key
  const isPopupInFront = () => navigationServices.getCurrentRoute()?.key === popupKey

  try {
    const { success } = await deviceStore.removeHouseholdDevice(udid, isFromLimitScreen)
    // It was this device: the sign-out decides where the viewer goes.
    if (loginStore.isAnonymous) return
    if (!success) {
      await concurrencyStore.getConcurrencyDetails()
      if (isPopupInFront()) navigationServices.navigate(Screens.DeviceRemovalFrequencyModal)
    } else if (isFromLimitScreen && !deviceStore.deviceLimitExceeded) navigateToAfterAuthenticated()
    else if (isPopupInFront()) navigationServices.goBack()
  } catch {
    showFailure()
  }
}
