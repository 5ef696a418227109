import { getRouteId } from '../../../navigation/getRouteId'
import { Screens } from '../../../navigation/Screens'
import { Group, Screen } from '../Stack'
import { devtoolsRoutesTV } from './devtoolsRoutesTV'
import { ModalGroupsTV } from './ModalGroupsTV'
import { TvDynamicStack } from './TvDynamicStack'

/** Every route after sign-in. */
export const AppMainStackGroupTV = () => (
  <Group>
    {TvDynamicStack()}
    <Screen
      name={Screens.DetailsScreen}
      getId={getRouteId}
      getComponent={() => require('../../../screens/details/DetailsScreen').DetailsScreenTV}
    />
    {ModalGroupsTV()}
    {devtoolsRoutesTV}
  </Group>
)
