import type { InitialState } from '@react-navigation/native'
import { action } from 'mobx'
import { Screens } from '@/navigation/Screens'
import type { StartPosition } from '@/picture/StartPosition'
import { resetPlayerStore } from '@/player/control/resetPlayerStore'
import { playerStore } from '@/player/PlayerStore'
import { getStartPosition } from '@/player/params/snapshot'
import { AppStoreState } from '@/stores/AppStoreState'
import { runState } from '@/stores/runState'

// Android can end the activity, and with it all views, while the program runs on: when the box changes in a way that
// the manifest doesn't name, or needs memory. The next activity goes on with the film or the channel. Anything else
// begins at the home page, since what a PIN had opened is locked again.

let played: { startPosition: StartPosition | undefined } | undefined

/** Call this before the views clean up after themselves. */
export const leaveActivity = action((): void => {
  const { asset, isPlayerScreenMounted } = playerStore
  played = asset && isPlayerScreenMounted ? { startPosition: getStartPosition() } : undefined
  playerStore.pendingAsset = asset
  // Otherwise the home page would believe that its picture still runs.
  resetPlayerStore()
  // The next screens wait until the player has been set up anew.
  if (runState.appStoreState === AppStoreState.LOADED) runState.appStoreState = AppStoreState.NOT_INITIALIZED
})

/** The screens to begin with, if the activity before was playing something full screen. */
export const getFirstScreens = (): InitialState | undefined => {
  if (!played) return undefined
  const routes = [
    { name: Screens.BaseScreen, params: { link: runState.homePageLink } },
    { name: Screens.PlayerScreen, params: played },
  ]
  return { routes: [{ name: Screens.AppMainStack, state: { routes } }] }
}

/** Each later navigator begins as usual. */
export const forgetPlayed = (): void => {
  played = undefined
}
