import { action, observableRef } from 'mobx'
import {
  type OnBandwidthUpdateData,
  type OnLoadData,
  type SelectedTrack,
  SelectedTrackType,
  type SelectedVideoTrack,
  SelectedVideoTrackType,
} from 'react-native-video'
import { toLanguageCode } from '../adapter/languageCodes'
import type { EngineMedia, EngineTracks, TrackKind } from '../PlayerEngine'

type ViewTrack = { title?: string; language?: string; bitrate?: number }
type Offer = Pick<OnLoadData, 'audioTracks' | 'textTracks' | 'videoTracks'>

const NO_SUBTITLES = { type: SelectedTrackType.DISABLED }
const ADAPTIVE = { type: SelectedVideoTrackType.AUTO }

const byLanguage = ([value]: string[]) => (value ? { type: SelectedTrackType.LANGUAGE, value } : undefined)

const findByLanguage = (tracks: ViewTrack[], languages: string[]): number | undefined =>
  languages
    .map(wanted => tracks.findIndex(({ language }) => toLanguageCode(language) === wanted))
    .find(index => index >= 0)

/** The view's tracks and the props that select among them. The view confirms no choice, so it is kept here. */
export class DeviceTracks {
  @observableRef accessor selectedAudioTrack: SelectedTrack | undefined
  @observableRef accessor selectedTextTrack: SelectedTrack
  @observableRef accessor selectedVideoTrack: SelectedVideoTrack = ADAPTIVE
  private offer: Offer = { audioTracks: [], textTracks: [], videoTracks: [] }
  private selected: Partial<Record<TrackKind, number>> = {}

  constructor(private readonly media: EngineMedia) {
    this.selectedAudioTrack = byLanguage(media.audioLanguages)
    this.selectedTextTrack = byLanguage(media.textLanguages) ?? NO_SUBTITLES
  }

  setOffer({ audioTracks, textTracks, videoTracks, naturalSize }: OnLoadData): void {
    // Apple's player lists no renditions.
    this.offer = { audioTracks, textTracks, videoTracks: videoTracks ?? [] }
    const playing = Math.max(
      audioTracks.findIndex(track => track.selected),
      0,
    )
    // The view compares codes as they are written, so "de" has not found "ger".
    this.select('audio', findByLanguage(audioTracks, this.media.audioLanguages) ?? playing)
    this.select('text', findByLanguage(textTracks, this.media.textLanguages))
    this.noteRendition(naturalSize)
  }

  noteRendition({ trackId, height }: Pick<OnBandwidthUpdateData, 'trackId' | 'height'>): void {
    const index = this.offer.videoTracks.findIndex(track =>
      trackId ? track.trackId === trackId : track.height === height,
    )
    if (index >= 0) this.selected.video = index
  }

  @action
  select(kind: TrackKind, index: number | undefined): void {
    this.selected[kind] = index
    const value = index === undefined ? undefined : this.offer[`${kind}Tracks`][index]?.index
    const choice = value === undefined ? undefined : { type: SelectedTrackType.INDEX, value }
    if (kind === 'audio') this.selectedAudioTrack = choice
    if (kind === 'text') this.selectedTextTrack = choice ?? NO_SUBTITLES
    if (kind === 'video') this.selectedVideoTrack = choice ? { type: SelectedVideoTrackType.INDEX, value } : ADAPTIVE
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
