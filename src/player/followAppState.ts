import { reaction } from 'mobx'
import { navigationServices } from '../navigation/navigationServices'
import { Screens } from '../navigation/Screens'
import { appStateStore } from '../stores/appStateStore'
import { connectivityStore } from '../stores/connectivityStore'
import { featureFlags } from '../stores/featureFlags'
import { setKeepAwake } from './bridge/nativeCommands'
import { onAppActive } from './control/onAppActive'
import { stopAndHidePlayer } from './control/stopAndHidePlayer'

const isPlayerLeftToGuide = (): boolean =>
  navigationServices.getCurrentScreen() === Screens.EPGScreen && featureFlags.DISABLE_PLAYER_ON_EPG_BG

/** Stops the player in the background, and reloads it when the application or the network returns. Returns its disposer. */
export const followAppState = (): (() => void) =>
  reaction(
    () => ({ appState: appStateStore.appState, isConnected: connectivityStore.isConnectedToNetwork }),
    ({ appState, isConnected }) => {
      if (appState === 'background') {
        stopAndHidePlayer()
        setKeepAwake(false)
      } else if (appState === 'active' && isConnected && !isPlayerLeftToGuide()) onAppActive()
    },
    { fireImmediately: true },
  )
