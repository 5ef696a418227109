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
import { picture } from '@/picture/picture'
import type { StartPosition } from '@/picture/StartPosition'
import { knownPlaces, OPENING_S } from '@/platform/player/knownPlaces'
import { playerStore } from '../PlayerStore'
import { getBookmark } from '../params/getBookmark'
import { getProgressPercentage, WATCH_PROGRESS_COMPLETED } from './watchedProgress'

/** The picture waits no longer for the place: it goes on there as soon as the service gives it. */
const PATIENCE_MS = 1000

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
  // A reload changes nothing.
  if (start?.type !== 'TIME' && (start?.type !== 'BOOKMARK' || isBookmarkRead(owner))) knownPlaces.endWait(id)
  if (owner.bookmark && knownPlaces.getAwaitedFrom(id) === undefined) knownPlaces.addLoaded(id, owner.bookmark.position)
}

/**
 * For a title that has gone on without the service's place, because that part of the service is slow or away. Resolves to
 * the place in seconds if it is a newer one, and comes while the viewer is still where the title went on; else to 0.
 */
export const waitForLatePlace = async (isLatest: () => boolean): Promise<number> => {
  const { asset } = playerStore
  if (!asset || asset instanceof Linear) return 0
  const owner = getOwner(asset)
  const id = String(owner.data.id)
  const from = knownPlaces.getAwaitedFrom(id)
  if (from === undefined) return 0
  const isOver = () =>
    !isLatest() || playerStore.asset !== asset || Math.abs(playerStore.progress / 1000 - from) > OPENING_S
  // A stopped one can't move: it takes the place with its next load.
  const hasPicture = () => playerStore.isLoading || playerStore.isPlaying || picture.state.stream === 'still'
  // In this order: only the bookmark can be observed.
  await when(() => isOver() || (owner.bookmark !== undefined && isBookmarkRead(owner) && hasPicture()))
  if (isOver() || knownPlaces.getAwaitedFrom(id) === undefined) return 0
  const isNews = !knownPlaces.isKnown(id, owner.bookmark?.position ?? 0)
  notePlaceLoaded()
  return isNews ? getBookmark() : 0
}

/** Where this device has just left the title, in seconds, while the service may still say the place before. */
const getSentPlace = (asset: Exclude<Playable, Linear>): number | undefined => {
  const place = isPlaceOld() ? undefined : knownPlaces.getSending(String(getOwner(asset).data.id))
  if (place === undefined || playerStore.isRecord) return place
  // As `getBookmark` has it: a programme that has given way to the next would do so again at once.
  const percentage = getProgressPercentage(0, Number(asset.data.duration), place * 1000)
  return percentage >= WATCH_PROGRESS_COMPLETED ? 0 : place
}

/**
 * The newest place in a title wins, and time can't tell which that is: after an outage it is this device's. So the
 * service's place counts where this device has neither loaded it nor told it.
 * @returns `start` unless this device's last place is still on its way to the service, or another device has gone on with
 * the title, or has watched it to its end: then the beginning.
 */
export const findNewestPlace = async (
  start: StartPosition | undefined,
  { isJustLoaded = false } = {},
): Promise<StartPosition | undefined> => {
  const { asset } = playerStore
  const isOwnPlace = start?.type === 'TIME' && start.isOwnPlace === true
  if (!asset || asset instanceof Linear || !(isOwnPlace || start?.type === 'BOOKMARK')) return start
  const sentPlace = start.type === 'BOOKMARK' ? getSentPlace(asset) : undefined
  if (sentPlace !== undefined) return { type: 'TIME', timeSeconds: sentPlace }
  if (!isJustLoaded) {
    if (!isPlaceOld()) return start
    await awaitBriefly(readBookmark(asset), PATIENCE_MS, undefined)
  }
  const owner = getOwner(asset)
  const id = String(owner.data.id)
  if (!isBookmarkRead(owner)) {
    if (start.type === 'BOOKMARK') {
      runInAction(() => {
        owner.bookmark ??= start.shown
      })
      // That of a title that was watched to its end, too: whoever begins it again has gone back.
      const place = owner.bookmark?.position ?? 0
      // Any other place is news, also one that this device has told long ago.
      knownPlaces.setTold(id, place)
      knownPlaces.setAwaited(id, place)
    } else knownPlaces.setAwaited(id, start.timeSeconds)
    return start
  }
  if (!isOwnPlace || !owner.bookmark || knownPlaces.isKnown(id, owner.bookmark.position)) return start
  return { type: getBookmark() ? 'BOOKMARK' : 'BEGINNING' }
}
