import { runInAction } from 'mobx'
import { analyticsEvents } from '../../integration'
import { navigationServices } from '../navigation/navigationServices'
import { Screens } from '../navigation/Screens'
import { endPlayback } from '../player/control/endPlayback'
import { playerStore } from '../player/PlayerStore'
import { AppStoreState } from '../stores/AppStoreState'
import { connectivityStore } from '../stores/connectivityStore'
import { store } from '../stores/store'
import { errorStore } from './errorStore'

/** Switches to the offline screens. Only a restart or a new boot leads back. */
export const goOffline = (): void => {
  runInAction(() => {
    // The channel would be heard without its picture.
    if (playerStore.asset || playerStore.isLoading) endPlayback()
    connectivityStore.setBackendConnectivity(analyticsEvents.Connectivity.offline)
    errorStore.clearAllErrors()
    store.appStoreState = AppStoreState.LOADED_OFFLINE
  })
  if (navigationServices.getCurrentScreen() !== Screens.OfflineScreen) navigationServices.replace(Screens.OfflineScreen)
}
