/*
 * Sends what the user does. Switch and feature flag are checked at each call, so a change of
 * either counts from the next action on.
 */
import type { analyticsEvents } from '@integration'
import type { ActionParameters } from './AnalyticsRequest'
import { isAnalyticsEventAllowed } from './checkIsAnalyticsEventEnabled'
import { sendAnalyticsByType } from './sendAnalyticsByType'

export const userActionEvents = {
  sendAnalytics({ action, data }: { action: analyticsEvents.UserActionType; data?: ActionParameters }): void {
    if (isAnalyticsEventAllowed('allowDeviceUserActionEvents'))
      sendAnalyticsByType({ type: 'USER_ACTION', action, data })
  },
}
