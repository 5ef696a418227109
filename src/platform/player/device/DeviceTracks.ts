import { action, observableRef } from 'mobx'
import {
  type AudioTrack,
  type OnBandwidthUpdateData,
  type OnLoadData,
  type SelectedTrack,
  SelectedTrackType,
  type SelectedVideoTrack,
  SelectedVideoTrackType,
  type TextTrack,
  type VideoTrack,
} from 'react-native-video'
import { isIOS } from '../../device'
import { toLanguageCode } from '../adapter/languageCodes'
import type { EngineMedia, EngineTracks, TrackKind } from '../PlayerEngine'

type ViewTrack = { title?: string; language?: string; bitrate?: number }

interface Offer {
  audioTracks: AudioTrack[]
  textTracks: TextTrack[]
  videoTracks: VideoTrack[]
}

export const NO_SUBTITLES = { type: SelectedTrackType.DISABLED }
const ADAPTIVE = { type: SelectedVideoTrackType.AUTO }

/** Formats of sound, such as "audio/ac3", that this device has failed to decode. Only trying them tells. */
const undecodable = new Set<string>()

const findByLanguage = (tracks: ViewTrack[], languages: string[]): number | undefined =>
  languages
    .map(wanted => tracks.findIndex(({ language }) => toLanguageCode(language) === wanted))
    .find(index => index >= 0)

const findPlaying = (tracks: AudioTrack[]): AudioTrack | undefined => tracks.find(({ selected }) => selected)

/** Android's view compares an index with the place inside an adaptation set, which is 0 for every language. */
const toTextChoice = (tracks: TextTrack[], track: TextTrack): SelectedTrack => {
  if (isIOS) return { type: SelectedTrackType.INDEX, value: track.index }
  const isFirstOfLanguage = tracks.find(({ language }) => language === track.language) === track
  return track.language && isFirstOfLanguage
    ? { type: SelectedTrackType.LANGUAGE, value: track.language }
    : { type: SelectedTrackType.TITLE, value: track.title }
}

/** The view's tracks and the props that select among them. The view confirms no choice, so it is kept here. */
export class DeviceTracks {
  /** Undefined leaves the choice to the view, which takes no track that it can't decode. */
  @observableRef accessor selectedAudioTrack: SelectedTrack | undefined
  @observableRef accessor selectedTextTrack: SelectedTrack = NO_SUBTITLES
  @observableRef accessor selectedVideoTrack: SelectedVideoTrack = ADAPTIVE
  private readonly offer: Offer = { audioTracks: [], textTracks: [], videoTracks: [] }
  private selected: Partial<Record<TrackKind, number>> = {}
  /** The format of the view's own choice. */
  private soundFormat: string | undefined

  constructor(private readonly media: EngineMedia) {}

  /** Before the first picture, so that nobody hears another language first. */
  offerSound(audioTracks: AudioTrack[]): void {
    this.soundFormat ??= findPlaying(audioTracks)?.type
    // The first track of a language is the one to take, and the view's own format is sure to be decoded.
    const isLessSure = ({ type }: AudioTrack) => Number(type !== this.soundFormat)
    this.offer.audioTracks = audioTracks
      .filter(({ type }) => !type || !undecodable.has(type))
      .sort((a, b) => isLessSure(a) - isLessSure(b))

    const { audioTracks: tracks } = this.offer
    const playing = findPlaying(tracks)
    const wanted = tracks[findByLanguage(tracks, this.media.audioLanguages) ?? -1]
    if (wanted && toLanguageCode(wanted.language) !== toLanguageCode(playing?.language))
      this.select('audio', tracks.indexOf(wanted))
    else this.selected.audio = playing ? tracks.indexOf(playing) : 0
  }

  offerSubtitles(textTracks: TextTrack[]): void {
    this.offer.textTracks = textTracks
    this.select('text', findByLanguage(textTracks, this.media.textLanguages))
  }

  setOffer({ audioTracks, textTracks, videoTracks, naturalSize }: OnLoadData): void {
    this.offerSound(audioTracks)
    this.offerSubtitles(textTracks)
    // Apple's player lists no renditions.
    this.offer.videoTracks = videoTracks ?? []
    this.noteRendition(naturalSize)
  }

  noteRendition({ trackId, height }: Pick<OnBandwidthUpdateData, 'trackId' | 'height'>): void {
    const index = this.offer.videoTracks.findIndex(track =>
      trackId ? track.trackId === trackId : track.height === height,
    )
    if (index >= 0) this.selected.video = index
  }

  /** Leaves the sound to the view again. False if the chosen sound can't be to blame for the failure. */
  @action
  dropUndecodable(): boolean {
    const format = this.selectedAudioTrack && this.offer.audioTracks[this.selected.audio ?? -1]?.type
    if (!format || format === this.soundFormat) return false
    undecodable.add(format)
    this.selectedAudioTrack = undefined
    return true
  }

  @action
  select(kind: TrackKind, index: number | undefined): void {
    this.selected[kind] = index
    const track = index === undefined ? undefined : this.offer[`${kind}Tracks`][index]
    const value = track?.index
    if (kind === 'audio') this.selectedAudioTrack = track && { type: SelectedTrackType.INDEX, value }
    if (kind === 'text')
      this.selectedTextTrack = track ? toTextChoice(this.offer.textTracks, track as TextTrack) : NO_SUBTITLES
    if (kind === 'video') this.selectedVideoTrack = track ? { type: SelectedVideoTrackType.INDEX, value } : ADAPTIVE
  }

  @action
  resumeAdaptation(): void {
    this.selectedVideoTrack = ADAPTIVE
  }

  list(): EngineTracks {
    const { offer, selected } = this
    const toTrack =
      (kind: TrackKind) =>
      ({ title, language, bitrate }: ViewTrack, index: number) => ({
        isSelected: index === selected[kind],
        label: title,
        language,
        bitrate,
      })
    return {
      audio: offer.audioTracks.map(toTrack('audio')),
      text: offer.textTracks.map(toTrack('text')),
      video: offer.videoTracks.map(({ width, height, bitrate }, index) => ({
        isSelected: index === selected.video,
        width,
        height,
        bitrate,
      })),
    }
  }
}
