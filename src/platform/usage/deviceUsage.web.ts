import { assertPresence } from '@integration'
import type { UsageReader } from './UsageReader'

/** Only Chromium has `memory`. */
declare const performance: { now(): number; memory?: { jsHeapSizeLimit: number; usedJSHeapSize: number } }

export const deviceUsage: UsageReader = {
  readMemory: async () => {
    const { jsHeapSizeLimit, usedJSHeapSize } = assertPresence(performance.memory)
    return { totalBytes: jsHeapSizeLimit, usedBytes: usedJSHeapSize }
  },
  readUptimeMs: async () => performance.now(),
}
