import { appStore } from '@integration'
import { ONE_MINUTE_MILLISECONDS } from '@/localization/time'
import { noop } from '@/utils/noop'
import type { AnalyticsRequest } from '../AnalyticsRequest'
import { type AnalyticsSwitch, checkIsAnalyticsEventEnabled } from '../checkIsAnalyticsEventEnabled'
import { sendAnalyticsByType } from '../sendAnalyticsByType'
import { readHighFrequencyHeartbeat } from './readHighFrequencyHeartbeat'
import { readLowFrequencyHeartbeat } from './readLowFrequencyHeartbeat'

/** A timer with a longer delay overflows and fires without pause. */
const MAX_TIMER_MS = 2 ** 31 - 1

const getPeriodMs = (name: AnalyticsSwitch): number => {
  const setting = appStore.dms?.analytics?.events?.[name]
  return typeof setting === 'object' && setting !== null && 'period' in setting ? Number(setting.period) : 0
}

const startHeartbeat = (name: AnalyticsSwitch, defaultMinutes: number, read: () => Promise<AnalyticsRequest>) => {
  const periodMs = getPeriodMs(name) || defaultMinutes * ONE_MINUTE_MILLISECONDS
  if (!checkIsAnalyticsEventEnabled(name) || periodMs < 0) return undefined
  // A beat whose figures can't be read is skipped.
  return setInterval(() => read().then(sendAnalyticsByType, noop), Math.min(periodMs, MAX_TIMER_MS))
}

/** Starts the heartbeats that are switched on. Returns the function that stops them. */
export const startHeartbeats = (): (() => void) => {
  const timers = [
    startHeartbeat('highFrequencyHeartbeat', 5, async () => ({
      type: 'HIGH_FREQUENCY_HEARTBEAT',
      args: await readHighFrequencyHeartbeat(),
    })),
    startHeartbeat('lowFrequencyHeartbeat', 10, async () => ({
      type: 'LOW_FREQUENCY_HEARTBEAT',
      args: await readLowFrequencyHeartbeat(),
    })),
  ]
  return () => {
    for (const timer of timers) clearInterval(timer)
  }
}
