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
    <Screen
      name={Screens.ProfileScreen}
      getComponent={() => require('../../../screens/profile/tv/ProfileScreenTV').ProfileScreenTV}
    />
    <Screen
      name={Screens.EPGScreen}
      getComponent={() => require('../../../screens/EPGScreen/tv/EPGScreenTV').EPGScreenTV}
    />
    <Screen
      name={Screens.RecordingsScreen}
      getComponent={() => require('../../../screens/recordings/RecordingsScreen').RecordingsScreenTV}
    />
  </Group>
)
