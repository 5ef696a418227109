import { appStore, VodAsset } from '@integration'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { playerStore } from '../PlayerStore'
import { playLastWatchedLive, playLive } from './play'
import { resetPlayerStore } from './resetPlayerStore'

/** What follows a film, a recording or the tutorial. Broadcasts move on through `setCurrentTime`. */
export const onPlayAssetEnded = (): void => {
  const screen = navigationServices.getCurrentScreen()
  const { asset, isRecord, currentLinearId } = playerStore
  if (screen === Screens.TutorialScreen) navigateToBaseScreen()
  else if (asset instanceof VodAsset || isRecord) {
    appStore.playoutStoreV2.stopPlayback()
    if (screen === Screens.PlayerScreen) {
      // The inline player of the page below starts its channel only when there is no asset: after analytics have read
      // this one, and before the page renders.
      queueMicrotask(resetPlayerStore)
      navigationServices.goBack()
    } else if (isRecord && currentLinearId) playLive({ id: currentLinearId })
    else playLastWatchedLive()
  }
}
