import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { MENU_FOCUSABLE_CREDENTIALS } from '@/focus/knownFocusables'
import { withFocus } from '@/focus/withFocus'
import { Screens } from '@/navigation/Screens'
import { dip, isLauncher } from '@/platform/device'
import { styleHelpers } from '@/ui/styleHelpers'
import { AppGameRails } from '@/widgets/rails/launcher/AppGameRails'
import type { OfflineScreenProps } from './getOfflineTranslationTexts'
import { SIZE_FACTOR } from './OfflineErrorWrapper'
import { OfflineErrorTV } from './tv/OfflineErrorTV'
import { OfflineFocusableIds } from './tv/OfflineFocusableIds'
import { OfflineScreenTopMenu } from './tv/OfflineScreenTopMenu'
import { useOfflineScreenFocus } from './tv/useOfflineScreenFocus'
import { useOfflineScreen } from './useOfflineScreen'

const { errorButton, appsRail } = OfflineFocusableIds

/** On the launcher the installed applications stay usable below the error. */
const OfflineScreen = (props: OfflineScreenProps) => {
  const card = useOfflineScreen(props)
  const { theme } = card
  const [railsTheme] = useState(() => ({ ...theme, fontSize: theme.fontSize * SIZE_FACTOR }))
  const screenFocusManager = useOfflineScreenFocus()
  const scrollView = useRef<ScrollView>(null)
  return (
    <View style={[styleHelpers.flexOne, { backgroundColor: theme.backgroundColor }]}>
      <OfflineScreenTopMenu currentRouteLink="app" offline screenFocusManager={screenFocusManager} />
      <ScrollView ref={scrollView} showsVerticalScrollIndicator={false}>
        <View style={styles.card}>
          <OfflineErrorTV
            {...card}
            focusableId={errorButton}
            requestFocus
            nextFocusUp={MENU_FOCUSABLE_CREDENTIALS}
            nextFocusDown={isLauncher() ? appsRail : errorButton}
            onFocus={() => scrollView.current?.scrollTo({ y: 0 })}
          />
        </View>
        {isLauncher() ? <AppGameRails theme={railsTheme} isOffline /> : null}
      </ScrollView>
    </View>
  )
}

export const OfflineScreenTV = withFocus(OfflineScreen, Screens.OfflineScreen, { disableDefaultBackHandler: true })

const styles = StyleSheet.create({
  card: { marginHorizontal: dip(96), marginTop: dip(isLauncher() ? 40 : 280) },
})
