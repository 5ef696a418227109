import { assertPresence } from '@integration'
import * as Device from 'expo-device'
import type { UsageReader } from './UsageReader'

declare const performance: { memory?: { totalJSHeapSize?: number | null } }

export const deviceUsage: UsageReader = {
  /** The used memory is the JavaScript heap: Apple's systems tell no more without a native module. */
  readMemory: async () => ({
    totalBytes: assertPresence(Device.totalMemory),
    usedBytes: performance.memory?.totalJSHeapSize ?? 0,
  }),
  readUptimeMs: () => Device.getUptimeAsync(),
}
