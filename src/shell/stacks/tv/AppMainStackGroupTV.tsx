import { getRouteId } from '../../../navigation/getRouteId'
import { Screens } from '../../../navigation/Screens'
import { isLauncher } from '../../../platform/device'
import { Group, Screen } from '../Stack'
import { devtoolsRoutesTV } from './devtoolsRoutesTV'
import { ModalGroupsTV } from './ModalGroupsTV'
import { TvDynamicStack } from './TvDynamicStack'

/** Every route after sign-in. */
export const AppMainStackGroupTV = () => (
  <Group>
    <Screen
      name={Screens.PromotionScreen}
      getComponent={() => require('../../../screens/BaseScreen/start/PromotionScreen').PromotionScreen}
    />
    {TvDynamicStack()}
    {isLauncher() && (
      <Screen
        name={Screens.AppGameRailScreen}
        getComponent={() => require('../../../screens/applications/AppGameRailTVScreen').AppGameRailTVScreen}
      />
    )}
    <Screen
      name={Screens.DetailsScreen}
      getId={getRouteId}
      getComponent={() => require('../../../screens/details/DetailsScreen').DetailsScreenTV}
    />
    {ModalGroupsTV()}
    {devtoolsRoutesTV}
  </Group>
)
