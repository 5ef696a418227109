import { baseScreenGetId } from '../../../navigation/getRouteId'
import { Screens } from '../../../navigation/Screens'
import { Group, Screen } from '../Stack'

/** The screens of the operator's pages. */
export const TvDynamicStack = () => (
  <Group>
    <Screen
      name={Screens.BaseScreen}
      getId={baseScreenGetId}
      getComponent={() => require('../../../screens/BaseScreen/tv/BaseScreenTV').BaseScreenTV}
    />
  </Group>
)
