/*
 * Builds the data common to all events, decides whether an event waits or goes out, and passes it
 * to `QElAnalytics`. `init` creates the plugins, configures the library, then empties the queue
 * through `send`. `updateUser` belongs after it, because `init` replaces the base data with user
 * and household 0. `reset` returns to waiting until the next `init`.
 */
import { actionBound, observable } from 'mobx'
import { stores } from '../../container'
import type { DmsRecord } from '../dms/toDmsRecord'
import type { ApplicationParameters } from '../parameters/ApplicationParameters'
import type { AnalyticsEvent } from './events'
import { pluginsMap } from './pluginsMap'
import { QElAnalytics } from './QElAnalytics'

/** Events that may wait: with analytics switched off nothing ever fetches them. */
const MAX_QUEUED = 500

/** What the sender reads of the application's parameters and of the operator's configuration. */
type Parameters = Pick<ApplicationParameters, 'udid' | 'deviceAttributes'> & {
  dmsSetting: Pick<ApplicationParameters['dmsSetting'], 'partnerId' | 'platform' | 'applicationName' | 'clientVersion'>
}
type Configuration = Partial<Pick<DmsRecord, 'deviceFamilyId' | 'analytics'>>

interface QueuedSend {
  event: AnalyticsEvent
  callback?: () => void
  errCallback?: (error: unknown) => void
}

/**
 * Reads only the first key of an entry: `{ own: { config: { own: true } } }` calls the factory
 * `own` with `{ own: true }`.
 */
const createPlugin = (entry: Record<string, { config?: Record<string, unknown> }>) => {
  const [name = '', settings] = Object.entries(entry)[0] ?? []
  const create = Object.hasOwn(pluginsMap, name) ? pluginsMap[name] : undefined
  if (!create) throw new Error(`Unknown analytics plugin "${name}"`)
  return create(settings?.config)
}

/** The one gate to analytics. Events wait in a queue until `init` has configured the library. */
export class Analytics {
  static moduleName = 'Analytics'

  @observable accessor isReady = false
  @observable accessor hasUser = false
  queue: QueuedSend[] = []
  isWeb = false
  /** What every event carries. It holds the session token. */
  baseEventData: Record<string, unknown> = {}

  private library?: QElAnalytics

  /** Fails when the configuration names a plugin that isn't there; events then go on waiting. */
  @actionBound init({ udid, dmsSetting, deviceAttributes }: Parameters, dms: Configuration, zs?: string) {
    const { partnerId, platform, applicationName, clientVersion } = dmsSetting
    const { brandId, osName, deviceManufacturer, deviceModel, firmware, osVersion } = deviceAttributes
    const { externalKey, plugins = [] } = dms.analytics ?? {}
    // Comes before any field is set: when a name is unknown, the throw leaves queue, base data and
    // readiness as they were.
    const createdPlugins = plugins.map(createPlugin)

    this.isWeb = platform === 'other'
    // A condition that fails spreads nothing, so the key is absent rather than undefined. Platform
    // `stb` with firmware `f1` gets `firmware`; platform `other` gets neither that nor
    // `osVersion`.
    this.baseEventData = {
      groupId: partnerId,
      userId: 0,
      udid,
      zs,
      hhId: 0,
      deviceFamily: String(dms.deviceFamilyId ?? ''),
      deviceBrand: String(brandId ?? ''),
      osName,
      deviceManufacturer,
      deviceModel,
      ...(platform === 'stb' && firmware && { firmware }),
      apiVersion: '5.0.3',
      ...(!this.isWeb && { osVersion }),
      ...(externalKey && { externalKey }),
    }
    QElAnalytics.configure(
      { app: applicationName, version: clientVersion, plugins: createdPlugins },
      this.baseEventData,
    )
    this.library = QElAnalytics.getInstance()
    // Must precede `processQueue`, as must `library`: otherwise `send` would put each event back
    // in the queue.
    this.isReady = true
    this.processQueue()
  }

  @actionBound updateUser(userStore: { userData?: { id?: string } }, householdDevice: { householdId?: number }) {
    // Without an id the user is 0, and '12' becomes 12. The token is read anew, as it may differ
    // from the one `init` got.
    Object.assign(this.baseEventData, {
      userId: Number(userStore.userData?.id ?? 0),
      zs: String(stores.loginStore.zs ?? ''),
      hhId: householdDevice.householdId,
    })
    this.library?.updateBaseData(this.baseEventData)
    this.hasUser = true
  }

  send(event: AnalyticsEvent, callback?: () => void, errCallback?: (error: unknown) => void) {
    if (this.isReady && this.library) {
      this.library.send(event, callback, errCallback)
      return
    }
    this.queue.push({ event, callback, errCallback })
    // The 501st event pushes out the oldest together with its callbacks, neither of which is then
    // called.
    if (this.queue.length > MAX_QUEUED) this.queue.shift()
  }

  processQueue() {
    // `splice(0)` empties the queue before the first send, so events that `send` queues again keep
    // their order and aren't visited twice.
    for (const { event, callback, errCallback } of this.queue.splice(0)) this.send(event, callback, errCallback)
  }

  @actionBound reset() {
    this.queue = []
    this.isReady = false
    this.library = undefined
  }
}
