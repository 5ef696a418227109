import type { HttpReply } from '../server/Endpoints'
import { dashManifest } from './dashManifest'
import { hlsMasterPlaylist, hlsMediaPlaylist } from './hlsPlaylists'
import { SEGMENT_SECONDS, type Stream, segmentCount } from './Stream'
import { fillUp, initSegment, mediaSegment, subtitleFile } from './segments'
import {
  INIT_FILE,
  MANIFEST_FILES,
  PLAYLIST_FILE,
  type StreamFile,
  segmentFile,
  subtitleFileName,
} from './streamAddress'
import { TEXT_TRACKS, VIDEO_TRACKS } from './tracks'

const HLS = 'application/vnd.apple.mpegurl'

/** Nothing is cached, so that a fault on request reaches a player that has been here before. */
const reply = (type: string, body: string | Buffer): HttpReply => ({
  headers: { 'content-type': type, 'cache-control': 'no-store' },
  body,
})

/** A manifest or segment; undefined if the stream has no such file, or not yet. `now` is in seconds. */
export const answerStreamFile = (
  stream: Stream,
  { trackId, file }: StreamFile,
  now: number,
  isFullSize = false,
): HttpReply | undefined => {
  if (stream.key && file.endsWith('.m3u8')) return
  if (!trackId && file === MANIFEST_FILES.mpegdash) return reply('application/dash+xml', dashManifest(stream, now))
  if (!trackId && file === MANIFEST_FILES.applehttp) return reply(HLS, hlsMasterPlaylist(stream))

  const track = [...VIDEO_TRACKS, ...stream.audioTracks, ...TEXT_TRACKS].find(({ id }) => id === trackId)
  if (!track) return
  if (file === PLAYLIST_FILE) return reply(HLS, hlsMediaPlaylist(stream, track, now))
  const type = `${track.kind === 'text' ? 'application' : track.kind}/mp4`
  if (file === INIT_FILE) return reply(type, initSegment(stream, track))

  const number = Number.parseInt(file, 10)
  // A player's clock may be a little ahead.
  if (!(number < segmentCount(stream, now + SEGMENT_SECONDS))) return
  if (track.kind === 'text' && file === subtitleFileName(number))
    return reply('text/vtt; charset=utf-8', subtitleFile(stream, track, number))
  if (file !== segmentFile(number)) return
  const segment = mediaSegment(stream, track, number)
  return reply(type, isFullSize && track.kind === 'video' ? fillUp(segment, track) : segment)
}
