import { type Bookmark, type Entity, getNow, Linear, Program, VodAsset } from '@integration'
import { picture } from '@/picture/picture'
import type { StartPosition } from '@/picture/StartPosition'
import { playerStore } from '../PlayerStore'
import { isPlayerAssetRestricted } from '../playerRestriction'
import { setTimeEventLock } from '../position/setTimeEventLock'
import { playLive } from './play'
import { playCatchup, playRecording, playStartOver, playVOD } from './playEntries'
import { restorePlayback } from './reloadPlayerWithExistingAsset'

const getResumePosition = ({ bookmark }: Program): StartPosition =>
  bookmark?.position ? { type: 'TIME', timeSeconds: bookmark.position } : { type: 'BEGINNING' }

const getShownBookmark = (asset: Entity): Bookmark | undefined => {
  if (asset instanceof Program && asset.isRecorded) return asset.recordBookmark
  return asset instanceof Program || asset instanceof VodAsset ? asset.bookmark : undefined
}

/** The bookmark of an asset dates from its load. What the player holds goes on from where it was left. */
const updateBookmark = (asset: Entity, startPosition?: StartPosition): StartPosition | undefined => {
  const { asset: current, progress } = playerStore
  if (startPosition?.type !== 'BOOKMARK') return startPosition
  if (!progress || asset.id !== current?.id) return { type: 'BOOKMARK', shown: getShownBookmark(asset) }
  return { type: 'TIME', timeSeconds: progress / 1000, isOwnPlace: true }
}

/** "Full screen" over a pause on the home page names a time, but it asks for the picture as it is. */
const isReturnToPause = ({ id }: Entity, startPosition?: StartPosition): boolean =>
  startPosition?.type === 'TIME' && id === playerStore.asset?.id && picture.state.wish?.isPaused === true

/** Chooses the play mode by the kind of asset. What is already playing goes on undisturbed. */
export const playAsset = (asset: Entity, requestedStart?: StartPosition): void => {
  const { id } = asset
  const startPosition = updateBookmark(asset, requestedStart)
  const { currentlyPlayingId, isPlaying, isLoading } = playerStore
  const isRestart = startPosition?.type === 'BEGINNING'
  const resetStore = isRestart || id !== playerStore.asset?.id
  // During a load `isPlaying` may still describe a stream that has just been stopped.
  const isRunning = id === currentlyPlayingId && isPlaying && !isLoading

  // What still runs may have been locked meanwhile; opening it again must ask for the PIN.
  const isLocked = isPlayerAssetRestricted()
  if (!isLocked && isReturnToPause(asset, requestedStart)) {
    if (picture.state.stream === 'none') restorePlayback(true)
  } else if (isRunning && !isRestart && !isLocked) setTimeEventLock(false)
  else if (asset instanceof Linear) playLive({ id, resetStore, saveLastWatched: !asset.isAdult })
  else if (asset instanceof VodAsset) playVOD({ id, startPosition, resetStore })
  else if (asset instanceof Program) {
    const isOnAir = asset.data.endDate > getNow()
    if (isOnAir && asset.data.enableStartOver === false) playLive({ id: asset.linearId, resetStore })
    else if (isOnAir) playStartOver({ id, startPosition: startPosition ?? getResumePosition(asset), resetStore })
    else if (asset.isRecorded)
      playRecording({ id, startPosition, resetStore: isRestart || asset.record?.data.id !== currentlyPlayingId })
    else playCatchup({ id, startPosition, resetStore })
  }
}

export const playByExternalId = (externalId: string, isLive: boolean): void =>
  isLive ? playLive({ externalId }) : playCatchup({ externalId })
