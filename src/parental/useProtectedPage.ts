import { useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { isLinkProtected } from '@/navigation/isLinkProtected'
import { navigateToBaseScreen } from '@/navigation/navigateToBaseScreen'
import { noop } from '@/utils/noop'
import { conditionLinkProtected } from './conditionLinkProtected'
import { isScreenInFront, isScreenOpen } from './openedScreens'
import { runWithParentalCheck } from './runWithParentalCheck'

/**
 * Whether the page may be shown. A protected one asks for the PIN again when the viewer comes back to it, from another
 * screen or from standby. For an observer.
 */
export const useProtectedPage = (link = ''): boolean => {
  const { key } = useRoute()
  const isShown = !isLinkProtected(link) || isScreenOpen(key)
  const needsPin = !isShown && isScreenInFront(key)

  useEffect(() => {
    if (!needsPin) return
    // The navigator handles actions only after its own effects have run.
    const timer = setTimeout(() =>
      runWithParentalCheck({
        runOnCondition: () => conditionLinkProtected(link),
        onBackPressed: navigateToBaseScreen,
        onParentalCheckEnd: noop,
      }),
    )
    return () => clearTimeout(timer)
  }, [needsPin, link])

  return isShown
}
