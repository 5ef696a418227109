/*
 * Reports what happens to the device and the application: updates, starts, reboots and restarts.
 * Importing the module already registers the restart report, whereas the version check and the
 * heartbeats wait for `init`. Local storage carries the last version and the last restart time
 * from one run to the next.
 */
import { analyticsEvents } from '@integration'
import { config } from '@/config/config'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { isLauncher } from '@/platform/device'
import { localStorage } from '@/platform/localStorage'
import { beforeRestart, LAST_RESTART } from '@/platform/restart/restartApp'
import type { ActionParameters } from './AnalyticsRequest'
import { isAnalyticsEventAllowed } from './checkIsAnalyticsEventEnabled'
import { startHeartbeats } from './heartbeats/startHeartbeats'
import { sendAnalyticsByType } from './sendAnalyticsByType'

const { DeviceAction } = analyticsEvents

const APP_VERSION_KEY = 'appVersion'

/**
 * Switch and feature flag are checked at each call, and an event that isn't allowed is dropped,
 * not kept for later.
 */
const sendAnalytics = ({ action, data }: { action: analyticsEvents.DeviceAction; data?: ActionParameters }): void => {
  if (isAnalyticsEventAllowed('allowDeviceActionEvents')) sendAnalyticsByType({ type: 'DEVICE_EVENT', action, data })
}

/**
 * Without a stored version there is nothing to compare, so a first run stores its version and
 * reports no update.
 */
const checkSoftwareVersion = () => {
  const storedVersion = localStorage.getItem(APP_VERSION_KEY)
  if (storedVersion === config.APP_VERSION) return
  if (storedVersion) sendAnalytics({ action: DeviceAction.softwareUpdate })
  // Stored even if the event wasn't allowed, so each update gets one chance to be reported.
  localStorage.setItem(APP_VERSION_KEY, config.APP_VERSION)
}

/**
 * A restart 40 seconds ago gives 40000 <= 60000, so true. Without a stored time the difference
 * counts from 1970, so false.
 */
const hasJustRestarted = () => Date.now() - Number(localStorage.getItem(LAST_RESTART) ?? 0) <= ONE_MINUTE_MILLISECONDS

export const deviceEvents = {
  /** Returns the function that stops the heartbeats. */
  init(): () => void {
    checkSoftwareVersion()
    return startHeartbeats()
  },

  sendAnalytics,

  /**
   * A launcher that didn't restart itself was started by a reboot of the box, unless the program has been running and
   * only boots again.
   */
  onDeviceStart(isProgramStart = true): void {
    // The reboot is reported before the start that it led to.
    if (isLauncher() && isProgramStart && !hasJustRestarted()) sendAnalytics({ action: DeviceAction.reboot })
    sendAnalytics({ action: isLauncher() ? DeviceAction.deviceStart : DeviceAction.applicationStart })
  },
}

beforeRestart(initiatedBy => {
  if (isLauncher()) sendAnalytics({ action: DeviceAction.restart, data: { param1: initiatedBy } })
})
