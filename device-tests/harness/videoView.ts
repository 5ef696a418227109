import { screen } from '@testing-library/react-native'
import { device } from './device'
import { settle } from './renderApplication'

export interface SoundTrack {
  language: string
  /** Only Android's view tells it. */
  type?: string
}

/** What the view's "load" event says of a stream. */
interface Stream {
  duration: number
  currentTime: number
  audioTracks: SoundTrack[]
  textTracks: { language: string; title: string }[]
}

export const AAC = 'audio/mp4a-latm'
/** This device has no decoder for it. */
export const DOLBY = 'audio/ac3'

/** One hour long. */
const FILM: Stream = {
  duration: 3600,
  currentTime: 0,
  audioTracks: [
    { language: 'en', type: AAC },
    { language: 'de', type: AAC },
  ],
  textTracks: [
    { language: 'en', title: 'English' },
    { language: 'de', title: 'Deutsch' },
  ],
}

/** The view starts twelve seconds behind the end of the window that can be played. */
export const CHANNEL: Partial<Stream> = { duration: 60, currentTime: 48 }

// Apple's player lists no renditions.
const VIDEO_TRACKS = device.isAndroid
  ? [
      { index: 0, trackId: '360p', width: 640, height: 360, bitrate: 1e6 },
      { index: 1, trackId: '720p', width: 1280, height: 720, bitrate: 6e6 },
    ]
  : undefined

let stream = FILM

/** The native video view, if one is mounted. It decodes nothing: tests send its events. */
export const queryVideoView = () => screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RCTVideo')[0]

export const getVideoView = () => {
  const view = queryVideoView()
  if (!view) throw new Error('No video view is mounted')
  return view
}

/** Sends a native event, such as "onVideoEnd". */
export const sendVideoEvent = async (name: string, nativeEvent: object = {}): Promise<void> => {
  getVideoView().props[name]?.({ nativeEvent })
  await settle()
}

/** What a viewer hears with the view's current props. */
export const readSound = (): SoundTrack | undefined => {
  const choice = getVideoView().props.selectedAudioTrack
  // Left alone, the view takes a track that it can decode. It obeys any other choice, and fails.
  return choice ? stream.audioTracks[choice.value] : stream.audioTracks.find(({ type }) => type !== DOLBY)
}

/** The language of the subtitles that a viewer gets with the view's current props. */
export const readSubtitles = (): string | undefined => {
  const { type, value } = getVideoView().props.selectedTextTrack
  const { textTracks } = stream
  if (type !== 'index') return textTracks.find(track => Reflect.get(track, type) === value)?.language
  // Android's view looks for the index in each adaptation set, and these have one track.
  return device.isAndroid && value !== '0' ? undefined : textTracks[value]?.language
}

const listTracks = () => ({
  audioTracks: stream.audioTracks.map((track, index) => ({
    index,
    language: track.language,
    selected: track === readSound(),
    ...(device.isAndroid && { type: track.type }),
  })),
  // The view never marks one as selected.
  textTracks: stream.textTracks.map((track, index) => ({ ...track, index, selected: false })),
})

const sendLoad = () => {
  const { duration, currentTime } = stream
  const naturalSize = { width: 1280, height: 720 }
  return sendVideoEvent('onVideoLoad', {
    duration,
    currentTime,
    naturalSize,
    videoTracks: VIDEO_TRACKS,
    ...listTracks(),
  })
}

/** Lets Android's view read the stream's manifest: it lists the tracks before the first picture. */
export const offerTracks = async (differences: Partial<Stream> = {}): Promise<void> => {
  stream = { ...FILM, ...differences }
  await sendVideoEvent('onAudioTracks', listTracks())
  await sendVideoEvent('onTextTracks', listTracks())
}

/**
 * Lets the mounted view load and run, with its events in each system's order. Without arguments it plays a film. A slow
 * one has loaded on Apple's systems, and doesn't run yet.
 */
export const startVideo = async (differences: Partial<Stream> = {}, { isSlow = false } = {}): Promise<void> => {
  stream = { ...FILM, ...differences }
  const play = () => sendVideoEvent('onVideoPlaybackStateChanged', { isPlaying: true, isSeeking: false })
  await sendVideoEvent('onVideoBuffer', { isBuffering: true })
  if (device.isAndroid) {
    await offerTracks(differences)
    await play()
  }
  await sendVideoEvent('onVideoBuffer', { isBuffering: false })
  await sendLoad()
  if (!device.isAndroid && !isSlow) await play()
}

interface Progress {
  currentTime: number
  playableDuration?: number
  seekableDuration?: number
  /** The wall clock at the earliest position. The view knows it only while a broadcast is still on the air. */
  windowStartMs?: number
}

export const sendProgress = ({ currentTime, windowStartMs, ...durations }: Progress): Promise<void> => {
  const clockMs = windowStartMs === undefined ? undefined : windowStartMs + currentTime * 1000
  return sendVideoEvent('onVideoProgress', {
    currentTime,
    playableDuration: currentTime + 20,
    seekableDuration: stream.duration,
    ...durations,
    currentPlaybackTime: device.isAndroid
      ? (clockMs ?? currentTime * 1000 - 2 ** 63)
      : Math.floor((clockMs ?? 0) / 1000),
  })
}
