import { Screens } from '../../../navigation/Screens'
import { OfflineRoute } from '../OfflineRoute'
import { Group, Screen } from '../Stack'
import { devtoolsRoutesTV } from './devtoolsRoutesTV'

/** The offline screen comes first. */
export const TVOfflineAppScreensGroup = () => (
  <Group>
    <Screen name={Screens.OfflineScreen} component={OfflineRoute} />
    {devtoolsRoutesTV}
  </Group>
)
