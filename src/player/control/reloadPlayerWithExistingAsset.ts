import { Linear } from '@integration'
import { action } from 'mobx'
import { picture } from '@/picture/picture'
import { playerStore } from '../PlayerStore'
import { playerParamsData } from '../params/playerParamsData'
import { getPlayoutParamsForSnapshotPlay, getStartPosition } from '../params/snapshot'
import { getPicturePosition } from '../position/getPicturePosition'
import { getMinutesPassedFromAssetPause } from '../position/pausedTime'
import { play, playLastWatchedLive } from './play'
import { playStartOver } from './playEntries'

const RELOAD_TIMEOUT_MS = 20_000

export const playFromSnapshot = (isPaused = false, startPosition = getStartPosition()): void => {
  const { wish } = picture.state
  if (!wish) return
  const playoutParams = getPlayoutParamsForSnapshotPlay()
  // Not those of the player store: until the asset is loaded, they are still those of the asset before it.
  const playerParams = playoutParams ? playerParamsData[playoutParams.type] : wish.request.playerParams
  void play({ playoutParams, playerParams, startPosition, resetStore: false, isPaused })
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

/** A live stream has no place to come back to, but its programme has. A long pause ends at the live edge. */
const keepsPlaceOf = ({ id }: Linear): boolean =>
  !playerStore.isBoundToLive && getMinutesPassedFromAssetPause(id) < playerStore.resumeLiveTimeout

/** The same once more. What has never been found is looked up again. */
const reload = action((isPaused: boolean): void => {
  const { asset, currentProgramId, movedStart } = playerStore
  const { wish } = picture.state
  playerStore.timeEventLock = true
  if (wish && !wish.isFound)
    void play({ ...wish.request, startPosition: movedStart ?? wish.request.startPosition, isPaused })
  else if (!asset) playLastWatchedLive()
  else if (isPaused && asset instanceof Linear && keepsPlaceOf(asset))
    playStartOver({
      id: currentProgramId,
      startPosition: { type: 'TIME', timeSeconds: Math.max(0, getPicturePosition() / 1000) },
      isPaused,
    })
  else playFromSnapshot(isPaused && !(asset instanceof Linear))
})

/** Resolves true when the picture runs again. Without an asset it plays the last watched channel. */
export const reloadPlayerWithExistingAsset = (): Promise<boolean> => {
  picture.repeat({ isRepeated: true }, () => reload(false))
  return waitForOutcome()
}

/** For a reload that the viewer hasn't asked for: what is paused stays paused. */
export const restorePlayback = (isPaused = playerStore.isPaused): void => reload(isPaused)
