import { action } from 'mobx'
import { seekTo } from '../bridge/nativeCommands'
import { playerStore } from '../PlayerStore'
import { notePlace } from './place'

/** The store takes the target at once: until the picture is there the player reports no position, nor while paused. */
export const showTarget = (position: number): void => {
  playerStore.timeEventLock = true
  playerStore.progress = position
  notePlace()
  if (playerStore.isLive) playerStore.currentProgramTime = playerStore.currentProgramStartDate + position
}

/** Milliseconds. During a load the picture will begin there. */
export const seekWithinStream = action((position: number): void => {
  showTarget(position)
  const seconds = position / 1000
  // The player can't seek before it has been given the stream, nor does it report the seek before the stream is open.
  if (playerStore.isLoading) {
    playerStore.movedStart = { type: 'TIME', timeSeconds: seconds }
    playerStore.normalizedCurrentTime = seconds
  }
  seekTo(seconds)
})
