import type { AudioTrackRecord, TextTrackRecord, TrackRecord, VideoTrackRecord } from '@/platform/player/events'

export class Track {
  id: string
  isSelected: boolean
  label: string

  constructor(record: TrackRecord) {
    this.id = record.id
    this.isSelected = record.isSelected
    this.label = record.label
  }
}

export class VideoTrack extends Track {
  height: number
  width: number
  /** Bits per second. */
  bitrate: number
  isAdaptive: boolean

  constructor(record: VideoTrackRecord) {
    super(record)
    this.height = record.height
    this.width = record.width
    this.bitrate = record.bitrate
    this.isAdaptive = record.isAdaptive
  }
}

export class AudioTrack extends Track {
  bitrate: number
  language: string
  channelCount: number

  constructor(record: AudioTrackRecord) {
    super(record)
    this.bitrate = record.bitrate
    this.language = record.language
    this.channelCount = record.channelCount
  }
}

export class TextTrack extends Track {
  language: string

  constructor(record: TextTrackRecord) {
    super(record)
    this.language = record.language
  }
}
