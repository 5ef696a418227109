/*
 * Feeds a settings view with the player's tracks and handles leaving the screen. The store is read
 * for one snapshot that later renders reuse, so the selected ids in it stay as they were when the
 * screen opened, whatever is picked. Props given to the wrapped component override the snapshot,
 * since they are spread last.
 */
import { type ComponentType, useState } from 'react'
import { useBackButton } from '@/platform/back/useBackButton'
import { playerStore } from '@/player/PlayerStore'
import { getTranslatedTracks } from '@/player/tracks/getTranslatedTracks'
import { changePlayerTrack, navigateOffPlayerSettings } from '@/player/tracks/playerSettingsNavigation'
import { getCurrentPlayerTrackId } from '@/player/tracks/playerTracks'
import type { Track } from '@/player/tracks/Track'

export interface PlayerSettingsProps {
  textTracks: Track[]
  selectedTextTrackId: string | undefined
  audioTracks: Track[]
  selectedAudioTrackId: string | undefined
  onSelectSubtitle(track: Track): void
  onSelectAudio(track: Track): void
}

const readSettings = (): PlayerSettingsProps => {
  const textTracks = getTranslatedTracks(playerStore.textTracks)
  const audioTracks = getTranslatedTracks(playerStore.audioTracks)
  return {
    textTracks,
    selectedTextTrackId: getCurrentPlayerTrackId(textTracks),
    audioTracks,
    selectedAudioTrackId: getCurrentPlayerTrackId(audioTracks),
    onSelectSubtitle: changePlayerTrack,
    onSelectAudio: changePlayerTrack,
  }
}

const close = (): boolean => {
  navigateOffPlayerSettings()
  return true
}

/** The tracks are read once, so the rows don't move under the viewer. */
export const playerSettingsScreenWrapper =
  (View: ComponentType<PlayerSettingsProps>) => (props: Partial<PlayerSettingsProps>) => {
    // The function is passed, not called, so React uses it for the initial state only;
    // readSettings() here would read the store on every render.
    const [settings] = useState(readSettings)
    useBackButton(close)
    return <View {...settings} {...props} />
  }
