/*
 * Works out a scrub's target and stores it in the machine's context, where `onSeekFinish` picks it
 * up. Key steps add to the previous target and are kept within the programme or asset; a finger
 * sets the target outright. Both ways note whether the live edge was reached.
 */
import { getNow } from '@integration'
import { LONGPRESS_THRESHOLD, PLAYER_SEEK_THRESHOLD_DEFAULT } from '@/player/constants'
import { playerStore } from '@/player/PlayerStore'
import { getPicturePosition } from '@/player/position/getPicturePosition'
import { holdPosition } from '@/player/position/scrub'
import { clamp } from '@/utils/numbers'
import { SeekDirection } from '../../SeekIndicator/SeekDirection'
import { clampForSeekPosition } from '../positions'
import type { SeekBarContext } from './SeekBarContext'

/** One key step. From the third step on, a held key takes the asset's long step. */
export const seek = (context: SeekBarContext, direction: SeekDirection, isFirst = false): void => {
  const { isLive, currentProgramStartDate: start, currentProgramEndDate: end } = playerStore
  playerStore.setIsSeeking(true)
  // Comes before the fast-forward check, so that a refused first step still leaves the current
  // position as the target.
  if (isFirst) context.seekPosition = isLive ? getPicturePosition() : playerStore.progress
  if (direction === SeekDirection.RIGHT && !context.seekFFEnabled) return

  holdPosition()
  // The 0 makes the second step look late, hence short: a held key in a one-hour film goes from
  // 600 s to 630, 660 and then 789.6.
  const pressTime = isFirst ? 0 : Date.now()
  const isHeld = !isFirst && pressTime - context.seekPressTime < LONGPRESS_THRESHOLD
  const step = isHeld ? playerStore.seekThreshold : PLAYER_SEEK_THRESHOLD_DEFAULT
  const target = context.seekPosition + (direction === SeekDirection.LEFT ? -step : step)
  const bound = isLive ? end - start : playerStore.duration
  context.seekPosition = clamp(isLive ? clampForSeekPosition(target, bound, start, end) : target, 0, bound)
  context.seekPressTime = pressTime
  // Compares the target before clamping. A programme that has ended has no live edge.
  context.hasReachedLiveEdge = isLive && end > getNow() && target >= getNow() - start
}

/** A finger's target. It can't be pulled past the live edge, which stands for the channel itself. */
export const scrubTo = (context: SeekBarContext, target: number): void => {
  const { isLive, currentProgramStartDate: start, currentProgramEndDate: end } = playerStore
  // With Infinity the target stays as it is and the edge counts as not reached.
  const liveEdge = isLive && start && end > getNow() ? getNow() - start : Infinity
  context.seekPosition = Math.min(target, liveEdge)
  context.hasReachedLiveEdge = target >= liveEdge
}
