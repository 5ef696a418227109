/*
 * Lays out the subtitle and audio choices as two columns side by side over a translucent
 * background, with a close button above them. The wrapper supplies the tracks and the selection,
 * getColumns turns them into column props, and a tap on a row goes back through onSelect to the
 * track change. The close button runs the same navigation as the wrapper's back handler.
 */
import { StyleSheet, View } from 'react-native'
import { i18n } from '@/localization/i18n'
import { navigateOffPlayerSettings } from '@/player/tracks/playerSettingsNavigation'
import { addAlpha } from '@/ui/colors'
import { Icon } from '@/ui/icons/Icon'
import { styleHelpers } from '@/ui/styleHelpers'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { CustomizableButtonMobile } from '../mobile/CustomizableButtonMobile'
import { useSafeFrame } from '../mobile/useSafeFrame'
import { type PlayerSettingsProps, playerSettingsScreenWrapper } from './playerSettingsScreenWrapper'
import { SettingsColumn } from './SettingsColumn'
import { getColumns, SETTINGS_BACKGROUND_ALPHA } from './settingsColumns'

const PlayerSettingsViewMobile = (settings: PlayerSettingsProps) => {
  const theme = getRootTheme()
  // The insets go on the inner view only, so the tinted background still reaches under the notch
  // and the system bars.
  const safeFrame = useSafeFrame()
  const { subtitles, audio } = getColumns(settings, theme)
  return (
    <View
      style={[styleHelpers.flexOne, { backgroundColor: addAlpha(theme.backgroundColor, SETTINGS_BACKGROUND_ALPHA) }]}
    >
      <View style={[styleHelpers.flexOne, safeFrame]}>
        <CustomizableButtonMobile
          style={styles.close}
          onPress={navigateOffPlayerSettings}
          testID="closePlayerSettings"
          aria-label={i18n.t('common.close')}
        >
          <Icon name="close" style={styles.closeIcon} />
        </CustomizableButtonMobile>
        <View style={styles.columns}>
          <SettingsColumn {...subtitles} />
          <SettingsColumn {...audio} />
        </View>
      </View>
    </View>
  )
}

export const PlayerSettingsScreenMobile = playerSettingsScreenWrapper(PlayerSettingsViewMobile)

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', margin: 12, padding: 12 },
  closeIcon: { width: 24, height: 24 },
  columns: { flex: 1, flexDirection: 'row', paddingLeft: '8%', paddingBottom: 16 },
})
