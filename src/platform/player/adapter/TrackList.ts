import type { AudioTrackRecord, PlayerEvent, TextTrackRecord, VideoTrackRecord } from '../events'
import type { EngineTracks, TrackKind } from '../PlayerEngine'
import { toLanguageCode } from './languageCodes'
import type { Source } from './resolveSource'

const SUBTITLES_OFF = { id: 'text:off', language: 'none', label: 'None' }

interface TrackRecords {
  audio: AudioTrackRecord[]
  text: TextTrackRecord[]
  video: VideoTrackRecord[]
}

export interface TrackChoice {
  kind: TrackKind
  /** Undefined switches subtitles off. */
  index: number | undefined
  language?: string
}

const toRecords = ({ audio, text, video }: EngineTracks, { fileId, fileType }: Source): TrackRecords => {
  const subtitles = text.map(({ isSelected, label, language }, index) => {
    const code = toLanguageCode(language)
    return { id: `text:${index}`, isSelected, label: label || code, language: code }
  })
  const off = { ...SUBTITLES_OFF, isSelected: !text.some(track => track.isSelected) }
  return {
    audio: audio.map(({ isSelected, label, language, bitrate = 0, channelCount = 0 }, index) => {
      const code = toLanguageCode(language)
      return { id: `audio:${index}`, isSelected, label: label || code, language: code, bitrate, channelCount }
    }),
    text: subtitles.length > 0 ? [...subtitles, off] : [],
    video: video.map(({ isSelected, width = 0, height = 0, bitrate = 0 }, index) => ({
      id: `${fileId ?? ''},${index},${fileType ?? ''}`,
      isSelected,
      label: `${height}p`,
      width,
      height,
      bitrate,
      isAdaptive: video.length > 1,
    })),
  }
}

const describeOffer = ({ audio, text, video }: TrackRecords): string =>
  [...[...audio, ...text].map(({ id, language }) => id + language), ...video.map(({ bitrate }) => bitrate)].join()

const findSelected = <Track extends { isSelected: boolean }>(tracks: Track[] = []) =>
  tracks.find(track => track.isSelected)

/** Gives the engine's tracks their ids, and reports the list and each change of the selection once. */
export class TrackList {
  private records: TrackRecords | undefined

  constructor(
    private readonly source: Source,
    private readonly emit: (event: PlayerEvent) => void,
  ) {}

  update(tracks: EngineTracks): void {
    const before = this.records
    const now = toRecords(tracks, this.source)
    this.records = now
    if (!before || describeOffer(before) !== describeOffer(now)) {
      this.emit({ type: 'tracksAvailable', ...now })
      if (before) this.reportBitrates()
      return
    }

    const [audio, text, video] = [findSelected(now.audio), findSelected(now.text), findSelected(now.video)]
    const isNewAudio = audio && audio.id !== findSelected(before.audio)?.id
    const isNewVideo = video && video.id !== findSelected(before.video)?.id
    if (isNewAudio) this.emit({ type: 'audioTrackChanged', ...audio })
    if (text && text.id !== findSelected(before.text)?.id) this.emit({ type: 'textTrackChanged', ...text })
    if (isNewVideo) this.emit({ type: 'videoTrackChanged', ...video })
    if (isNewAudio || isNewVideo) this.reportBitrates()
  }

  reportBitrates(): void {
    this.emit({
      type: 'playbackInfoUpdated',
      audioBitrate: findSelected(this.records?.audio)?.bitrate ?? 0,
      videoBitrate: findSelected(this.records?.video)?.bitrate ?? -1,
    })
  }

  find(trackId: string): TrackChoice | undefined {
    if (trackId === SUBTITLES_OFF.id) return { kind: 'text', index: undefined }
    for (const kind of ['audio', 'text', 'video'] as const) {
      const tracks: { id: string; language?: string }[] = this.records?.[kind] ?? []
      const index = tracks.findIndex(({ id }) => id === trackId)
      if (index >= 0) return { kind, index, language: tracks[index]?.language }
    }
  }
}
