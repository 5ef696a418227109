import { appStore } from '@integration'
import { action, reaction } from 'mobx'
import type { AudioTrackRecord, TextTrackRecord, VideoTrackRecord } from '@/platform/player/events'
import { changeTrack } from '../bridge/nativeCommands'
import { playerStore } from '../PlayerStore'
import { AudioTrack, TextTrack, type Track, VideoTrack } from './Track'

/** The bitrates of the video tracks whose size is known. */
export const getValidTreks = (): number[] | null => {
  const { videoTracks } = playerStore
  if (!videoTracks.length) return null
  return videoTracks.filter(({ width, height }) => width > 0 && height > 0).map(track => track.bitrate)
}

export const getLowestBitrate = (bitrates: readonly number[] | null): number | null =>
  bitrates?.length ? Math.min(...bitrates) : null

export const getCurrentPlayerTrackId = (tracks: readonly Track[]): string | undefined =>
  tracks.find(track => track.isSelected)?.id

/** The language of the text track that switches subtitles off. The profile says "" for it. */
const NO_SUBTITLES = 'none'

const isWanted = (track: Track): boolean => {
  if (!(track instanceof AudioTrack || track instanceof TextTrack)) return false
  const { audioLanguage, subTitleLanguage } = appStore.localizationStore
  const { audio = audioLanguage, text = subTitleLanguage || NO_SUBTITLES } = playerStore.chosenLanguages
  return track.language === (track instanceof AudioTrack ? audio : text)
}

export const getTrackIdByProfileSettings = (tracks: readonly Track[]): string | undefined =>
  tracks.find(isWanted)?.id ?? getCurrentPlayerTrackId(tracks)

const selectWanted = (tracks: readonly Track[]): void => {
  // Of several tracks in one language, the player knows best which it can play.
  if (tracks.some(track => track.isSelected && isWanted(track))) return
  const wanted = getTrackIdByProfileSettings(tracks)
  if (wanted !== undefined && wanted !== getCurrentPlayerTrackId(tracks)) changeTrack(wanted)
}

/** Switches to the viewer's languages, except between live and start-over, where the tracks chosen so far stand. */
export const applyUserSettings = (): void => {
  const { prevPlayMode: before, currentPlayMode: now, audioTracks, textTracks } = playerStore
  if (before === 'LIVE' && (now === 'LIVE' || now === 'STARTOVER')) return
  if (before === 'STARTOVER' && now === 'LIVE') return
  selectWanted(audioTracks)
  selectWanted(textTracks)
}

/** The viewer's choice for this asset, which also outlasts its reloads. */
export const chooseTrack = (track: Track): void => {
  if (track instanceof AudioTrack) playerStore.chosenLanguages.audio = track.language
  else if (track instanceof TextTrack) playerStore.chosenLanguages.text = track.language
  changeTrack(track.id)
}

/** A language that is changed in the settings reaches the running stream at once. Returns the disposer. */
export const followProfileLanguages = (): (() => void) => {
  const { localizationStore } = appStore
  const stops = [
    reaction(
      () => localizationStore.audioLanguage,
      () => {
        delete playerStore.chosenLanguages.audio
        selectWanted(playerStore.audioTracks)
      },
    ),
    reaction(
      () => localizationStore.subTitleLanguage,
      () => {
        delete playerStore.chosenLanguages.text
        selectWanted(playerStore.textTracks)
      },
    ),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}

export const setPlayerTracks = action(
  (text: readonly TextTrackRecord[], audio: readonly AudioTrackRecord[], video: readonly VideoTrackRecord[]): void => {
    playerStore.audioTracks = audio.map(record => new AudioTrack(record))
    playerStore.videoTracks = video.map(record => new VideoTrack(record))
    playerStore.textTracks = text.map(record => new TextTrack(record))
    playerStore.tracksLoaded = true
    playerStore.noTracksToSelect = audio.length <= 1 && text.length <= 1
    playerStore.lowestBitrate = getLowestBitrate(getValidTreks())
    applyUserSettings()
  },
)

export const markSelectedTrack = (selected: TextTrack | AudioTrack | VideoTrack): void => {
  const mark = <T extends Track>(tracks: T[]): T[] => {
    for (const track of tracks) track.isSelected = track.id === selected.id
    return [...tracks]
  }
  if (selected instanceof AudioTrack) playerStore.audioTracks = mark(playerStore.audioTracks)
  else if (selected instanceof VideoTrack) playerStore.videoTracks = mark(playerStore.videoTracks)
  else playerStore.textTracks = mark(playerStore.textTracks)
}
