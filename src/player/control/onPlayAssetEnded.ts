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
      // Opened again, it would go on at its end. After analytics have read it, and before the page below renders.
      queueMicrotask(resetPlayerStore)
      navigationServices.goBack()
    } else if (isRecord && currentLinearId) playLive({ id: currentLinearId })
    else playLastWatchedLive()
  }
}
