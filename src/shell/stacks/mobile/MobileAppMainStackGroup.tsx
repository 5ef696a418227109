import { getRouteId } from '@/navigation/getRouteId'
import { Screens } from '@/navigation/Screens'
import { playerSettingsOptions } from '@/navigation/screenOptions'
import { Group, Screen } from '../Stack'
import { devtoolsRoutesMobile } from './devtoolsRoutesMobile'
import { MobileDynamicTabs } from './MobileDynamicTabs'
import { MobileModalGroups } from './MobileModalGroups'
import { MobileProfileGroup } from './MobileProfileGroup'

/** Every route after sign-in. */
export const MobileAppMainStackGroup = () => (
  <Group>
    <Screen
      name={Screens.PromotionScreen}
      getComponent={() => require('@/screens/BaseScreen/start/PromotionScreen').PromotionScreen}
    />
    {MobileDynamicTabs()}
    <Screen
      name={Screens.DetailsScreen}
      getId={getRouteId}
      getComponent={() => require('@/screens/details/DetailsScreen').DetailsScreenMobile}
    />
    <Screen
      name={Screens.PlayerScreen}
      getComponent={() => require('@/screens/player/mobile/PlayerScreenMobile').PlayerScreenMobile}
    />
    <Screen
      name={Screens.PlayerSettings}
      options={playerSettingsOptions}
      getComponent={() => require('@/screens/player/settings/PlayerSettingsScreenMobile').PlayerSettingsScreenMobile}
    />
    <Screen
      name={Screens.DevicesLimitReachedScreen}
      getComponent={() =>
        require('@/screens/profile/devices/limit/DevicesLimitReachedScreen').DevicesLimitReachedScreenMobile
      }
    />
    <Screen name={Screens.MoreScreen} getComponent={() => require('@/screens/more/MoreScreen').MoreScreen} />
    {MobileModalGroups()}
    {MobileProfileGroup()}
    {devtoolsRoutesMobile}
  </Group>
)
