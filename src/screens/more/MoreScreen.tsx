import type { MenuItem as MenuEntry } from '@integration'
import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { ErrorType } from '@/errors/ErrorType'
import { errorStore } from '@/errors/errorStore'
import { navigationServices } from '@/navigation/navigationServices'
import { Screens } from '@/navigation/Screens'
import { getDevtoolsEnabled } from '@/navigation/useDevtoolsFlag'
import { useRouteParams } from '@/navigation/useRouteParams'
import { openMenuItem } from '@/pages/openMenuItem'
import { isTablet, safeAreaTop } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { CloseButton } from '@/widgets/popups/CloseButton'
import { Footer } from './Footer'
import { MenuItem } from './MenuItem'

const DEVTOOLS_ENTRY: Pick<MenuEntry, 'id' | 'name' | 'inAppLink'> = {
  id: -9999997,
  name: 'Dev Tools',
  inAppLink: Screens.DevtoolsScreen,
}

const reportMissingPage = (): void => {
  errorStore.addError({ type: ErrorType.PageNotFoundError })
  navigationServices.goBack()
}

const openDevtools = () => navigationServices.navigate(Screens.DevtoolsScreen)

/** The menu entries that don't fit into the bottom bar, and the operator's footer. */
export const MoreScreen = observer(() => {
  const { items = [], theme } = useRouteParams<'MoreScreen'>()
  return (
    <View style={[styles.screen, { backgroundColor: theme.backgroundColor }]}>
      <CloseButton
        onPress={navigationServices.goBack}
        size={isTablet ? 34 : 18}
        color={COLORS.grayscale6}
        style={styles.close}
      />
      <ScrollView style={styles.list}>
        {items.map(item => (
          <MenuItem
            key={`menu-item-${item.id}`}
            item={item}
            theme={theme}
            onPress={() => openMenuItem(item, { onFail: reportMissingPage })}
          />
        ))}
        {items.length > 0 && getDevtoolsEnabled() ? (
          <MenuItem item={DEVTOOLS_ENTRY} theme={theme} onPress={openDevtools} />
        ) : null}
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
