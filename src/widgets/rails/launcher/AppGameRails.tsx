import { StyleSheet, View } from 'react-native'
import { MENU_FOCUSABLE_CREDENTIALS, OFFLINE_ERROR_BUTTON_CREDENTIALS } from '../../../focus/knownFocusables'
import { dip } from '../../../platform/device'
import type { Theme } from '../../../ui/theme/Theme'
import { AppGameRailFocusableIds } from './AppGameRailFocusableIds'
import { LauncherCategoryApp } from './LauncherCategoryApp'
import { RailApplicationsContainer, RailApplicationsLinksContainer } from './RailApplicationsContainer'

const { appsRail, gamesRail, linksRail } = AppGameRailFocusableIds

/** The box's applications, its games and the links to their stores. */
export const AppGameRails = ({ theme, isOffline = false }: { theme: Theme; isOffline?: boolean | undefined }) => (
  <View style={styles.rails}>
    <RailApplicationsContainer
      theme={theme}
      launcherCategoryApp={LauncherCategoryApp.APP}
      focusableId={appsRail}
      nextFocusUp={isOffline ? OFFLINE_ERROR_BUTTON_CREDENTIALS : MENU_FOCUSABLE_CREDENTIALS}
      nextFocusDown={gamesRail}
      requestFocus={!isOffline}
    />
    <RailApplicationsContainer
      theme={theme}
      launcherCategoryApp={LauncherCategoryApp.GAMES}
      focusableId={gamesRail}
      nextFocusUp={appsRail}
      nextFocusDown={linksRail}
    />
    <RailApplicationsLinksContainer
      theme={theme}
      focusableId={linksRail}
      nextFocusUp={gamesRail}
      nextFocusDown={linksRail}
    />
  </View>
)

const styles = StyleSheet.create({
  rails: { flexGrow: 1, marginTop: dip(50) },
})
