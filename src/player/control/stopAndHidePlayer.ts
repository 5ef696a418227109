import { appStore } from '@integration'
import { setPlayerVisibility, stop } from '../bridge/nativeCommands'
import { playerStore } from '../PlayerStore'

/** The asset stays in the store; `resetPlayerStore` drops it. */
export const stopAndHidePlayer = (): void => {
  // The watchdog's error would reload what was just stopped.
  playerStore.clearMulticastWatchdog()
  appStore.playoutStoreV2.stopPlayback()
  // A zap stops the channel at once, and again when the next one is loaded. Analytics count it once.
  stop(playerStore.isStopped)
  setPlayerVisibility(false)
}
