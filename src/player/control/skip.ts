import { getNow } from '@integration'
import { action } from 'mobx'
import { playerStore } from '../PlayerStore'
import { getPicturePosition } from '../position/getPicturePosition'
import { isChannelPicture } from '../position/isChannelPicture'
import { seekWithinStream, showTarget } from '../position/seekWithinStream'
import { backToLive } from './playbackControls'
import { playStartOver } from './playEntries'

const LIVE_EDGE_MS = 5000

/** Also while a load is under way, as soon as the times of what it will show are known. */
export const canSeek = (): boolean => {
  const { isMetasLoaded, disableActions, isBoundToLive, isMulticastAvailable, duration } = playerStore
  return isMetasLoaded && !disableActions && !isBoundToLive && (Boolean(isMulticastAvailable) || duration > 0)
}

/** Leaves the channel for its current programme, so many milliseconds after its start. */
export const startOverAt = action((position: number): void => {
  showTarget(position)
  playStartOver({ id: playerStore.currentProgramId, startPosition: { type: 'TIME', timeSeconds: position / 1000 } })
})

export const rewind = (stepMs: number): void => {
  const { isBoundToLive, progress } = playerStore
  if (isBoundToLive) return
  if (isChannelPicture()) startOverAt(Math.max(0, getPicturePosition() - stepMs))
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
