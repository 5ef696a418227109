export const FRAME_RATE = 25
export const VIDEO_TIMESCALE = 12_800
/** H.264 High profile, level 3.1. */
export const VIDEO_CODEC = 'avc1.64001f'

export const SAMPLE_RATE = 48_000
export const AAC_FRAME_SIZE = 1024
export const AUDIO_BITRATE = 48_000
export const AUDIO_CODEC = 'mp4a.40.2'

/** A track's `id` is its folder in the stream's addresses. */
export interface VideoTrack {
  kind: 'video'
  id: string
  width: number
  height: number
  /** Bits per second as the manifests declare them. The true ones are far too low for any bitrate cap to take effect. */
  bitrate: number
}

export interface LanguageTrack<Kind> {
  kind: Kind
  id: string
  language: Language
  label: string
}

export type AudioTrack = LanguageTrack<'audio'>
export type TextTrack = LanguageTrack<'text'>
export type Track = VideoTrack | AudioTrack | TextTrack

export const VIDEO_TRACKS: VideoTrack[] = [
  { kind: 'video', id: '360p', width: 640, height: 360, bitrate: 1_000_000 },
  { kind: 'video', id: '540p', width: 960, height: 540, bitrate: 3_000_000 },
  { kind: 'video', id: '720p', width: 1280, height: 720, bitrate: 6_000_000 },
]

const LANGUAGE_NAMES = { en: 'English', de: 'Deutsch', fr: 'Français', es: 'Español' }

export type Language = keyof typeof LANGUAGE_NAMES

const languageTrack = <Kind extends string>(kind: Kind, language: Language): LanguageTrack<Kind> => ({
  kind,
  id: `${kind}-${language}`,
  language,
  label: LANGUAGE_NAMES[language],
})

export const audioTrack = (language: Language) => languageTrack('audio', language)

export const AUDIO_TRACKS = [audioTrack('en'), audioTrack('de')]
export const TEXT_TRACKS = [languageTrack('text', 'en'), languageTrack('text', 'de')]
