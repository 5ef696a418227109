import { reaction } from 'mobx'
import { growingPause, Linear, type RailItem } from '../../../integration'
import { conditionAssetRestricted } from '../../parental/conditionAssetRestricted'
import { appStateStore } from '../../stores/appStateStore'
import { connectivityStore } from '../../stores/connectivityStore'
import { playerStore } from '../PlayerStore'
import { isPlayerAssetRestricted } from '../playerRestriction'
import { wasPinDeclinedFor } from './play'
import { playLiveOnMaxi } from './playEntries'
import { quietTry } from './quietTry'
import { resetPlayerStore } from './resetPlayerStore'

const PAUSES = { firstMs: 2000, longestMs: 60_000 }
/** A picture that has run so long was no failed try. */
const STEADY_MS = 30_000

/** Nothing runs in the inline player, and nobody wants it so: a locked picture and a paused one stay as they are. */
const isStandingStill = (): boolean => {
  const { isPlaying, isPaused, isPlayerInLoadingState } = playerStore
  if (isPlaying || isPaused || isPlayerInLoadingState) return false
  return appStateStore.isInFront && connectivityStore.isConnectedToNetwork && !isPlayerAssetRestricted()
}

/** Doesn't return to a channel whose PIN the viewer has just declined. */
const canPlayUnasked = (item: RailItem): boolean =>
  item instanceof Linear && !wasPinDeclinedFor(item.id) && !conditionAssetRestricted(item).checkRequired

/**
 * While the home page is in front: a player that stands still, as after a failure, starts a channel of the rail, and
 * tries again after growing pauses. Returns its disposer.
 */
export const keepChannelRunning = (rail: { items: readonly RailItem[] }): (() => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let failures = 0
  let stoodStillAt = Date.now()

  const start = () => {
    const channel = rail.items.find(canPlayUnasked)
    if (!channel) return
    resetPlayerStore()
    playLiveOnMaxi({ items: [channel] })
    if (failures > 1) quietTry.begin()
  }

  const stopWatching = reaction(
    isStandingStill,
    isStill => {
      clearTimeout(timer)
      if (!isStill) return
      failures = Date.now() - stoodStillAt > STEADY_MS + PAUSES.longestMs ? 1 : failures + 1
      stoodStillAt = Date.now()
      timer = setTimeout(start, growingPause(failures, PAUSES))
    },
    { fireImmediately: true },
  )
  return () => {
    clearTimeout(timer)
    stopWatching()
  }
}
