import { getRouteId } from '@/navigation/getRouteId'
import { Screens } from '@/navigation/Screens'
import { playerSettingsOptions } from '@/navigation/screenOptions'
import { Group, Screen } from '../Stack'
import { devtoolsRoutesTV } from './devtoolsRoutesTV'
import { ModalGroupsTV } from './ModalGroupsTV'
import { TvDynamicStack } from './TvDynamicStack'

/** Every route after sign-in. */
export const AppMainStackGroupTV = () => (
  <Group>
    <Screen
      name={Screens.PromotionScreen}
      getComponent={() => require('@/screens/BaseScreen/start/PromotionScreen').PromotionScreen}
    />
    {TvDynamicStack()}
    <Screen
      name={Screens.DetailsScreen}
      getId={getRouteId}
      getComponent={() => require('@/screens/details/tv/DetailsScreenTV').DetailsScreenTV}
    />
    <Screen
      name={Screens.PlayerScreen}
      getComponent={() => require('@/screens/player/tv/PlayerScreenTV').PlayerScreenTV}
    />
    <Screen
      name={Screens.PlayerSettings}
      options={playerSettingsOptions}
      getComponent={() => require('@/screens/player/settings/PlayerSettingsScreenTV').PlayerSettingsScreenTV}
    />
    <Screen
      name={Screens.DevicesLimitReachedScreen}
      getComponent={() =>
        require('@/screens/profile/devices/limit/DevicesLimitReachedScreen').DevicesLimitReachedScreenTV
      }
    />
    <Screen name={Screens.MosaicScreen} getComponent={() => require('@/screens/mosaic/MosaicScreen').MosaicScreen} />
    <Screen
      name={Screens.TutorialScreen}
      getComponent={() => require('@/screens/tutorial/TutorialScreen').TutorialScreen}
    />
    {ModalGroupsTV()}
    {devtoolsRoutesTV}
  </Group>
)
