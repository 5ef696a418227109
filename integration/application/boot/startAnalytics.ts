import { when } from 'mobx'
import { stores } from '../../container'
import type { DmsRecord } from '../../foundation/dms/toDmsRecord'
import { featureEnabler } from '../../foundation/flags/featureEnabler'
import type { ApplicationParameters } from '../../foundation/parameters/ApplicationParameters'
import { maskSecrets } from '../../foundation/privacy/mask'

/**
 * Starts the analytics sender, if the operator wants one, and names its user once the device has a household.
 * Returns a function that stops waiting for that.
 */
export const startAnalytics = (params: ApplicationParameters, dms: DmsRecord) => {
  const { analytics, loginStore, deviceStore, userStore } = stores
  if (!featureEnabler.variation('ANALYTICS') || !dms.analytics?.plugins?.length) return undefined
  try {
    analytics.init(params, dms, loginStore.zs)
  } catch (error) {
    // An unknown plugin must not keep the viewer from watching.
    console.error(maskSecrets(error))
    return undefined
  }
  return when(
    () => deviceStore.householdDevice !== undefined,
    () => analytics.updateUser(userStore, deviceStore.householdDevice ?? {}),
  )
}
