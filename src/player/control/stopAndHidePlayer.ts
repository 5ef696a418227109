import { appStore } from '../../../integration'
import { setPlayerVisibility, stop } from '../bridge/nativeCommands'
import { playerStore } from '../PlayerStore'

/** The asset stays in the store; `resetPlayerStore` drops it. */
export const stopAndHidePlayer = (): void => {
  // The watchdog's error would reload what was just stopped.
  playerStore.clearMulticastWatchdog()
  appStore.playoutStoreV2.stopPlayback()
  stop()
  setPlayerVisibility(false)
}
