import { getNow, Linear, type PlayoutParams, PlayoutStoreV2Type, Program } from '@integration'
import { picture } from '@/picture/picture'
import type { StartPosition } from '@/picture/StartPosition'
import { playerStore } from '../PlayerStore'

/** Where a reload starts. */
export const getStartPosition = (): StartPosition | undefined => {
  const { asset, normalizedCurrentTime } = playerStore
  if (asset instanceof Linear) return undefined
  if (!normalizedCurrentTime) return { type: 'BOOKMARK' }
  return { type: 'TIME', timeSeconds: normalizedCurrentTime, isOwnPlace: true }
}

/** What a reload opens in the playout store. A start-over whose programme has ended becomes catch-up. */
export const getPlayoutParamsForSnapshotPlay = (): PlayoutParams | undefined => {
  const { asset, currentPlayMode } = playerStore
  const common = { id: asset?.id, autoplayNextProgram: true, saveLastWatched: true }
  // By the asset: until its load succeeds, the play mode is still that of the asset before it.
  if (asset instanceof Linear) {
    // What is known of a channel that has just played still holds. Many can break off together.
    playerStore.shouldLoadNewLive = !playerStore.isLoadingRetry && !picture.isReload
    return { ...common, type: PlayoutStoreV2Type.LIVE }
  }
  if (currentPlayMode !== 'STARTOVER' || !(asset instanceof Program)) return undefined
  const isOnAir = playerStore.currentProgramEndDate > getNow()
  playerStore.isLive = isOnAir
  playerStore.nextPlayMode = isOnAir ? 'STARTOVER' : 'CATCHUP'
  return { ...common, type: isOnAir ? PlayoutStoreV2Type.START_OVER : PlayoutStoreV2Type.CATCHUP }
}
