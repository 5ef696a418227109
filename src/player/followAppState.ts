import { reaction } from 'mobx'
import { navigationServices } from '../navigation/navigationServices'
import { Screens } from '../navigation/Screens'
import { appStateStore } from '../stores/appStateStore'
import { connectivityStore } from '../stores/connectivityStore'
import { featureFlags } from '../stores/featureFlags'
import { setKeepAwake } from './bridge/nativeCommands'
import { onAppActive } from './control/onAppActive'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'
import { playerStore } from './PlayerStore'

const isPlayerLeftToGuide = (): boolean =>
  navigationServices.getCurrentScreen() === Screens.EPGScreen && featureFlags.DISABLE_PLAYER_ON_EPG_BG

/** Paused, a stream that is still loaded waits for the viewer, not for the network. */
const isWaitingForViewer = (): boolean => playerStore.isPaused && playerStore.state !== 'IDLE'

/** Stops the player in the background, and reloads it when the application or the network returns. Returns its disposer. */
export const followAppState = (): (() => void) => {
  let isStopped = false
  return reaction(
    () => ({ appState: appStateStore.appState, isConnected: connectivityStore.isConnectedToNetwork }),
    ({ appState, isConnected }) => {
      if (appState === 'background') {
        stopAndHidePlayer()
        setKeepAwake(false)
        isStopped = true
      } else if (appState === 'active' && isConnected && !isPlayerLeftToGuide()) {
        if (isStopped || !isWaitingForViewer()) onAppActive()
        isStopped = false
      }
    },
    { fireImmediately: true },
  )
}
