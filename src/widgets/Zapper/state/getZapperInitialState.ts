import { appStore, getNow } from '@integration'
import { playerStore } from '@/player/PlayerStore'

export interface ZapperSelection {
  selectedChannelId: number
  selectedProgramId: number | undefined
  /** A moment of the day to load, in milliseconds since 1970. */
  timestamp: number
}

/** What is playing. A mosaic counts as a programme of the channel in whose place it is shown. */
export const getZapperInitialState = (): ZapperSelection => {
  const playout = appStore.playoutStoreV2
  const { currentLinearId, currentProgramId, currentProgramStartDate } = playerStore
  const timestamp = currentProgramStartDate || getNow()
  if (!playout.isMosaicPlayback())
    return { selectedChannelId: currentLinearId, selectedProgramId: currentProgramId, timestamp }
  return {
    selectedChannelId: playout.getCurrentPermanentLinearAssetId() ?? currentLinearId,
    selectedProgramId: playout.getCurrentProgramId(),
    timestamp,
  }
}
