import { useProtectedPage } from '@/parental/useProtectedPage'
import { setArrowForwarding } from '@/platform/nativeModules/arrowForwarding'
import { useAppStateChange } from '@/stores/useAppStateChange'

/** A protected page stays blank until the PIN is given. For an observer. */
export const useHandleAppStateChange = (link: string): { isScreenReady: boolean } => {
  const isScreenReady = useProtectedPage(link)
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
