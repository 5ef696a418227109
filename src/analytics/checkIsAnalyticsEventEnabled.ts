/*
 * Decides whether an event may be sent by reading the operator's settings from the store at each
 * call. The stricter check asks the feature flag as well, but only once the switch is found on.
 */
import { appStore } from '@integration'
import { logger } from '@/logging/logger'
import { isAnalyticsFeatureEnabled } from './isAnalyticsFeatureEnabled'

/** The switches in the operator's configuration. */
export type AnalyticsSwitch =
  | 'allowDevicePlaybackErrorEvent'
  | 'allowDevicePlaybackActionEvent'
  | 'allowDevicePlaybackOverlayEvent'
  | 'allowDeviceActionEvents'
  | 'allowDeviceUserActionEvents'
  | 'highFrequencyHeartbeat'
  | 'lowFrequencyHeartbeat'
  | 'homePageReady'
  | 'playbackStart'
  | 'playbackResume'

const checkedNames = new Set<AnalyticsSwitch>()

export const checkIsAnalyticsEventEnabled = (name: AnalyticsSwitch): boolean => {
  // Any truthy setting counts as on, even an object such as `{ period: 60000 }`; a gap at any
  // level means off.
  const isEnabled = Boolean(appStore.dms?.analytics?.events?.[name])
  if (!isEnabled && !checkedNames.has(name)) logger.log(`${name} is not enabled in DMS`, { category: 'ANALYTICS' })
  // Marked when on too, so only a switch that is off at its first check is logged.
  checkedNames.add(name)
  return isEnabled
}

/** Both the operator's switch and the feature flag are on. */
export const isAnalyticsEventAllowed = (name: AnalyticsSwitch): boolean =>
  checkIsAnalyticsEventEnabled(name) && isAnalyticsFeatureEnabled()
