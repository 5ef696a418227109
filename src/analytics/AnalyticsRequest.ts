import type { analyticsEvents } from '@integration'

export interface ActionParameters {
  param1?: string
  param2?: string
}

export type AnalyticsRequest =
  | { type: 'ERROR'; error: number | string }
  | { type: 'ACTION'; action: analyticsEvents.PlaybackAction }
  | { type: 'OVERLAY'; action: analyticsEvents.OverlayAction; languageId?: string; errorCode?: string }
  | { type: 'USER_ACTION'; action: analyticsEvents.UserActionType; data?: ActionParameters | undefined }
  | { type: 'DEVICE_EVENT'; action: analyticsEvents.DeviceAction; data?: ActionParameters | undefined }
  | { type: 'HIGH_FREQUENCY_HEARTBEAT'; args: analyticsEvents.HighFrequencyHeartbeat }
  | { type: 'LOW_FREQUENCY_HEARTBEAT'; args: analyticsEvents.LowFrequencyHeartbeat }
  /** `value` is in seconds. */
  | { type: 'PERFORMANCE'; data: { metric: string; value: number } & ActionParameters }
