import { baseScreenGetId } from '@/navigation/getRouteId'
import { Screens } from '@/navigation/Screens'
import { isLauncher } from '@/platform/device'
import { protectPage } from '../protectPage'
import { Group, Screen } from '../Stack'
import { prepareGuideWhenIdle } from './prepareGuideWhenIdle'

/** The screens of the operator's pages. */
export const TvDynamicStack = () => (
  <Group>
    <Screen
      name={Screens.BaseScreen}
      getId={baseScreenGetId}
      listeners={{ focus: prepareGuideWhenIdle }}
      getComponent={() => require('@/screens/BaseScreen/tv/BaseScreenTV').BaseScreenTV}
    />
    <Screen
      name={Screens.ProfileScreen}
      layout={protectPage}
      getComponent={() => require('@/screens/profile/tv/ProfileScreenTV').ProfileScreenTV}
    />
    <Screen
      name={Screens.EPGScreen}
      layout={protectPage}
      getComponent={() => require('@/screens/EPGScreen/tv/EPGScreenTV').EPGScreenTV}
    />
    <Screen
      name={Screens.RecordingsScreen}
      layout={protectPage}
      getComponent={() => require('@/screens/recordings/RecordingsScreen').RecordingsScreenTV}
    />
    <Screen name={Screens.GridScreen} getComponent={() => require('@/screens/grid/GridScreen').GridScreenTV} />
    <Screen name={Screens.SearchScreen} getComponent={() => require('@/screens/search/SearchScreen').SearchScreenTV} />
    {isLauncher() && (
      <Screen
        name={Screens.AppGameRailScreen}
        getComponent={() => require('@/screens/applications/AppGameRailTVScreen').AppGameRailTVScreen}
      />
    )}
  </Group>
)
