/*
 * Shows the routes for a start without a connection; with no initial route named, the first screen
 * of the platform's group opens, which on mobile is the offline screen.
 */
import { commonStackOptions } from '@/navigation/screenOptions'
import { isTV } from '@/platform/device'
import { migrationRoute } from './migrationRoute'
import { MobileOfflineAppStackGroup } from './mobile/MobileOfflineAppStackGroup'
import { Navigator } from './Stack'
import { TVOfflineAppScreensGroup } from './tv/TVOfflineAppScreensGroup'

const routes = isTV ? TVOfflineAppScreensGroup() : MobileOfflineAppStackGroup()

export const OfflineStack = () => (
  <Navigator screenOptions={commonStackOptions}>
    {routes}
    {migrationRoute}
  </Navigator>
)
