import { navigationServices } from '../../../navigation/navigationServices'
import { Screens } from '../../../navigation/Screens'
import { useAppStateChange } from '../../../stores/useAppStateChange'
import { noop } from '../../../utils/noop'

/** Whoever comes back after a standby needs the PIN again. A PIN change that was under way ends, too. */
export const useLockOnBackground = (lock: () => void = noop, isUnlocked = true): void =>
  useAppStateChange({
    onBackground: () => {
      if (!isUnlocked) return
      navigationServices.returnTo(Screens.ProfileScreen)
      lock()
    },
  })
