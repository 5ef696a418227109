import { Screens } from '@/navigation/Screens'
import { commonScreenPopupOptions } from '@/navigation/screenOptions'
import { isLauncher } from '@/platform/device'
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
        getComponent={() => require('@/screens/applications/AppGameRailTVScreen').AppGameRailTVScreen}
      />
    )}
    <Screen
      name={Screens.ExitPopup}
      options={commonScreenPopupOptions}
      getComponent={() => require('@/screens/exit/ExitPopup').ExitPopup}
    />
    {devtoolsRoutesTV}
  </Group>
)
