import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FocusableId } from '@/focus/focusableId'
import { MENU_FOCUSABLE_CREDENTIALS, OFFLINE_ERROR_BUTTON_CREDENTIALS } from '@/focus/knownFocusables'
import { dip } from '@/platform/device'
import type { Theme } from '@/ui/theme/Theme'
import { AppGameRailFocusableIds } from './AppGameRailFocusableIds'
import { LauncherCategoryApp } from './LauncherCategoryApp'
import { RailApplicationsContainer, RailApplicationsLinksContainer } from './RailApplicationsContainer'

const { appsRail, gamesRail, linksRail } = AppGameRailFocusableIds
const RAILS = [appsRail, gamesRail, linksRail]

interface AppGameRailsProps {
  theme: Theme
  isOffline?: boolean | undefined
  /** Called when the box has nothing to show in any rail. */
  onEmpty?: () => void
}

/** The box's applications, its games and the links to their stores. The first rail that holds something is the default. */
export const AppGameRails = ({ theme, isOffline = false, onEmpty }: AppGameRailsProps) => {
  // Only grows: applications that are installed later don't pull the focus away.
  const [emptyRails, setEmptyRails] = useState<readonly FocusableId[]>([])
  const handleEmptyRail = useCallback((rail: FocusableId) => setEmptyRails(rails => [...rails, rail]), [])
  const defaultRail = isOffline ? undefined : RAILS.find(rail => !emptyRails.includes(rail))
  const isEmpty = RAILS.every(rail => emptyRails.includes(rail))
  useEffect(() => {
    if (isEmpty) onEmpty?.()
  }, [isEmpty, onEmpty])

  return (
    <View style={styles.rails}>
      <RailApplicationsContainer
        theme={theme}
        launcherCategoryApp={LauncherCategoryApp.APP}
        focusableId={appsRail}
        nextFocusUp={isOffline ? OFFLINE_ERROR_BUTTON_CREDENTIALS : MENU_FOCUSABLE_CREDENTIALS}
        nextFocusDown={gamesRail}
        requestFocus={defaultRail === appsRail}
        onEmpty={handleEmptyRail}
      />
      <RailApplicationsContainer
        theme={theme}
        launcherCategoryApp={LauncherCategoryApp.GAMES}
        focusableId={gamesRail}
        nextFocusUp={appsRail}
        nextFocusDown={linksRail}
        requestFocus={defaultRail === gamesRail}
        onEmpty={handleEmptyRail}
      />
      <RailApplicationsLinksContainer
        theme={theme}
        focusableId={linksRail}
        nextFocusUp={gamesRail}
        nextFocusDown={linksRail}
        requestFocus={defaultRail === linksRail}
        onEmpty={handleEmptyRail}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  rails: { flexGrow: 1, marginTop: dip(50) },
})
