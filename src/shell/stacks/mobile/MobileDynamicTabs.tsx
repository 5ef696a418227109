import { baseScreenGetId } from '../../../navigation/getRouteId'
import { Screens } from '../../../navigation/Screens'
import { Group, Screen } from '../Stack'

/** The screens of the operator's pages. */
export const MobileDynamicTabs = () => (
  <Group>
    <Screen
      name={Screens.BaseScreen}
      getId={baseScreenGetId}
      getComponent={() => require('../../../screens/BaseScreen/mobile/BaseScreenMobile').BaseScreenMobile}
    />
    <Screen
      name={Screens.EPGScreen}
      getComponent={() => require('../../../screens/EPGScreen/mobile/EPGScreenMobile').EPGScreenMobile}
    />
  </Group>
)
