import type { AnalyticsPlugin, AnalyticsRecord } from './QElAnalytics'

const MAX_COLLECTED = 500

/** The latest events that went to the "collector", oldest first. */
export const collectedEvents: AnalyticsRecord[] = []

/**
 * Makes a plugin from its `config` in the operator's configuration, by the name used there.
 * The client of an analytics service is attached by adding its factory.
 */
export const pluginsMap: Record<string, (config?: Record<string, unknown>) => AnalyticsPlugin> = {
  /** Keeps the events on the device: needs no account. */
  collector: () => ({
    send: record => {
      collectedEvents.push(record)
      if (collectedEvents.length > MAX_COLLECTED) collectedEvents.shift()
    },
  }),
}
