/*
 * Writes a stream's DASH manifest as XML text, built from nested `element` calls. Video, sound and
 * text share one segment template, from which a player works out each address, so no segments are
 * listed. While the stream grows, the manifest is dynamic and tells the player how often to come
 * back and what time it is; once complete, it is static and has a duration.
 */
import { CLEAR_KEY_SYSTEM_ID, type ContentKey, psshBox } from './mp4/encryption'
import { isComplete, LIVE_WINDOW_SECONDS, SEGMENT_SECONDS, type Stream, toIsoTime } from './Stream'
import { INIT_FILE, segmentFile } from './streamAddress'
import {
  AUDIO_BITRATE,
  AUDIO_CODEC,
  type AudioTrack,
  FRAME_RATE,
  SAMPLE_RATE,
  TEXT_TRACKS,
  type TextTrack,
  VIDEO_CODEC,
  VIDEO_TRACKS,
} from './tracks'

/**
 * Five segments behind the live edge, well inside the window that can be rewound.
 */
const LIVE_DELAY_SECONDS = 10
/** WebVTT in MP4. */
const SUBTITLE_CODEC = 'wvtt'

export const dashManifest = (stream: Stream, now: number): string => {
  const { origin, length, audioTracks, key } = stream
  // A live channel has no length and so grows for ever, while a film is complete from the start. A
  // programme changes over at its origin plus its length.
  const isGrowing = !isComplete(stream, now)
  const protection = key ? contentProtection(key) : []
  // `element` leaves out what is undefined, so a film gets no start time and an unencrypted stream
  // no cenc namespace.
  const attributes = {
    xmlns: 'urn:mpeg:dash:schema:mpd:2011',
    'xmlns:cenc': key && 'urn:mpeg:cenc:2013',
    profiles: 'urn:mpeg:dash:profile:isoff-live:2011',
    type: isGrowing ? 'dynamic' : 'static',
    minBufferTime: duration(SEGMENT_SECONDS),
    // Also in static manifests: players take each frame's wall clock from it.
    availabilityStartTime: origin && toIsoTime(origin),
    // Not before the end: Shaka loses its track lists at the first update of a dynamic manifest with a duration.
    mediaPresentationDuration: length && !isGrowing ? duration(length) : undefined,
    ...(isGrowing && {
      publishTime: toIsoTime(now),
      suggestedPresentationDelay: duration(LIVE_DELAY_SECONDS),
      minimumUpdatePeriod: duration(SEGMENT_SECONDS),
      timeShiftBufferDepth: length === undefined ? duration(LIVE_WINDOW_SECONDS) : undefined,
    }),
  }
  // The first audio track is marked as the main one and the rest as dubs, so the order of
  // `audioTracks` matters.
  const period = element('Period', { id: 0, start: duration(0) }, [
    videoSet(protection),
    ...audioTracks.map((track, index) => audioSet(track, index === 0, protection)),
    ...TEXT_TRACKS.map(textSet),
  ])
  // The service's clock can be shifted; a player that went by its own would ask for segments that don't exist.
  const clock = element('UTCTiming', { schemeIdUri: 'urn:mpeg:dash:utc:direct:2014', value: toIsoTime(now) })
  // The schema wants UTCTiming after the periods. A static manifest goes without it, as its player
  // has no live edge to find.
  return `<?xml version="1.0" encoding="UTF-8"?>\n${element('MPD', attributes, isGrowing ? [period, clock] : [period])}\n`
}

const videoSet = (protection: string[]) =>
  element('AdaptationSet', { contentType: 'video', mimeType: 'video/mp4', segmentAlignment: 'true', startWithSAP: 1 }, [
    ...protection,
    SEGMENT_TEMPLATE,
    ...VIDEO_TRACKS.map(({ id, width, height, bitrate }) =>
      element('Representation', { id, bandwidth: bitrate, codecs: VIDEO_CODEC, width, height, frameRate: FRAME_RATE }),
    ),
  ])

const audioSet = ({ id, language, label }: AudioTrack, isMain: boolean, protection: string[]) =>
  element('AdaptationSet', { contentType: 'audio', mimeType: 'audio/mp4', lang: language }, [
    element('AudioChannelConfiguration', {
      schemeIdUri: 'urn:mpeg:dash:23003:3:audio_channel_configuration:2011',
      value: 2,
    }),
    ...protection,
    `<Label>${label}</Label>`,
    role(isMain ? 'main' : 'dub'),
    SEGMENT_TEMPLATE,
    element('Representation', { id, bandwidth: AUDIO_BITRATE, codecs: AUDIO_CODEC, audioSamplingRate: SAMPLE_RATE }),
  ])

/**
 * Takes no protection, unlike video and sound: subtitles stay unencrypted.
 */
const textSet = ({ id, language, label }: TextTrack) =>
  element('AdaptationSet', { contentType: 'text', mimeType: 'application/mp4', lang: language }, [
    `<Label>${label}</Label>`,
    role('subtitle'),
    SEGMENT_TEMPLATE,
    element('Representation', { id, bandwidth: 500, codecs: SUBTITLE_CODEC }),
  ])

const role = (value: string) => element('Role', { schemeIdUri: 'urn:mpeg:dash:role:2011', value })

/**
 * The first element gives the scheme and the key's id, the second offers ClearKey as a system that
 * can unlock it. The id has to be written as a UUID: the pattern puts hyphens after 8, 4, 4 and 4
 * hex digits and leaves the last 12 as they are.
 */
const contentProtection = (key: ContentKey) => [
  element('ContentProtection', {
    schemeIdUri: 'urn:mpeg:dash:mp4protection:2011',
    value: 'cenc',
    'cenc:default_KID': key.id.toString('hex').replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-'),
  }),
  element('ContentProtection', { schemeIdUri: `urn:uuid:${CLEAR_KEY_SYSTEM_ID}` }, [
    `<cenc:pssh>${psshBox(key).toString('base64')}</cenc:pssh>`,
  ]),
]

const duration = (seconds: number) => `PT${seconds}S`

/** Escapes nothing: no value here comes from outside. */
const element = (name: string, attributes: Record<string, string | number | undefined>, children: string[] = []) => {
  // Tests for undefined rather than for falsy values, since zeros such as `startNumber="0"` must
  // be written.
  const written = Object.entries(attributes).flatMap(([key, value]) => (value === undefined ? [] : `${key}="${value}"`))
  const opening = [name, ...written].join(' ')
  // Indents every line of the children, so each level of nesting adds two blanks.
  return children.length ? `<${opening}>\n${children.join('\n').replace(/^/gm, '  ')}\n</${name}>` : `<${opening}/>`
}

/**
 * With a timescale of 1, numbers count from 0 in steps of 2 seconds: number 5 begins at second 10,
 * as in `Stream`. This runs while the module loads, so it must stay below `element`; the functions
 * above read it only when called.
 */
const SEGMENT_TEMPLATE = element('SegmentTemplate', {
  timescale: 1,
  duration: SEGMENT_SECONDS,
  startNumber: 0,
  initialization: `$RepresentationID$/${INIT_FILE}`,
  media: `$RepresentationID$/${segmentFile('$Number$')}`,
})
