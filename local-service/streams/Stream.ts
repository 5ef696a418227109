import type { ContentKey } from './mp4/encryption'
import type { AudioTrack } from './tracks'

export const SEGMENT_SECONDS = 2

/** How far a live channel can be rewound. */
export const LIVE_WINDOW_SECONDS = 60

/** What plays at one address. Segment n, from 0, begins n × `SEGMENT_SECONDS` after the origin. */
export interface Stream {
  /** When a broadcast began: an even second since the epoch. Films have none. */
  origin?: number
  /** Seconds. A live channel has none. */
  length?: number
  audioTracks: AudioTrack[]
  /** The name of the shot at so many seconds from the origin. */
  shotAt(seconds: number): string
  /** Set if video and sound are encrypted. */
  key?: ContentKey
}

/** Here and below, `now` is in seconds since the epoch. */
export const isComplete = ({ origin, length }: Stream, now: number) =>
  length !== undefined && (origin === undefined || now >= origin + length)

/** How many segments exist so far: a broadcast's segment appears once its last frame has been on the air. */
export const segmentCount = (stream: Stream, now: number) =>
  isComplete(stream, now)
    ? Math.ceil((stream.length ?? 0) / SEGMENT_SECONDS)
    : Math.max(0, Math.floor((now - (stream.origin ?? 0)) / SEGMENT_SECONDS))

export const toIsoTime = (seconds: number) => new Date(seconds * 1000).toISOString()
