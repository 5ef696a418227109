import { action } from 'mobx'
import { playerStore } from '../PlayerStore'
import { isChannelProgramOver } from '../playerRestriction'

/** The scrub has the seek bar to itself. A channel that has reached its next programme must be followed all the same. */
export const holdPosition = action((): void => {
  if (isChannelProgramOver()) return
  playerStore.setIsSeeking(true)
  playerStore.timeEventLock = true
})

/** For a scrub that ends without a seek: no "playing" event will follow to release the time lock. */
export const releaseScrub = action((): void => {
  playerStore.setIsSeeking(false)
  if (!playerStore.isPlayerInLoadingState) playerStore.timeEventLock = false
})

/** The next programme may be a restricted one: no scrub keeps it from being checked. */
export const releaseScrubAtProgramEnd = (): void => {
  if (playerStore.isSeeking && isChannelProgramOver()) releaseScrub()
}
