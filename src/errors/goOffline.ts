import { analyticsEvents } from '@integration'
import { runInAction } from 'mobx'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { AppStoreState } from '@/stores/AppStoreState'
import { connectivityStore } from '@/stores/connectivityStore'
import { runState } from '@/stores/runState'
import { errorStore } from './errorStore'

/** Switches to the offline screens. Only a restart or a new boot leads back. */
export const goOffline = (): void => {
  runInAction(() => {
    connectivityStore.setBackendConnectivity(analyticsEvents.Connectivity.offline)
    errorStore.clearAllErrors()
    runState.appStoreState = AppStoreState.LOADED_OFFLINE
  })
  if (navigationServices.getCurrentScreen() !== Screens.OfflineScreen) navigationServices.replace(Screens.OfflineScreen)
}
