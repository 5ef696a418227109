/*
 * Finds what plays at an address and describes it as a `Stream`, worked out anew on each call.
 * Films and trailers count from their own beginning and have no origin. Live channels, programmes
 * and recordings all go through `broadcastStream` and differ only in origin and length. An address
 * that leads to nothing playable gives undefined.
 */
import { MULTIVIEWS, TILE_LANGUAGES } from '../catalogue/guide'
import { FILES_FORMAT, MEDIA_TYPES } from '../catalogue/mediaTypes'
import { GERMAN_TUTORIAL_ID, isTutorial } from '../catalogue/tutorial'
import type { CallContext } from '../server/ServiceActions'
import { durationOf } from '../state/recordings'
import type { Catalogue, WireAsset } from '../wire'
import { CONTENT_KEY, ENCRYPTED_TITLE } from './licence'
import { SEGMENT_SECONDS, type Stream } from './Stream'
import { MOSAIC_TILES, mosaicShot, SHOT_SECONDS, sceneryAt, tutorialShot } from './shots'
import type { StreamAddress } from './streamAddress'
import { AUDIO_TRACKS, audioTrack } from './tracks'

/** Not 1970: some players can't count that many segments. */
const LIVE_ORIGIN = Date.UTC(2025, 0, 1) / 1000

export const isChannel = ({ type }: WireAsset) => type === MEDIA_TYPES.Linear

/**
 * A trailer address gets the first trailer file; the other kinds get the first file that is not a
 * trailer.
 */
export const findFile = ({ mediaFiles }: WireAsset, kind: StreamAddress['kind']) =>
  mediaFiles.find(({ type }) => (type === FILES_FORMAT.TRAILER[0]) === (kind === 'trailer'))

/** Checks no rights: like a content network, it serves whoever has the address. */
export const findStream = (
  { kind, id }: StreamAddress,
  { catalogue, state }: Pick<CallContext, 'catalogue' | 'state'>,
): Stream | undefined => {
  if (kind === 'programme') return programmeStream(catalogue.programme(id), catalogue)
  if (kind === 'recording') {
    // The address names no household, so all are searched. If none has the recording,
    // `programmeStream` receives undefined and returns undefined.
    const owner = [...state.households.values()].find(({ recordings }) => recordings.has(id))
    return programmeStream(owner?.recordings.get(id)?.programme, catalogue)
  }
  const asset = catalogue.assets.get(id)
  // Channels answer to `live` alone, and other assets to `vod` and `trailer` alone.
  if (!asset || isChannel(asset) !== (kind === 'live')) return
  return kind === 'live' ? broadcastStream(asset, LIVE_ORIGIN, catalogue) : fileStream(asset, kind)
}

const fileStream = (asset: WireAsset, kind: 'vod' | 'trailer'): Stream | undefined => {
  // A missing file gives NaN, which ends below just as a length of 0 does.
  const length = Number(findFile(asset, kind)?.duration)
  if (!length) return
  return {
    length,
    audioTracks: AUDIO_TRACKS,
    shotAt: seconds =>
      isTutorial(asset.id)
        ? tutorialShot(Math.floor(seconds / SHOT_SECONDS), asset.id === GERMAN_TUTORIAL_ID)
        : sceneryAt(asset.id, seconds),
    key: kind === 'vod' && asset.name === ENCRYPTED_TITLE ? CONTENT_KEY : undefined,
  }
}

const programmeStream = (programme: WireAsset | undefined, catalogue: Catalogue): Stream | undefined => {
  const channel = catalogue.assets.get(Number(programme?.linearAssetId))
  if (!programme?.startDate || !channel) return
  // Rounds down to an even second, for example from 1001 to 1000. `LIVE_ORIGIN` is even too, so a
  // programme's segments begin at the same moments as the channel's.
  const origin = programme.startDate - (programme.startDate % SEGMENT_SECONDS)
  // The length is what sets this apart from the live channel: it lets the stream become complete.
  return { ...broadcastStream(channel, origin, catalogue), length: durationOf(programme) }
}

/** Pictures go by the wall clock, so that live, start-over, catch-up and a recording agree on every frame. */
const broadcastStream = (channel: WireAsset, origin: number, catalogue: Catalogue): Stream => {
  const { audioTracks, shotAtTime } = findBroadcast(channel, catalogue)
  // With an origin of 1000, second 10 asks for the shot at time 1010, whichever address is
  // playing.
  return { origin, audioTracks, shotAt: seconds => shotAtTime(origin + seconds) }
}

/**
 * Takes seconds since the epoch, whereas `shotAt` of a stream counts from its origin.
 */
interface Broadcast extends Pick<Stream, 'audioTracks'> {
  shotAtTime(time: number): string
}

/** A mosaic shows and sounds like the channels in its tiles: first the event's own channel, then the hidden ones. */
const findBroadcast = (channel: WireAsset, catalogue: Catalogue): Broadcast => {
  const number = channel.metas.ChannelNumber?.value
  // `indexOf` compares by identity, so this must be the very object in `channels`; a copy would
  // give -1.
  const place = catalogue.channels.indexOf(channel)
  const scenery = (time: number) => sceneryAt(place, time)

  for (const [mosaicNumber, tiles] of MOSAIC_TILES) {
    if (number === mosaicNumber)
      return { audioTracks: TILE_LANGUAGES.map(audioTrack), shotAtTime: () => mosaicShot(mosaicNumber) }

    const tile = tiles.findIndex((_, index) => channel.externalId === `channel-${mosaicNumber}-${index}`)
    // For a channel that is no tile the index is -1, both lookups give undefined, and the search
    // goes on.
    const [shot, language] = [tiles[tile], TILE_LANGUAGES[tile]]
    if (shot && language) return { audioTracks: [audioTrack(language)], shotAtTime: () => shot }

    if (number === MULTIVIEWS.get(mosaicNumber)?.source)
      return {
        audioTracks: AUDIO_TRACKS,
        // Decided for each moment, so a stream that runs across the start of an event changes its
        // picture there. During the event the channel shows the shot of the mosaic's first tile.
        shotAtTime: time => (isMosaicEvent(channel, time, catalogue) && tiles[0]) || scenery(time),
      }
  }
  return { audioTracks: AUDIO_TRACKS, shotAtTime: scenery }
}

/**
 * The end is exclusive, so of two adjoining programmes only the later one counts at the boundary.
 * Without an end date a programme is never on.
 */
const isMosaicEvent = (channel: WireAsset, time: number, catalogue: Catalogue) =>
  catalogue
    .programmes(channel.id)
    .some(({ startDate = 0, endDate = 0, metas }) => metas.IsMosaicEvent && startDate <= time && time < endDate)
