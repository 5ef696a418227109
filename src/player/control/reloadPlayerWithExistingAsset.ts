import { action } from 'mobx'
import { playerStore } from '../PlayerStore'
import { getPlayoutParamsForSnapshotPlay, getStartPosition } from '../params/snapshot'
import { play, playLastWatchedLive } from './play'

const RELOAD_TIMEOUT_MS = 20_000

export const playFromSnapshot = (): void => {
  if (!playerStore.playerParams) return
  const startPosition = getStartPosition()
  // Before the parameters are read: it replaces them when a start-over has become catch-up.
  const playoutParams = getPlayoutParamsForSnapshotPlay()
  void play({ playoutParams, playerParams: playerStore.playerParams, startPosition, resetStore: false })
}

const waitForOutcome = (): Promise<boolean> =>
  new Promise(resolve => {
    const { onEvent } = playerStore
    const settle = (isPlaying: boolean) => {
      clearTimeout(timer)
      onEvent.off('playing', succeed).off('error', fail).off('loadMediaFailed', fail)
      resolve(isPlaying)
    }
    const succeed = () => settle(true)
    const fail = () => settle(false)
    const timer = setTimeout(fail, RELOAD_TIMEOUT_MS)
    onEvent.once('playing', succeed).once('error', fail).once('loadMediaFailed', fail)
  })

/** Resolves true when the picture runs again. Without an asset it plays the last watched channel. */
export const reloadPlayerWithExistingAsset = action((): Promise<boolean> => {
  if (playerStore.asset) {
    playerStore.retryTimes++
    playerStore.timeEventLock = true
    playFromSnapshot()
  } else playLastWatchedLive()
  return waitForOutcome()
})
