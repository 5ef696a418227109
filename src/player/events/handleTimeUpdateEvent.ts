import { getNow, Linear } from '@integration'
import { action } from 'mobx'
import { isServiceAway } from '@/errors/isServiceAway'
import type { TimeUpdate } from '@/platform/player/events'
import { clamp } from '@/utils/numbers'
import { throttle } from '@/utils/throttle'
import { playerStore } from '../PlayerStore'
import { getIsCurrentProgramInLiveVicinity } from '../position/getIsCurrentProgramInLiveVicinity'
import { notePlace } from '../position/place'
import { releaseScrubAtProgramEnd } from '../position/scrub'
import { setCurrentTime } from '../position/setCurrentTime'

const TIME_UPDATE_INTERVAL_MS = 250

/** Runs four times a second: any observable field that it changes, beyond those of the seek bar, costs renders. */
const applyTimeUpdate = action(({ position, bufferPosition, currentProgramTime: frameTime }: TimeUpdate): void => {
  releaseScrubAtProgramEnd()
  if (!playerStore.isPlaying || playerStore.timeEventLock) return
  const { asset, currentProgramStartDate: start, currentProgramEndDate: end } = playerStore
  const isChannel = asset instanceof Linear
  const now = getNow()
  playerStore.currentProgramTime = clamp(isChannel ? now : (frameTime ?? 0), start, end)
  playerStore.livePlaybackRealProgress = frameTime ? (frameTime - start) / 1000 : 0
  playerStore.progress = position * 1000
  notePlace()
  playerStore.progressBuffer = bufferPosition * 1000
  playerStore.isCurrentProgramInLiveVicinity = getIsCurrentProgramInLiveVicinity(asset, frameTime)
  // What follows a programme can't be found now. A channel's next programme must be checked all the same.
  if (!isChannel && isServiceAway()) playerStore.normalizedCurrentTime = position
  else void setCurrentTime(isChannel ? (now - start) / 1000 : position)
})

export const handleTimeUpdateEvent = throttle(applyTimeUpdate, TIME_UPDATE_INTERVAL_MS)
