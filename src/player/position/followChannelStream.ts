import { appStore, Linear } from '@integration'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { isTV } from '@/platform/device'
import { getMosaicHiddenChannels } from '@/programmes/mosaic'
import { playLive } from '../control/play'
import { playRequests } from '../control/playRequests'
import { stopAndHidePlayer } from '../control/stopAndHidePlayer'
import { goToMosaicScreen } from '../goToMosaicScreen'
import { LoadingPhase, startLoadingPhase } from '../loadingPhases'
import { navigateToPlayerScreen } from '../navigateToPlayerScreen'
import { playerStore } from '../PlayerStore'
import { syncAssetMetas } from '../params/syncAssetMetas'
import { followChannelProgram } from './followChannelProgram'
import { setTimeEventLock } from './setTimeEventLock'

const changeScreen = async (open: () => void): Promise<void> => {
  const isSamePlayback = playRequests.watch()
  await syncAssetMetas()
  if (!isSamePlayback()) return
  stopAndHidePlayer()
  navigationServices.goBack()
  open()
}

/** The playout session has switched the channel's stream: a mosaic event has begun or ended. */
export const followChannelStream = async (): Promise<void> => {
  setTimeEventLock(true)
  startLoadingPhase(LoadingPhase.stopping)
  const { currentAsset, mosaicAsset } = appStore.playoutStoreV2
  const program = mosaicAsset instanceof Linear ? mosaicAsset.currentProgram : undefined
  const isMosaicOn = Boolean(program && getMosaicHiddenChannels(program)?.length)
  const screen = navigationServices.getCurrentScreen()

  if (!isMosaicOn && screen === Screens.MosaicScreen)
    await changeScreen(() => navigateToPlayerScreen({ asset: currentAsset }))
  else if (isMosaicOn && mosaicAsset && isTV && screen === Screens.PlayerScreen)
    await changeScreen(() => goToMosaicScreen(mosaicAsset.id))
  else if (currentAsset && currentAsset.id !== playerStore.currentlyPlayingId)
    playLive({ id: currentAsset.id, resetStore: false })
  // The same stream runs on. Without a sync the two stores would stay apart, and no new programme be checked.
  else await followChannelProgram()
}
