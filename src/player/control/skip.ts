import { action } from 'mobx'
import { getNow, Linear } from '../../../integration'
import { seekTo } from '../bridge/nativeCommands'
import { playerStore } from '../PlayerStore'
import { getPicturePosition } from '../position/getPicturePosition'
import { backToLive } from './playbackControls'
import { playStartOver } from './playEntries'

const LIVE_EDGE_MS = 5000

/** Milliseconds. The store takes the target at once: a paused player reports no position. */
export const seekWithinStream = action((position: number): void => {
  playerStore.timeEventLock = true
  playerStore.progress = position
  if (playerStore.isLive) playerStore.currentProgramTime = playerStore.currentProgramStartDate + position
  seekTo(position / 1000)
})

/** Leaves the channel for its current programme, so many milliseconds after its start. */
export const startOverAt = (position: number): void =>
  playStartOver({ id: playerStore.currentProgramId, startPosition: { type: 'TIME', timeSeconds: position / 1000 } })

export const rewind = (stepMs: number): void => {
  const { asset, isBoundToLive, progress } = playerStore
  if (isBoundToLive) return
  if (asset instanceof Linear) startOverAt(Math.max(0, getPicturePosition() - stepMs))
  else seekWithinStream(Math.max(0, progress - stepMs))
}

/** The stream of a programme on the air ends some seconds before the clock, where the live picture is. */
const isAtLiveEdge = (position: number): boolean => {
  const { isLive, duration, currentProgramEndDate } = playerStore
  return isLive && currentProgramEndDate > getNow() && duration - position < LIVE_EDGE_MS
}

export const fastForward = (stepMs: number): void => {
  const { progress, duration, currentProgramTime } = playerStore
  if (getNow() - currentProgramTime <= stepMs || isAtLiveEdge(progress + stepMs)) backToLive()
  else seekWithinStream(Math.min(progress + stepMs, duration))
}
