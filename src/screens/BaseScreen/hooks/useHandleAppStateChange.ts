import { useEffect } from 'react'
import { isLinkProtected } from '../../../navigation/isLinkProtected'
import { navigateToBaseScreen } from '../../../navigation/navigateToBaseScreen'
import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { conditionLinkProtected } from '../../../parental/conditionLinkProtected'
import { useOpenedScreen } from '../../../parental/openedScreens'
import { runWithParentalCheck } from '../../../parental/runWithParentalCheck'
import { setArrowForwarding } from '../../../platform/nativeModules/arrowForwarding'
import { useAppStateChange } from '../../../stores/useAppStateChange'

/**
 * A protected page stays blank until the PIN is given: again for whoever comes back to it, from another screen or from
 * standby. For an observer.
 */
export const useHandleAppStateChange = (link: string): { isScreenReady: boolean } => {
  const { isOpen, isInFront } = useOpenedScreen()
  const isScreenReady = isOpen || !isLinkProtected(link)

  useEffect(() => {
    if (isScreenReady || !isInFront) return
    // The navigator handles actions only after its own effects have run.
    const timer = setTimeout(() =>
      runWithParentalCheck({
        runOnCondition: () => conditionLinkProtected(link),
        onBackPressed: navigateToBaseScreen,
        onParentalCheckEnd: () => navigationServices.navigate(Screens.BaseScreen, { link }),
      }),
    )
    return () => clearTimeout(timer)
  }, [isScreenReady, isInFront, link])

  useAppStateChange({
    onActive: () => {
      if (isScreenReady) return
      // The arrows belong to the PIN popup.
      setArrowForwarding('horizontal', false)
      setArrowForwarding('vertical', false)
    },
  })

  return { isScreenReady }
}
