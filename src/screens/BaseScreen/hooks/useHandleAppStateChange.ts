import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { navigateToBaseScreen } from '../../../navigation/navigateToBaseScreen'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { conditionLinkProtected } from '../../../parental/conditionLinkProtected'
import { AgeCheckResult, runWithParentalCheck } from '../../../parental/runWithParentalCheck'
import { setArrowForwarding } from '../../../platform/nativeModules/arrowForwarding'
import { store } from '../../../stores/store'
import { useAppStateChange } from '../../../stores/useAppStateChange'

/** Locks again when the application goes to the background: a protected page stays blank until the PIN is given. */
export const useHandleAppStateChange = (link: string): { isScreenReady: boolean } => {
  const [isScreenReady, setIsScreenReady] = useState(true)
  const navigation = useNavigation()
  const { key } = useRoute()
  const isTopmostPage = () =>
    navigation.getState()?.routes.findLast(route => route.name === Screens.BaseScreen)?.key === key

  useAppStateChange({
    onBackground: () => {
      if (!isTopmostPage()) return
      runWithParentalCheck({
        runOnCondition: () => conditionLinkProtected(link),
        onParentalRequired: () => setIsScreenReady(false),
        onBackPressed: navigateToBaseScreen,
        onParentalCheckEnd: result => {
          if (result === AgeCheckResult.NotNeeded) store.session.resetAgeRestriction()
          else navigationServices.navigate(Screens.BaseScreen, { link })
          setIsScreenReady(true)
        },
      })
    },
    onActive: () => {
      if (isScreenReady) return
      // The arrows belong to the PIN popup.
      setArrowForwarding('horizontal', false)
      setArrowForwarding('vertical', false)
    },
  })

  return { isScreenReady }
}
