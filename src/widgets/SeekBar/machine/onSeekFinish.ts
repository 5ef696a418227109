/*
 * Turns the target of a finished scrub into playback, depending on whether the channel's own
 * picture, a running start-over or another recording of the time line is on. The target is written
 * to the store with time events locked, so that the old position can't overwrite it while a load
 * or a seek follows. Where neither follows, `releaseScrub` lifts the lock at once.
 */
import { getNow } from '@integration'
import { action } from 'mobx'
import { backToLive } from '@/player/control/playbackControls'
import { startOverAt } from '@/player/control/skip'
import { playerStore } from '@/player/PlayerStore'
import { LIVE_POSITION_THRESHOLD } from '@/player/position/getIsCurrentProgramInLiveVicinity'
import { isChannelPicture } from '@/player/position/isChannelPicture'
import { releaseScrub } from '@/player/position/scrub'
import { seekWithinStream } from '@/player/position/seekWithinStream'
import type { SeekBarContext } from './SeekBarContext'

const markLiveEdge = (): void => {
  playerStore.currentProgramTime = getNow()
  playerStore.liveVicinityTime = getNow()
}

const seekFinishStartOver = (position: number, liveEdge: number): void => {
  if (position < liveEdge) {
    seekWithinStream(position)
    return
  }
  markLiveEdge()
  backToLive()
}

const seekFinishLiveInLiveVicinity = (): void => {
  playerStore.liveVicinityTime = getNow()
  // Loads only if the channel is paused.
  backToLive()
  releaseScrub()
}

/** The live stream can't seek: the programme starts over at the target. */
const seekFinishLiveOnTimeLine = startOverAt

const seekFinishLinear = (position: number, liveEdge: number): void => {
  if (position >= liveEdge) {
    markLiveEdge()
    releaseScrub()
    return
  }
  playerStore.currentProgramTime = playerStore.currentProgramStartDate + position
  // 29 s behind the edge stays with the channel, while 30 s behind starts the programme over.
  if (liveEdge - position < LIVE_POSITION_THRESHOLD) seekFinishLiveInLiveVicinity()
  else seekFinishLiveOnTimeLine(position)
}

/** Moves the playback to the scrub's target: by a seek, by starting the programme over, or by going back to live. */
export const onSeekFinish = action((context: SeekBarContext): void => {
  const position = context.seekPosition
  playerStore.setIsSeeking(false)
  playerStore.timeEventLock = true
  playerStore.progressBuffer = 0
  playerStore.progress = position

  // Worked out anew, so it lies past a target that was stopped at the edge: 601 s against 600 s if
  // the scrub ends a second later. For start-over, `hasReachedLiveEdge` therefore puts the edge in
  // place of the position.
  const liveEdge = getNow() - playerStore.currentProgramStartDate
  if (isChannelPicture()) seekFinishLinear(position, liveEdge)
  else if (playerStore.isLive) seekFinishStartOver(context.hasReachedLiveEdge ? liveEdge : position, liveEdge)
  else seekWithinStream(position)

  context.seekPosition = 0
  context.seekPressTime = 0
})
