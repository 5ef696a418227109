import { Screens } from '@/navigation/Screens'
import { OfflineRoute } from '../OfflineRoute'
import { Group, Screen } from '../Stack'
import { devtoolsRoutesMobile } from './devtoolsRoutesMobile'

/** The offline screen comes first. */
export const MobileOfflineAppStackGroup = () => (
  <Group>
    <Screen name={Screens.OfflineScreen} component={OfflineRoute} />
    {devtoolsRoutesMobile}
  </Group>
)
