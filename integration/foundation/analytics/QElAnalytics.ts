import type { AnalyticsEvent } from './events'

/** An event as it leaves the device: its own data over the base data. */
export type AnalyticsRecord = Record<string, unknown>

/** The way to one receiver of events. */
export interface AnalyticsPlugin {
  /** The operator's service, which knows the session token anyway. No other receiver gets it. */
  isOwnService?: boolean
  send(record: AnalyticsRecord): unknown
}

export interface AnalyticsOptions {
  app: string
  version: string
  plugins: AnalyticsPlugin[]
}

const withoutSession = ({ zs: _, ...record }: AnalyticsRecord) => record

/** The analytics library: hands each event with the base data to every plugin. */
export class QElAnalytics {
  private static instance?: QElAnalytics
  private readonly options: AnalyticsOptions
  private baseData: object

  private constructor(options: AnalyticsOptions, baseData: object) {
    this.options = options
    this.baseData = baseData
  }

  static configure(options: AnalyticsOptions, baseData: object) {
    QElAnalytics.instance = new QElAnalytics(options, baseData)
  }

  static getInstance() {
    return QElAnalytics.instance
  }

  updateBaseData(baseData: object) {
    this.baseData = baseData
  }

  /** `callback` when every plugin has sent the event, `errCallback` when one has failed. */
  send({ eventType, data }: AnalyticsEvent, callback?: () => void, errCallback?: (error: unknown) => void) {
    const { app, version, plugins } = this.options
    const record = { app, version, time: Date.now(), ...this.baseData, eventType, ...data }
    const sends = plugins.map(async plugin => plugin.send(plugin.isOwnService ? record : withoutSession(record)))
    Promise.all(sends).then(callback, errCallback ?? (() => {}))
  }
}
