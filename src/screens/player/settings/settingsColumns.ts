/*
 * Maps the flat player settings to the props of a subtitle column and an audio column, so the
 * mobile and television screens share titles, messages and track order.
 */
import { i18n } from '@/localization/i18n'
import type { Track } from '@/player/tracks/Track'
import type { Theme } from '@/ui/theme/Theme'
import type { PlayerSettingsProps } from './playerSettingsScreenWrapper'

export const SETTINGS_BACKGROUND_ALPHA = 0.85

export interface SettingsColumnProps {
  tracks: Track[]
  title: string | undefined
  noItemsText: string | undefined
  theme: Theme
  selectedTrackId: string | undefined
  onSelect(track: Track): void
}

export const getColumns = (
  settings: PlayerSettingsProps,
  theme: Theme,
): Record<'subtitles' | 'audio', SettingsColumnProps> => ({
  subtitles: {
    theme,
    title: i18n.t('player.settings.subtitles'),
    noItemsText: i18n.t('player.settings.message.noSubtitles'),
    tracks: settings.textTracks,
    selectedTrackId: settings.selectedTextTrackId,
    onSelect: settings.onSelectSubtitle,
  },
  audio: {
    theme,
    title: i18n.t('player.settings.audio'),
    noItemsText: i18n.t('player.settings.message.noAudio'),
    tracks: settings.audioTracks,
    selectedTrackId: settings.selectedAudioTrackId,
    onSelect: settings.onSelectAudio,
  },
})

/**
 * Puts the selected track on top and keeps the others in their order: with tracks a, b, c and b
 * selected, the result is b, a, c. If no id matches, the order is unchanged. The result is a new
 * array, so the list in the props isn't altered.
 */
export const getSelectedFirst = ({ tracks, selectedTrackId }: SettingsColumnProps): Track[] => [
  ...tracks.filter(track => track.id === selectedTrackId),
  ...tracks.filter(track => track.id !== selectedTrackId),
]
