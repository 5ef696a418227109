import { Group } from '../Stack'
import { devtoolsRoutesMobile } from './devtoolsRoutesMobile'
import { MobileDynamicTabs } from './MobileDynamicTabs'
import { MobileModalGroups } from './MobileModalGroups'
import { MobileProfileGroup } from './MobileProfileGroup'

/** Every route after sign-in. */
export const MobileAppMainStackGroup = () => (
  <Group>
    {MobileDynamicTabs()}
    {MobileModalGroups()}
    {MobileProfileGroup()}
    {devtoolsRoutesMobile}
  </Group>
)
