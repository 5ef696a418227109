import { Age, addBookmarkToPlayable, addBookmarkToRecords, Linear, type Playable, Program } from '../../../integration'
import { ONE_MINUTE_MILLISECONDS } from '../../localization/time'
import type { StartPosition } from '../../picture/StartPosition'
import { toldPlaces } from '../../platform/player/toldPlaces'
import { playerStore } from '../PlayerStore'

/** Since the picture last moved here. */
const age = new Age(ONE_MINUTE_MILLISECONDS)

/** Call it when the picture moves, or the viewer moves it. */
export const notePlace = (): void => age.begin()

const getRecording = (asset: Playable) => (playerStore.isRecord && asset instanceof Program ? asset.record : undefined)

const readBookmark = async (asset: Playable): Promise<void> => {
  if (asset instanceof Program && playerStore.isRecord) await addBookmarkToRecords([asset])
  else await addBookmarkToPlayable([asset], asset instanceof Program ? 'epg' : 'media')
}

/**
 * The newest place in a title wins. Another device has gone on with it if the service holds a place that this device has
 * neither told it nor loaded. Time alone can't tell: after an outage the own place is the newer one.
 */
export const findNewestPlace = async (start: StartPosition | undefined): Promise<StartPosition | undefined> => {
  const { asset, isLive } = playerStore
  const canBeOld = start?.type === 'TIME' && start.isOwnPlace && age.isOver
  if (!canBeOld || !asset || isLive || asset instanceof Linear) return start
  const getHeld = () => (getRecording(asset) ?? asset).bookmark?.position ?? 0
  const id = getRecording(asset)?.data.id ?? asset.id
  const known = [toldPlaces.get(String(id)), getHeld()]
  await readBookmark(asset)
  return known.includes(getHeld()) ? start : { type: 'BOOKMARK' }
}
