import { action } from 'mobx'
import { Linear } from '../../../integration'
import { seekTo } from '../bridge/nativeCommands'
import { playerStore } from '../PlayerStore'
import { backToLive } from './playbackControls'
import { playStartOver } from './playEntries'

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
  const { asset, progress, currentProgramTime, currentProgramStartDate } = playerStore
  if (asset instanceof Linear) startOverAt(Math.max(0, currentProgramTime - currentProgramStartDate - stepMs))
  else seekWithinStream(Math.max(0, progress - stepMs))
}

export const fastForward = (stepMs: number): void => {
  const { progress, duration, currentProgramTime } = playerStore
  if (Date.now() - currentProgramTime > stepMs) seekWithinStream(Math.min(progress + stepMs, duration))
  else backToLive()
}
