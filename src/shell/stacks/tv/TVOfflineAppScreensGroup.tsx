import { Screens } from '../../../navigation/Screens'
import { isLauncher } from '../../../platform/device'
import { OfflineRoute } from '../OfflineRoute'
import { Group, Screen } from '../Stack'
import { devtoolsRoutesTV } from './devtoolsRoutesTV'

/** The offline screen comes first. */
export const TVOfflineAppScreensGroup = () => (
  <Group>
    <Screen name={Screens.OfflineScreen} component={OfflineRoute} />
    {isLauncher() && (
      <Screen
        name={Screens.AppGameRailScreen}
        getComponent={() => require('../../../screens/applications/AppGameRailTVScreen').AppGameRailTVScreen}
      />
    )}
    {devtoolsRoutesTV}
  </Group>
)
