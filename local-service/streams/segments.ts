import { loadClip, shotPath, soundPath } from './clips'
import { BOX_HEADER_SIZE, box } from './mp4/boxes'
import { encryptFragment, encryptInit } from './mp4/encryption'
import type { Sample } from './mp4/readClip'
import { SUBTITLE_TIMESCALE, subtitleInit, subtitleSample } from './mp4/subtitles'
import { writeFragment } from './mp4/writeFragment'
import { SEGMENT_SECONDS, type Stream } from './Stream'
import {
  AAC_FRAME_SIZE,
  type AudioTrack,
  FRAME_RATE,
  SAMPLE_RATE,
  type TextTrack,
  type Track,
  VIDEO_TIMESCALE,
  type VideoTrack,
} from './tracks'

export const initSegment = (stream: Stream, track: Track): Buffer => {
  if (track.kind === 'text') return subtitleInit(track.language)
  const { init } = loadClip(track.kind === 'video' ? shotPath(track, stream.shotAt(0)) : soundPath(track))
  return stream.key ? encryptInit(init, stream.key) : init
}

/** Takes the frames from a clip and gives them their time in this stream. */
export const mediaSegment = (stream: Stream, track: Track, number: number): Buffer => {
  if (track.kind === 'text') return subtitleFragment(stream, track, number)
  const frames = track.kind === 'video' ? videoFrames(stream, track, number) : audioFrames(track, number)
  const fragment = { sequenceNumber: number + 1, ...frames }
  return writeFragment(stream.key ? encryptFragment(fragment, stream.key, track) : fragment)
}

/** Adds what the segment lacks of its declared bitrate, in a box that players skip. */
export const fillUp = (segment: Buffer, { bitrate }: VideoTrack): Buffer => {
  const missing = (bitrate * SEGMENT_SECONDS) / 8 - segment.length - BOX_HEADER_SIZE
  return missing > 0 ? Buffer.concat([segment, box('free', Buffer.alloc(missing))]) : segment
}

const videoFrames = ({ origin = 0, shotAt }: Stream, track: VideoTrack, number: number) => {
  const seconds = number * SEGMENT_SECONDS
  const { samples } = loadClip(shotPath(track, shotAt(seconds)))
  const first = ((origin + seconds) * FRAME_RATE) % samples.length
  return { decodeTime: seconds * VIDEO_TIMESCALE, samples: samples.slice(first, first + SEGMENT_SECONDS * FRAME_RATE) }
}

/** 93.75, so three segments in four get 94 frames and the fourth gets 93. */
const AUDIO_FRAMES_PER_SEGMENT = (SEGMENT_SECONDS * SAMPLE_RATE) / AAC_FRAME_SIZE

const audioFrames = (track: AudioTrack, number: number) => {
  const first = Math.ceil(number * AUDIO_FRAMES_PER_SEGMENT)
  const end = Math.ceil((number + 1) * AUDIO_FRAMES_PER_SEGMENT)
  const { samples: loop } = loadClip(soundPath(track))
  const samples: Sample[] = [...loop.slice(first % loop.length), ...loop].slice(0, end - first)
  return { decodeTime: first * AAC_FRAME_SIZE, samples }
}

/** States its language and its time: the position in a film, the local time of a broadcast. */
const subtitleText = ({ origin }: Stream, { label }: TextTrack, number: number): string => {
  const start = number * SEGMENT_SECONDS
  const time = origin === undefined ? clockText(start) : new Date((origin + start) * 1000).toTimeString().slice(0, 8)
  return `${label} · ${time}`
}

/** For DASH. Android's player repeats the first piece for all later ones when they come as plain WebVTT files. */
const subtitleFragment = (stream: Stream, track: TextTrack, number: number): Buffer =>
  writeFragment({
    sequenceNumber: number + 1,
    decodeTime: number * SEGMENT_SECONDS * SUBTITLE_TIMESCALE,
    samples: [subtitleSample(subtitleText(stream, track, number), SEGMENT_SECONDS)],
  })

/** For HLS, with one cue. */
export const subtitleFile = (stream: Stream, track: TextTrack, number: number): string => {
  const start = number * SEGMENT_SECONDS
  return [
    'WEBVTT',
    'X-TIMESTAMP-MAP=MPEGTS:0,LOCAL:00:00:00.000',
    '',
    `${clockText(start)}.000 --> ${clockText(start + SEGMENT_SECONDS)}.000`,
    subtitleText(stream, track, number),
    '',
  ].join('\n')
}

const clockText = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':')
