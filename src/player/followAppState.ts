import { reaction } from 'mobx'
import { navigationServices } from '../navigation/navigationServices'
import { Screens } from '../navigation/Screens'
import { appStateStore } from '../stores/appStateStore'
import { connectivityStore } from '../stores/connectivityStore'
import { featureFlags } from '../stores/featureFlags'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'
import { keepPicture } from './recovery/keepPicture'
import { recovery } from './recovery/recovery'
import { followProfileLanguages } from './tracks/playerTracks'

const isPlayerLeftToGuide = (): boolean =>
  navigationServices.getCurrentScreen() === Screens.EPGScreen && featureFlags.DISABLE_PLAYER_ON_EPG_BG

/** Tells the recovery when the application or the network goes and returns. Returns the disposer. */
export const followAppState = (): (() => void) => {
  const stops = [keepPicture(), followProfileLanguages()]
  const stopWatching = reaction(
    () => ({ appState: appStateStore.appState, isConnected: connectivityStore.isConnectedToNetwork }),
    ({ appState, isConnected }) => {
      if (appState === 'background') {
        stopAndHidePlayer()
        recovery.send({ type: 'left' })
      } else if (appState === 'active' && isConnected && !isPlayerLeftToGuide()) recovery.send({ type: 'returned' })
    },
    { fireImmediately: true },
  )
  return () => {
    stopWatching()
    for (const stop of stops) stop()
  }
}
