import { playerStore } from '../PlayerStore'
import { isPlayerAssetRestricted } from '../playerRestriction'
import { restorePlayback } from './reloadPlayerWithExistingAsset'
import { stopAndHidePlayer } from './stopAndHidePlayer'

let isStoppedForGuide = false

/** For operators who want no picture behind the guide. */
export const stopForGuide = (): void => {
  stopAndHidePlayer()
  isStoppedForGuide = true
}

/** Plays on what the guide has stopped, unless something else has been started since. */
export const resumeAfterGuide = (): void => {
  const { asset, isPlaying, isLoading } = playerStore
  const isWaiting = isStoppedForGuide && asset !== undefined && !isPlaying && !isLoading
  isStoppedForGuide = false
  if (isWaiting && !isPlayerAssetRestricted()) restorePlayback()
}
