/*
 * Asks the feature flag anew at each call, and logs that it is off only when the first answer says
 * so.
 */
import { featureEnabler } from '@integration'
import { logger } from '@/logging/logger'

let wasAsked = false

export const isAnalyticsFeatureEnabled = (): boolean => {
  const isEnabled = Boolean(featureEnabler.variation('ANALYTICS'))
  if (!isEnabled && !wasAsked)
    logger.log('ANALYTICS FEATURE is not enabled, events will not be sent!', { category: 'ANALYTICS' })
  wasAsked = true
  return isEnabled
}
