import { config } from '@/config/config'
import { rcu } from '@/focus/keys/rcu'
import { rcuKeys } from '@/focus/keys/rcuKeys'
import { setArrowForwarding } from '@/platform/nativeModules/arrowForwarding'
import { QelAndroidLibrary } from '@/platform/nativeModules/QelAndroidLibrary'

const SEEK_KEYS = [rcuKeys.RCU_FORWARD_KEY, rcuKeys.RCU_REWIND_KEY]

/** Slows the seek keys' repeat, and takes them and the horizontal arrows away from Android. */
export const enableSeekWithThrottling = (): void => {
  rcu.setKeyEventThrottle(config.EPG_THROTTLE_TIMEOUT, key => SEEK_KEYS.includes(key))
  if (!QelAndroidLibrary) return
  setArrowForwarding('horizontal', true)
  QelAndroidLibrary.setDisabledNativeEventKeys(SEEK_KEYS)
}

export const disableSeekWithThrottling = (): void => {
  rcu.resetToDefaultEventThrottle()
  if (!QelAndroidLibrary) return
  setArrowForwarding('horizontal', false)
  QelAndroidLibrary.resetDisabledNativeEventKeys()
}
