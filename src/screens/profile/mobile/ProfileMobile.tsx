import { appStore } from '@integration'
import { observer } from 'mobx-react-lite'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { navigationServices } from '@/navigation/navigationServices'
import { isTablet, safeAreaBottom } from '@/platform/device'
import { userCanToggleDataSaving } from '@/player/options/bitrateCap'
import { MOBILE_HEADER_HEIGHT } from '@/ui/layout'
import { Separator } from '@/ui/Separator'
import { getSettingsTheme } from '@/ui/theme/screenThemes'
import { getModalContentViewStyles } from '@/ui/theme/shades'
import { DeviceInfoView } from '../deviceInfo/DeviceInfoView'
import { LogoutView } from '../logout/LogoutView'
import { withSettingsPage } from '../settingsPage'
import { DataSavingModeSwitch } from './DataSavingModeSwitch'
import { SettingsRowMobile } from './SettingsRowMobile'
import { useProfileMobile } from './useProfileMobile'

const Profile = observer(() => {
  const { menuItems, navigateToRoute } = useProfileMobile()
  const theme = getSettingsTheme()
  return (
    <Pressable style={styles.layer} onPress={navigationServices.goBack} accessible={false} testID="profilePanel">
      <View style={[styles.panel, getModalContentViewStyles(theme), styles.borderless]}>
        {userCanToggleDataSaving() && (
          <>
            <DataSavingModeSwitch />
            <Separator marginTop={22} marginBottom={10} />
          </>
        )}
        <ScrollView showsVerticalScrollIndicator={false}>
          {menuItems.map(({ id, name, image, subtype }) => (
            <SettingsRowMobile key={id} {...{ id, name, image, subtype, theme, navigateToRoute }} />
          ))}
          <Separator marginVertical={10} />
          {!appStore.loginStore.isSilentLogin && <LogoutView theme={theme} />}
          <DeviceInfoView theme={theme} />
        </ScrollView>
      </View>
    </Pressable>
  )
})

/** The panel that drops down below the header. A tap that no control takes closes it. */
export const ProfileMobile = withSettingsPage(Profile)

const styles = StyleSheet.create({
  layer: { flex: 1, paddingTop: MOBILE_HEADER_HEIGHT },
  panel: { flex: 1, paddingHorizontal: isTablet ? 25 : 16, paddingTop: 20, paddingBottom: safeAreaBottom + 10 },
  borderless: { borderWidth: 0 },
})
