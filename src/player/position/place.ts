import {
  Age,
  addBookmarkToPlayable,
  addBookmarkToRecords,
  awaitBriefly,
  isBookmarkRead,
  Linear,
  type Playable,
  Program,
} from '@integration'
import { runInAction, when } from 'mobx'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import type { StartPosition } from '@/picture/StartPosition'
import { knownPlaces } from '@/platform/player/knownPlaces'
import { playerStore } from '../PlayerStore'
import { getBookmark } from '../params/getBookmark'

/** The picture waits no longer for the place: it goes on there as soon as the service gives it. */
const PATIENCE_MS = 1000
/** Who has watched so much from the beginning stays there. */
const OPENING_MS = 30_000

/** Since the picture last moved here. */
const age = new Age(ONE_MINUTE_MILLISECONDS)

/** Call it when the picture moves, or the viewer moves it. */
export const notePlace = (): void => age.begin()

/** Another device may have gone on with the title meanwhile. */
export const isPlaceOld = (): boolean => age.isOver

/** What the service keeps the place of. */
const getOwner = (asset: Playable) => (playerStore.isRecord && asset instanceof Program && asset.record) || asset

const readBookmark = async (asset: Playable): Promise<void> => {
  if (!(asset instanceof Program)) await addBookmarkToPlayable([asset], 'media')
  else if (getOwner(asset) === asset) await addBookmarkToPlayable([asset], 'epg')
  else await addBookmarkToRecords([asset])
}

/** Call it when the title is about to play: from now on its loaded place is no news. */
export const notePlaceLoaded = (start?: StartPosition): void => {
  const { asset } = playerStore
  if (!asset || asset instanceof Linear) return
  const owner = getOwner(asset)
  const id = String(owner.data.id)
  if (owner.bookmark) knownPlaces.addLoaded(id, owner.bookmark.position)
  // A reload changes nothing.
  else if (start?.type !== 'TIME') knownPlaces.setAwaited(id, start?.type === 'BOOKMARK' && !isBookmarkRead(owner))
}

/**
 * For a title that has begun without its place, because that part of the service is slow or away. Resolves to the place in
 * seconds if it comes while the viewer is still at the beginning, else to 0.
 */
export const waitForLatePlace = async (): Promise<number> => {
  const { asset } = playerStore
  if (!asset || asset instanceof Linear || !knownPlaces.isAwaited(String(getOwner(asset).data.id))) return 0
  const hasSettled = () => playerStore.asset !== asset || playerStore.progress > OPENING_MS
  const hasPicture = () => playerStore.isLoading || playerStore.isPlaying || playerStore.isPaused
  await when(() => hasSettled() || (getOwner(asset).bookmark !== undefined && hasPicture()))
  if (hasSettled()) return 0
  notePlaceLoaded()
  return getBookmark()
}

/**
 * The newest place in a title wins, and time can't tell which that is: after an outage it is this device's. So the
 * service's place counts where this device has neither loaded it nor told it.
 * @returns `start` unless another device has gone on with the title, or has watched it to its end: then the beginning.
 */
export const findNewestPlace = async (
  start: StartPosition | undefined,
  { isJustLoaded = false } = {},
): Promise<StartPosition | undefined> => {
  const { asset } = playerStore
  const isOwnPlace = start?.type === 'TIME' && start.isOwnPlace === true
  if (!asset || asset instanceof Linear || !(isOwnPlace || start?.type === 'BOOKMARK')) return start
  if (!isJustLoaded) {
    if (!isPlaceOld()) return start
    await awaitBriefly(readBookmark(asset), PATIENCE_MS, undefined)
  }
  const owner = getOwner(asset)
  if (start.type === 'BOOKMARK' && !isBookmarkRead(owner))
    runInAction(() => {
      owner.bookmark ??= start.shown
    })
  const { data, bookmark } = owner
  if (!isOwnPlace || !bookmark || !isBookmarkRead(owner) || knownPlaces.isKnown(String(data.id), bookmark.position))
    return start
  return { type: getBookmark() ? 'BOOKMARK' : 'BEGINNING' }
}
