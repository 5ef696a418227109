import { Program, VodAsset } from '@integration'
import { playLastWatchedLive, playLive } from '../control/play'
import { playerStore } from '../PlayerStore'

/** From a programme to its channel, from a film to the last watched one. */
export const handleLiveTVKey = (): void => {
  const { asset, currentLinearId } = playerStore
  if (asset instanceof Program && currentLinearId) playLive({ id: currentLinearId })
  else if (asset instanceof VodAsset || !currentLinearId) playLastWatchedLive()
}
