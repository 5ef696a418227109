/*
 * Draws the subtitle and audio columns as a panel over the bottom third of the television screen.
 * Each column gets a focusable group of its own, because rows are identified by their index and
 * both columns can have a row 0. The settings wrapper brings the data and the back handling, and
 * withFocus goes around the result.
 */
import { StyleSheet, View } from 'react-native'
import { FocusableSettingsGroups } from '@/focus/knownFocusables'
import { withFocus } from '@/focus/withFocus'
import { dip } from '@/platform/device'
import { addAlpha } from '@/ui/colors'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { type PlayerSettingsProps, playerSettingsScreenWrapper } from './playerSettingsScreenWrapper'
import { SettingsColumnTV } from './SettingsColumnTV'
import { getColumns, SETTINGS_BACKGROUND_ALPHA } from './settingsColumns'

const PlayerSettingsViewTV = (settings: PlayerSettingsProps) => {
  const theme = getRootTheme()
  const { subtitles, audio } = getColumns(settings, theme)
  // One column at most asks for the first focus: subtitles if there are any, otherwise audio. With
  // 0 subtitle tracks and 2 audio tracks this is false, and audio asks.
  const hasSubtitles = subtitles.tracks.length > 0
  return (
    <View style={[styles.panel, { backgroundColor: addAlpha(theme.backgroundColor, SETTINGS_BACKGROUND_ALPHA) }]}>
      <SettingsColumnTV
        {...subtitles}
        focusableGroup={FocusableSettingsGroups.subtitlesSettings}
        requestFocus={hasSubtitles}
      />
      <SettingsColumnTV
        {...audio}
        focusableGroup={FocusableSettingsGroups.audioSettings}
        requestFocus={!hasSubtitles}
      />
    </View>
  )
}

/** Back is left to the wrapper, which also resumes the playback. */
export const PlayerSettingsScreenTV = withFocus(
  playerSettingsScreenWrapper(PlayerSettingsViewTV),
  'PlayerSettingsScreen',
  {
    customBackHandler: () => false,
  },
)

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: '33%',
    flexDirection: 'row',
    paddingHorizontal: dip(520),
    paddingTop: dip(44),
    paddingBottom: dip(54),
  },
})
