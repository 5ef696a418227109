import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { MenuItem as MenuEntry } from '../../../integration'
import { ErrorType } from '../../errors/ErrorType'
import { errorStore } from '../../errors/errorStore'
import { navigationServices } from '../../navigation/navigationServices'
import { openPage } from '../../navigation/openPage'
import { Screens } from '../../navigation/Screens'
import { useRouteParams } from '../../navigation/useRouteParams'
import { isTablet, safeAreaTop } from '../../platform/device'
import { getDevtoolsEnabled } from '../../stores/useDevtoolsFlag'
import { COLORS } from '../../ui/colors'
import { CloseButton } from '../../widgets/popups/CloseButton'
import { Footer } from './Footer'
import { MenuItem } from './MenuItem'

type Entry = Pick<MenuEntry, 'id' | 'name' | 'inAppLink'>

const DEVTOOLS_ENTRY: Entry = { id: -9999997, name: 'Dev Tools', inAppLink: Screens.DevtoolsScreen }

const reportMissingPage = (): void => {
  errorStore.addError({ type: ErrorType.PageNotFoundError })
  navigationServices.goBack()
}

const openEntry = ({ inAppLink }: Entry): void => {
  if (inAppLink === Screens.DevtoolsScreen) navigationServices.navigate(Screens.DevtoolsScreen)
  else openPage({ link: inAppLink, onFail: reportMissingPage })
}

/** The menu entries that don't fit into the bottom bar, and the operator's footer. */
export const MoreScreen = observer(() => {
  const { items = [], theme } = useRouteParams<'MoreScreen'>()
  const entries = items.length > 0 && getDevtoolsEnabled() ? [...items, DEVTOOLS_ENTRY] : items
  return (
    <View style={[styles.screen, { backgroundColor: theme.backgroundColor }]}>
      <CloseButton
        onPress={navigationServices.goBack}
        size={isTablet ? 34 : 18}
        color={COLORS.grayscale6}
        style={styles.close}
      />
      <ScrollView style={styles.list}>
        {entries.map(item => (
          <MenuItem key={`menu-item-${item.id}`} item={item} theme={theme} onPress={() => openEntry(item)} />
        ))}
      </ScrollView>
      <Footer />
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: safeAreaTop },
  close: isTablet ? { top: safeAreaTop + 16, right: 18 } : { top: safeAreaTop + 8, right: 3 },
  list: { marginTop: isTablet ? 99 : 81, marginBottom: isTablet ? 40 : 28, paddingHorizontal: isTablet ? 60 : 30 },
})
