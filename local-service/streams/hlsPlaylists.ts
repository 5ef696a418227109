/*
 * Writes the two levels of HLS playlists: a master with the choice of pictures, sound and
 * subtitles, and for each track a media playlist that names its segments one by one. The master
 * does not depend on the time. A media playlist does, so a player fetches it again until it finds
 * the end marker.
 */
import { isComplete, LIVE_WINDOW_SECONDS, SEGMENT_SECONDS, type Stream, segmentCount, toIsoTime } from './Stream'
import { INIT_FILE, PLAYLIST_FILE, segmentFile, subtitleFileName } from './streamAddress'
import {
  AUDIO_BITRATE,
  AUDIO_CODEC,
  type AudioTrack,
  FRAME_RATE,
  TEXT_TRACKS,
  type TextTrack,
  type Track,
  VIDEO_CODEC,
  VIDEO_TRACKS,
} from './tracks'

/**
 * The empty last entry ends the text with a line break.
 */
const playlist = (lines: string[]) => ['#EXTM3U', '#EXT-X-VERSION:7', ...lines, ''].join('\n')

export const hlsMasterPlaylist = ({ audioTracks }: Stream): string =>
  playlist([
    '#EXT-X-INDEPENDENT-SEGMENTS',
    ...audioTracks.map((track, index) => `${alternative('AUDIO', track, index === 0)},CHANNELS="2"`),
    ...TEXT_TRACKS.map(track => alternative('SUBTITLES', track, false)),
    ...VIDEO_TRACKS.flatMap(({ id, width, height, bitrate }) => [
      [
        `#EXT-X-STREAM-INF:BANDWIDTH=${bitrate + AUDIO_BITRATE}`,
        `CODECS="${VIDEO_CODEC},${AUDIO_CODEC}"`,
        `RESOLUTION=${width}x${height}`,
        `FRAME-RATE=${FRAME_RATE.toFixed(3)}`,
        'AUDIO="audio",SUBTITLES="text",CLOSED-CAPTIONS=NONE',
      ].join(),
      `${id}/${PLAYLIST_FILE}`,
    ]),
  ])

/**
 * The track's kind serves as the group id, so it must match `AUDIO="audio"` and `SUBTITLES="text"`
 * in the master playlist.
 */
const alternative = (type: string, { kind, id, language, label }: AudioTrack | TextTrack, isDefault: boolean) =>
  [
    `#EXT-X-MEDIA:TYPE=${type},GROUP-ID="${kind}"`,
    `LANGUAGE="${language}",NAME="${label}"`,
    `DEFAULT=${isDefault ? 'YES' : 'NO'},AUTOSELECT=YES`,
    `URI="${id}/${PLAYLIST_FILE}"`,
  ].join()

export const hlsMediaPlaylist = (stream: Stream, track: Track, now: number): string => {
  const { origin, length } = stream
  const isLive = length === undefined
  const hasEnded = isComplete(stream, now)
  const count = segmentCount(stream, now)
  const fileName = track.kind === 'text' ? subtitleFileName : segmentFile
  // The window holds 60 / 2 = 30 segments: with 100 segments so far, the list begins at 70. A
  // programme keeps its whole list, as an EVENT playlist may only grow.
  const first = isLive ? Math.max(0, count - LIVE_WINDOW_SECONDS / SEGMENT_SECONDS) : 0
  // A playlist may not change its type under a player, so a programme stays an EVENT until all have seen its end.
  const type = isComplete(stream, now - LIVE_WINDOW_SECONDS) ? 'VOD' : 'EVENT'
  // The media sequence and the date must both belong to the first segment listed: for 70, the date
  // is the origin plus 140 seconds. Subtitles are plain WebVTT files here, so they have no
  // initialisation segment.
  return playlist([
    `#EXT-X-TARGETDURATION:${SEGMENT_SECONDS}`,
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    ...(isLive ? [] : [`#EXT-X-PLAYLIST-TYPE:${type}`]),
    ...(track.kind === 'text' ? [] : [`#EXT-X-MAP:URI="${INIT_FILE}"`]),
    ...(origin === undefined ? [] : [`#EXT-X-PROGRAM-DATE-TIME:${toIsoTime(origin + first * SEGMENT_SECONDS)}`]),
    ...Array.from(
      { length: count - first },
      (_, index) => `#EXTINF:${SEGMENT_SECONDS.toFixed(3)},\n${fileName(first + index)}`,
    ),
    ...(hasEnded ? ['#EXT-X-ENDLIST'] : []),
  ])
}
