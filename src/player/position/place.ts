import { Age, addBookmarkToPlayable, addBookmarkToRecords, Linear, type Playable, Program } from '@integration'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import type { StartPosition } from '@/picture/StartPosition'
import { knownPlaces } from '@/platform/player/knownPlaces'
import { playerStore } from '../PlayerStore'
import { getBookmark } from '../params/getBookmark'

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
export const notePlaceLoaded = (): void => {
  const { asset } = playerStore
  if (!asset || asset instanceof Linear) return
  const { data, bookmark } = getOwner(asset)
  if (bookmark) knownPlaces.addLoaded(String(data.id), bookmark.position)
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
    await readBookmark(asset)
  }
  const { data, bookmark } = getOwner(asset)
  if (!isOwnPlace || !bookmark || knownPlaces.isKnown(String(data.id), bookmark.position)) return start
  return { type: getBookmark() ? 'BOOKMARK' : 'BEGINNING' }
}
