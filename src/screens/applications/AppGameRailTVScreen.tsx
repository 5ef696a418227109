import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { withFocus } from '@/focus/withFocus'
import { useRouteParams } from '@/navigation/useRouteParams'
import { getRootTheme } from '@/ui/theme/screenThemes'
import { AppGameRails } from '@/widgets/rails/launcher/AppGameRails'
import { AppGameRailTopMenu } from './AppGameRailTopMenu'
import { useAppGameRailScreenFocus } from './hooks/useAppGameRailScreenFocus'

const AppGameRailScreen = () => {
  const { link } = useRouteParams<'AppGameRailScreen'>()
  const screenFocusManager = useAppGameRailScreenFocus()
  const [theme] = useState(getRootTheme)
  return (
    <View style={[styles.screen, { backgroundColor: theme.backgroundColor }]} testID="appsScreen">
      <AppGameRailTopMenu currentRouteLink={link} screenFocusManager={screenFocusManager} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <AppGameRails theme={theme} onEmpty={screenFocusManager.focusMenu} />
      </ScrollView>
    </View>
  )
}

/** The launcher's installed applications and games. */
export const AppGameRailTVScreen = withFocus(AppGameRailScreen, 'AppGameRailTVScreen', {
  disableDefaultBackHandler: true,
})

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
})
