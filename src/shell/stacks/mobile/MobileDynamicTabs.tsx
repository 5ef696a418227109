import { baseScreenGetId } from '@/navigation/getRouteId'
import { Screens } from '@/navigation/Screens'
import { protectPage } from '../protectPage'
import { Group, Screen } from '../Stack'

/** The screens of the operator's pages. */
export const MobileDynamicTabs = () => (
  <Group>
    <Screen
      name={Screens.BaseScreen}
      getId={baseScreenGetId}
      getComponent={() => require('@/screens/BaseScreen/mobile/BaseScreenMobile').BaseScreenMobile}
    />
    <Screen
      name={Screens.EPGScreen}
      layout={protectPage}
      getComponent={() => require('@/screens/EPGScreen/mobile/EPGScreenMobile').EPGScreenMobile}
    />
    <Screen
      name={Screens.RecordingsScreen}
      layout={protectPage}
      getComponent={() => require('@/screens/recordings/RecordingsScreen').RecordingsScreenMobile}
    />
    <Screen
      name={Screens.SearchScreen}
      getComponent={() => require('@/screens/search/SearchScreen').SearchScreenMobile}
    />
    <Screen name={Screens.GridScreen} getComponent={() => require('@/screens/grid/GridScreen').GridScreenMobile} />
  </Group>
)
